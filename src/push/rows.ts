import type { ScreenParams } from '@/navigation/routes';
import { buyerChat, leadChat, sellerChat, type Target, targets, webPage } from '@/navigation/targets';
import type { PushData } from '@/platform/push';
import type { ProfileRecord } from '@/services/auth';
import { profileSection } from '@/utils/profileSection';
import { safeWebUrl } from '@/utils/safeWebUrl';

export interface PushContext {
  profile: ProfileRecord | null;
  /** Params for the new-product form. */
  productForm: ScreenParams['AddNewProductScreen'];
}

type TargetResolver = (data: PushData, context: PushContext) => Target[];
type ReceiptField = 'rfi_id' | 'lead_id' | 'connected_seller_id';

/** Matches a message by its exact `type`, by its type in any case, or by the presence of the `flag` field. */
export interface PushRow {
  type?: string[];
  anyCase?: string[];
  flag?: string;
  /** Extra fields for the read receipt. If omitted, no receipt is sent. */
  receipt?: ReceiptField[];
  open?: TargetResolver;
  /** A URL to open outside the app. */
  url?: (data: PushData) => string;
}

const isForSeller = ({ chat_type }: PushData) => chat_type === 'SELLER';

const inquiries = ({ rfi_id }: PushData): Target[] => [
  targets.receivedInquiries,
  ...(rfi_id ? [sellerChat(rfi_id)] : []),
];

const leads = ({ lead_id, connected_seller_id }: PushData): Target[] => [
  targets.buyLeads,
  ...(lead_id ? [leadChat(lead_id, connected_seller_id)] : []),
];

const profile: TargetResolver = (_data, context) => [
  { ...targets.profile, params: { categoryName: profileSection(context.profile) } },
];

const flagRow = (flag: string, open?: TargetResolver): PushRow => ({ flag, receipt: [], open });

const standardRows = {
  inquiry: { type: ['NEW_INQUIRY'], anyCase: ['inquiry_list_page'], receipt: ['rfi_id'], open: inquiries },
  inquiryChat: {
    type: ['RFI_CHAT', 'rfi_chat'],
    open: data => {
      if (!data.rfi_id) return [];
      return isForSeller(data) ? inquiries(data) : [targets.myRequirements, buyerChat(data.rfi_id)];
    },
  },
  leads: { type: ['BUYLEAD_LIST', 'buylead_list'], receipt: ['rfi_id'], open: leads },
  leadChat: {
    type: ['BUYLEAD_CHAT'],
    open: data => [isForSeller(data) ? targets.buyLeads : targets.myRequirements],
  },
  products: {
    type: ['product', 'FP_APPROVED', 'FP_UPDATED', 'FP_ADDED', 'FP_DELETED'],
    receipt: ['rfi_id'],
    open: () => [targets.myProducts],
  },
  inquirySettings: {
    type: ['INQUIRY_SETTING', 'inquiry_setting'],
    receipt: ['rfi_id'],
    open: () => [targets.inquirySettings],
  },
  keywords: {
    anyCase: ['manage_keywords'],
    receipt: ['rfi_id'],
    open: () => [targets.inquirySettings, targets.keywords],
  },
  latestSearch: { anyCase: ['latest_search'], receipt: ['rfi_id'], open: () => [targets.postRequirement] },
  plan: { anyCase: ['plan'], receipt: ['rfi_id'], open: () => [targets.plans] },
  lead: { anyCase: ['view_buylead'], receipt: ['rfi_id', 'lead_id', 'connected_seller_id'], open: leads },
  loan: { anyCase: ['loan'], receipt: [], open: ({ url }) => (safeWebUrl(url) ? [webPage(url, 'Kredora ')] : []) },
  profile: { anyCase: ['profile_page'], receipt: ['rfi_id'], open: profile },

  inquiryFlag: flagRow('inquiry_list_page', () => [targets.receivedInquiries]),
  profileFlag: flagRow('profile_page', (_data, context) => [
    // A missing WhatsApp number doesn't count here.
    { ...targets.profile, params: { categoryName: profileSection(context.profile, ['default_email']) } },
  ]),
  addProductFlag: flagRow('fp_new_page', () => [targets.addProduct]),
  slotFlag: flagRow('slot_feedback_form', () => [targets.assistance]),
  leadsFlag: flagRow('buy_lead_new', () => [targets.buyLeads]),
  feedbackFlag: flagRow('feedback_info', () => [targets.assistance]),
  urlFlag: { ...flagRow('redirect_url'), url: ({ redirect_url }) => redirect_url },
  quoteFlag: flagRow('rfq', () => [targets.receivedInquiries]),
} satisfies Record<string, PushRow>;

/** The first matching row wins. */
export type PushRouteTable = PushRow[];

const pushRows = (overrides: { [Name in keyof typeof standardRows]?: PushRow } = {}): PushRouteTable =>
  Object.values({ ...standardRows, ...overrides });

export const shellRows = pushRows();

// Overrides shared by all homes.

const homeOverrides = {
  inquiryChat: {
    type: standardRows.inquiryChat.type,
    open: data => {
      const isBuyers = data.rfi_id && !isForSeller(data);
      return isBuyers ? [targets.receivedInquiries, buyerChat(data.rfi_id)] : inquiries(data);
    },
  },
  leads: { type: standardRows.leads.type, open: leads },
  profileFlag: flagRow('profile_page', profile),
} satisfies Record<string, PushRow>;

export const buyerHomeRows = pushRows({
  ...homeOverrides,
  profile: {},
  addProductFlag: flagRow('fp_new_page', (_data, { productForm }) => [{ ...targets.addProduct, params: productForm }]),
});

const sellerOverrides = {
  ...homeOverrides,
  loan: { anyCase: ['loan'], open: standardRows.loan.open },
  addProductFlag: flagRow('fp_new_page', () => [targets.myProducts]),
};

export const paidSellerRows = pushRows(sellerOverrides);
export const freeSellerRows = pushRows({
  ...sellerOverrides,
  products: { ...standardRows.products, anyCase: ['product'] },
});
