import { routes } from '../route';

export const accountRoutes = routes({});
