import { accountRoutes } from './account';
import { authRoutes } from './auth';
import { catalogueRoutes } from './catalogue';
import { pictureRoutes } from '../pictures';
import { searchRoutes } from './search';
import { sellerRoutes } from './seller';

/** One list a service group. The first row that fits a request answers it. */
export const allRoutes = [authRoutes, accountRoutes, catalogueRoutes, searchRoutes, sellerRoutes, pictureRoutes].flat();
