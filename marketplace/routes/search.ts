import { routes } from '../route';

export const searchRoutes = routes({});
