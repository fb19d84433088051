import { routes } from '../route';

export const sellerRoutes = routes({});
