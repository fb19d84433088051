// An index of what the lower layers export. The app imports each module directly; compiling this file proves that no two
// of them export the same name.
export * from '@/constants/accountMenu';
export * from '@/constants/coachMarks';
export * from '@/constants/countries';
export * from '@/constants/events';
export * from '@/constants/links';
export * from '@/constants/options';
export * from '@/constants/responses';
export * from '@/constants/routes';
export * from '@/constants/units';

export * from '@/theme/colors';
export * from '@/theme/fonts';

export * from '@/services/endpoints';
export * from '@/services/headers';
export { accountServices } from '@/services/account';
export { otherServices } from '@/services/appointment';
export { authServices } from '@/services/auth';
export { buyLeadServices } from '@/services/buyLead';
export { homeServices } from '@/services/home';
export { inquiryServices } from '@/services/inquiry';
export { orderHistoryService } from '@/services/orderHistory';
export { postByreqService } from '@/services/requirement';
export { productListServices } from '@/services/product';
export { searchService } from '@/services/search';
export { sellerDetailServices } from '@/services/seller';

export * from '@/utils/analytics';
export * from '@/utils/business';
export * from '@/utils/coachMarks';
export * from '@/utils/dialNumber';
export * from '@/utils/handOff';
export * from '@/utils/navigation';
export * from '@/utils/records';
export * from '@/utils/status';
export * from '@/utils/storage';
export * from '@/utils/text';
export * from '@/utils/validation';
export * from '@/utils/version';
