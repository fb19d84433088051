import { routes } from '../route';

export const catalogueRoutes = routes({});
