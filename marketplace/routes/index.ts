import { accountRoutes } from './account';
import { activityRoutes } from './activity';
import { appointmentRoutes } from './appointments';
import { authRoutes } from './auth';
import { catalogueRoutes } from './catalogue';
import { homeRoutes } from './home';
import { inquiryRoutes } from './inquiries';
import { leadRoutes } from './leads';
import { leadSearchRoutes } from './leadSearch';
import { paymentRoutes } from './payments';
import { pictureRoutes } from './pictures';
import { requirementRoutes } from './requirements';
import { searchRoutes } from './search';
import { sellerRoutes } from './seller';
import { settingRoutes } from './settings';
import { uploadRoutes } from './uploads';

/** One list per service group. The first matching route handles a request. */
export const allRoutes = [
  ...authRoutes,
  ...homeRoutes,
  ...accountRoutes,
  ...settingRoutes,
  ...activityRoutes,
  ...inquiryRoutes,
  ...leadRoutes,
  ...leadSearchRoutes,
  ...requirementRoutes,
  ...appointmentRoutes,
  ...paymentRoutes,
  ...catalogueRoutes,
  ...searchRoutes,
  ...sellerRoutes,
  ...uploadRoutes,
  ...pictureRoutes,
];
