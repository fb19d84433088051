import { leadChat, targets } from '@/navigation/targets';
import { commonRouteRows, inquiryRouteRow, opens, type RouteRow } from '@/push/notificationRoutes';

export const freeSuggestionRoutes: RouteRow[] = [
  {
    words: ['buylead_list', 'buylead_chat', 'view_buylead'],
    // Unlike a notification, a suggested lead opens without the access check.
    to: ({ lead_id, connected_seller_id }) => ({
      targets: [targets.buyLeads, ...(lead_id ? [leadChat(lead_id, connected_seller_id)] : [])],
    }),
  },
  ...commonRouteRows,
  { words: ['latest_search'], match: 'lowerCased', to: opens(targets.postRequirement) },
];

export const paidSuggestionRoutes = [inquiryRouteRow, ...freeSuggestionRoutes];
