import { routes } from '../route';

export const settingRoutes = routes({});
