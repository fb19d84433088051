import type { ScreenParams } from '@/navigation/routes';
import { buyerChat, leadChat, sellerChat, type Target, targets, webPage } from '@/navigation/targets';
import type { PushData } from '@/platform/push';
import type { ProfileRecord } from '@/services/auth';
import { webAddress } from '@/utils/webAddress';
import { profileSection } from './profileSection';

export interface PushContext {
  profile: ProfileRecord | null;
  /** What the form for a new product is opened with. */
  productForm: ScreenParams['AddNewProductScreen'];
}

type Places = (data: PushData, context: PushContext) => Target[];
type ReceiptField = 'rfi_id' | 'lead_id' | 'connected_seller_id';

/** A kind of message, told by its type, as it is written or in any letter case, or by a field that it carries. */
export interface PushRow {
  type?: string[];
  anyCase?: string[];
  flag?: string;
  /** What the service is told beside the notification's ids once it was read; without a list it is told nothing. */
  receipt?: ReceiptField[];
  open?: Places;
  /** An address to open outside the app. */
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

const profile: Places = (_data, context) => [
  { ...targets.profile, params: { categoryName: profileSection(context.profile) } },
];

const flagRow = (flag: string, open?: Places): PushRow => ({ flag, receipt: [], open });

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
  loan: { anyCase: ['loan'], receipt: [], open: ({ url }) => (webAddress(url) ? [webPage(url, 'Kredora ')] : []) },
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
  addressFlag: { ...flagRow('redirect_url'), url: ({ redirect_url }) => redirect_url },
  quoteFlag: flagRow('rfq', () => [targets.receivedInquiries]),
} satisfies Record<string, PushRow>;

/** The rows in their order: the first that fits a message counts. */
export type PushRouteTable = PushRow[];

const pushRows = (overrides: { [Name in keyof typeof standardRows]?: PushRow } = {}): PushRouteTable =>
  Object.values({ ...standardRows, ...overrides });

export const shellRows = pushRows();

// What the homes do otherwise.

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
