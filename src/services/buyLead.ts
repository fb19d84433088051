import { get, ifSet, post, withoutMessage } from './client';
import type { ApiResponse } from './envelope';
import { optional, recordOf, type Shape } from './shape';

/** Filters shared by the inquiry and lead inboxes. */
export interface InboxFilters {
  page_no: number;
  limit: number;
  date_from?: string;
  date_to?: string;
  /** A city, or "My City". */
  location?: string;
  label?: string;
  /** "Unread", "Read" or "Responded"; any other tab shows all. */
  selectedTab?: string;
}

export type LeadId = { lead_id: number | string };

/** The seller's inbox of leads. */
export interface BuyLeadListQuery extends InboxFilters {
  /** Filters are only sent if this is set. */
  type?: string;
  keyword?: string;
  /** A business keyword's `kw_id`. */
  category?: number;
  order_value?: number | string;
  currency?: string;
}

export interface BuyLeadListItem {
  lead_id: number;
  product_name?: string;
  subject?: string;
  country_url?: string;
  location?: string;
  /** Seconds since 1970. */
  generated_epoch?: number;
  label?: string;
  hasMobile?: boolean;
  hasEmail?: boolean;
  hasAddress?: boolean;
  gst?: boolean;
  purpose?: string;
  want_to_buy?: string;
  quantity?: string;
  view_status?: string;
  /** The conversation, once the seller has written. */
  contacted_sender_id?: number;
  whatsapp_number?: string;
  whatsapp_message?: string;
  name?: string;
  co_name?: string;
  /** "LEAD" for a buy lead. */
  type?: string;
  price?: string;
  currency?: string;
  message_count?: number;
}

export const leadListShape = [
  {
    lead_id: 'scalar',
    contacted_sender_id: 'scalar',
    country_url: 'string?',
    generated_epoch: 'number?',
    label: 'string?',
    co_name: 'string?',
    price: 'scalar',
    whatsapp_number: 'scalar',
    whatsapp_message: 'string?',
  },
] as const satisfies Shape<BuyLeadListItem[]>;

/** Total rows of the filtered inbox. */
type LeadCount = { data_len: number };

export interface BuyLeadCard {
  lead_id: number;
  title: string;
  country?: string;
  country_flag?: string;
  city?: string;
  date?: string;
  description?: string;
}

const cardsShape = [
  { lead_id: 'scalar', title: 'string', country_flag: 'string?', description: 'string?' },
] as const satisfies Shape<BuyLeadCard[]>;

export interface BuyLeadSearchQuery {
  keyword: string;
  /** A two-letter code. */
  country?: string;
  /** A period as it was picked, "3 month", or its number of days. */
  duration?: string;
  page?: number;
  city?: string;
}

export interface BuyLeadSearchResult {
  listing_data?: BuyLeadCard[];
  /** The number of leads of each city. */
  city_data?: Record<string, number>;
}

export type LeadPage = { page: number; limit: number };
export type CategoryLeadQuery = LeadPage & { category_id: number | string };
export type LeadDetailQuery = LeadPage & LeadId;

export interface LeadSubCategory {
  sub_cat_id: number;
  sub_cat: string;
  sub_cat_count?: number;
  sub_cat_img?: string;
}

/** By the name of their parent category. */
export type SuggestedLeadCategories = Record<string, { sub_cat_data?: LeadSubCategory[] }>;

export interface BuyLeadDetailRecord {
  title: string;
  country?: string;
  country_flag?: string;
  date?: string;
  description?: string;
  username?: string;
  co_name?: string;
  address?: string;
  mobile?: string;
  category_id: number;
}

export interface BuyLeadPopupForm extends LeadId {
  message: string;
  username?: string;
  email?: string;
  mobile?: string;
}

export interface BusinessKeywordRecord {
  kw_id: number;
  keyword: string;
}

export interface OlderLeadQuery {
  offset: number;
  limit: number;
  categories?: string;
  buy_leads_type?: string;
  from_date?: string;
  to_date?: string;
}

/** "My City" is sent as "local". */
export const placeFilter = (location?: string) =>
  location?.toLowerCase() === 'my city' ? 'local' : location?.toLowerCase();

export const tabFilter = (tab = '', readKey: 'read_unread' | 'view_status') => ({
  [readKey]: ['Unread', 'Read'].includes(tab) && tab.toUpperCase(),
  responded_filter: tab === 'Responded',
});

/** "15 Days" is 15 and "3 month" is 90. */
function modifiedDaySelected(period = '') {
  const [, count, months] = /(\d+)\s*(month)?/.exec(period) ?? [];
  return count ? Number(count) * (months ? 30 : 1) : period;
}

export const buyLeadServices = {
  getNewBuyLeadList: ({
    page_no,
    limit,
    type,
    ...filters
  }: BuyLeadListQuery): ApiResponse<BuyLeadListItem[], LeadCount> =>
    get(
      'NEW_BUYLEAD_LIST',
      {
        page_no,
        limit,
        ...(type &&
          ifSet({
            message_type: 'lead',
            keyword: filters.keyword,
            date_from: filters.date_from,
            date_to: filters.date_from && filters.date_to,
            location: placeFilter(filters.location),
            label: filters.label?.toLowerCase(),
            business_keywords: filters.category,
            minimum_order_value: filters.order_value,
            currency: filters.currency,
            ...tabFilter(filters.selectedTab, 'view_status'),
          })),
      },
      { shape: leadListShape, bodyShape: { data_len: 'number' } },
    ),

  getBusinessKWS: (): ApiResponse<BusinessKeywordRecord[]> =>
    get('GET_BUSINESS_KWS', {}, { shape: [{ kw_id: 'scalar', keyword: 'string!' }] }),

  getLatestBuyLead: (): ApiResponse<BuyLeadCard[]> =>
    get('LATEST_BUY_LEAD', {}, { ...withoutMessage, shape: cardsShape }),

  getSuggestionCategoryBuyLead: ({ page, limit }: LeadPage): ApiResponse<SuggestedLeadCategories> =>
    get(
      'SUGGESTION_CATEGORY_BUY_LEAD',
      { page, limit },
      {
        ...withoutMessage,
        shape: recordOf({
          sub_cat_data: [
            { sub_cat_id: 'scalar', sub_cat: 'string!', sub_cat_count: 'number?', sub_cat_img: 'string?' },
          ],
        }),
      },
    ),

  buyLeadSearch: ({
    keyword,
    country,
    duration,
    page,
    city,
  }: BuyLeadSearchQuery): ApiResponse<BuyLeadSearchResult | undefined> =>
    get(
      'BUY_LEAD_SEARCH',
      { keyword, ...ifSet({ country, duration: modifiedDaySelected(duration), page, city }) },
      { ...withoutMessage, shape: optional({ listing_data: cardsShape, city_data: recordOf('number') }) },
    ),

  getBuyLeadCategoryListing: ({ category_id, limit, page }: CategoryLeadQuery): ApiResponse<BuyLeadCard[]> =>
    get('BUY_LAED_CATEGORY_LISTING', { category_id, limit, page }, { ...withoutMessage, shape: cardsShape }),

  getBuyLeadDetails: ({ lead_id, limit, page }: LeadDetailQuery): ApiResponse<BuyLeadDetailRecord | undefined> =>
    get(
      'BUY_LEAD_DETAILS',
      { lead_id, limit, page },
      {
        ...withoutMessage,
        shape: optional({
          country_flag: 'string?',
          username: 'string?',
          co_name: 'string?',
          mobile: 'string?',
          category_id: 'scalar',
        }),
      },
    ),

  getCheckApp: ({ lead_id }: LeadId): ApiResponse<{ app_exists?: boolean }> =>
    get('CHECK_APP', { lead_id }, { ...withoutMessage, shape: { app_exists: 'scalar' } }),

  buyLeadPopup: (form: BuyLeadPopupForm): ApiResponse => post('BUY_LEAD_POPUP', form),

  getNewBuyleadCall: (call: LeadId & { connected_seller_id?: number | string }): ApiResponse =>
    post('INCOMING_OUTGOING', call),

  getIsLeadPurchased: ({ lead_id }: LeadId): ApiResponse<{ can_view_buylead: boolean }> =>
    get('CONSUMED_LEAD', ifSet({ lead_id })),

  getBuylead: ({
    offset,
    limit,
    categories,
    buy_leads_type,
    from_date,
    to_date,
  }: OlderLeadQuery): ApiResponse<unknown[]> =>
    get('BUYLEAD', {
      offset,
      limit,
      ...ifSet({
        categories,
        buy_leads_type,
        from_date: from_date !== '0' && from_date,
        to_date: to_date !== '0' && to_date,
      }),
    }),
};
