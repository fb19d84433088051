import { type CoachMarkName, LearningModalNames as seen } from '@/constants/coachMarks';
import type { images } from '@/constants/images';
import { accountCoachMarks } from './accountMarks';
import { tabCoachMarks } from './tabMarks';

export interface Artwork {
  image: keyof typeof images;
  left: number;
  width: number;
  /** Defaults to a square. */
  height?: number;
  /** Scales the height with the screen's width too. */
  keepsRatio?: boolean;
  /** Extends the touch target to the right edge of the screen. */
  reachesEdge?: boolean;
  /** Distance from the text. */
  gap?: number;
}

/** Position override for paid members, whose home screen has a different layout. */
interface Place {
  /** The left edge of the text; `above` is that of the artwork above it. */
  left: number;
  above?: number;
}

export interface CoachMarkSpec {
  /** The storage key that records the mark as seen. */
  seen: CoachMarkName;
  title?: string;
  /** The image's accessible name, where there is no title to use for it. */
  label?: string;
  text: string;
  titleBox: [lines: number, width: number];
  textBox: [lines: number | undefined, width: number];
  /** From the top of the screen. */
  top: number;
  left: number;
  /** Pressable images of the control, above or below the text. */
  above?: Artwork;
  below?: Artwork;
  paid?: Place;
  /** Moves with the tab bar, like the marks of the tabs themselves. */
  showsTabBar?: boolean;
  /** Pressing only dismisses the mark, without running the control's action. */
  skipsAction?: boolean;
}

const { text: addProduct } = tabCoachMarks.LearningAccountAddProductPopup;

/** Sizes and positions are in design units (360 × 800). */
export const coachMarks = {
  ...tabCoachMarks,
  ...accountCoachMarks,
  LearningSearchPopup: {
    seen: seen.LearningSearchModal,
    title: 'Search for Anything, Anywhere',
    text: 'Click on the search tab to find the product, category or service faster by entering a relevant keyword.',
    titleBox: [1, 256],
    textBox: [undefined, 256],
    top: 65,
    left: 32,
    above: { image: 'LearningSearch', left: 32, width: 50, height: 80 },
  },
  LearningHomeProfileAccountPopup: {
    seen: seen.LearningHomeProfileAccount,
    title: 'My account',
    text: 'Welcome to My Account! Here, you can manage your user profile, business profile, Buy trade leads, inquiries, products, and app settings—all in one place.',
    titleBox: [1, 218],
    textBox: [undefined, 283],
    top: 10,
    left: 16,
    above: { image: 'LearnHomeAccount', left: 16, width: 50, height: 80 },
  },
  LearningNotificationPopup: {
    seen: seen.LearningNotificationModal,
    title: 'Notifications',
    text: 'Get instant alerts for new leads, inquiries, and buyer responses through Notifications—stay ahead and seize every opportunity!',
    titleBox: [1, 218],
    textBox: [undefined, 283],
    top: 30,
    left: 32,
    above: { image: 'LearningNotification', left: 300, width: 50, height: 80, keepsRatio: true },
  },
  LearningAddProductPopup: {
    seen: seen.LearningAddProduct,
    title: 'Upload and Promote Your Product for FREE',
    text: addProduct,
    titleBox: [1, 326],
    textBox: [3, 289],
    top: 481,
    left: 25,
    below: { image: 'LearningAddProduct', left: 10, width: 340, height: 104, gap: 20 },
  },
  LearningMyProductPopup: {
    seen: seen.LearningMyProduct,
    title: 'Manage all Your Products in One Place',
    text: 'Add, edit or delete your products any time you want.',
    titleBox: [2, 226],
    textBox: [3, 215],
    top: 400,
    left: 120,
    above: { image: 'LearningMyProductNew', left: 240, width: 118, height: 154 },
    paid: { left: 125, above: 100 },
  },
  LearningInquiriesPopup: {
    seen: seen.LearningInquiries,
    title: 'Manage Your Inquiries Effectively',
    text: 'Check and respond to inquiries in real time, mark as irrelevant or share with your connections.',
    titleBox: [2, 226],
    textBox: [3, 263],
    top: 450,
    left: 95,
    above: { image: 'LearningInquires', left: 147, width: 118, height: 154 },
    paid: { left: 30, above: 7 },
  },
  LearningBuyLeadPopup: {
    seen: seen.LearingBuyLead,
    title: 'Consume Leads, Close More Deals',
    text: 'Get access to quality leads on a daily basis, directly chat with the buyer, set your preferred location and close maximum deals.',
    titleBox: [2, 243],
    textBox: [4, 263],
    top: 450,
    left: 85,
    above: { image: 'LearningBuyLead', left: 241, width: 118, height: 154 },
    paid: { left: 25, above: 101 },
  },
  LearningRequirementPopup: {
    seen: seen.LearningRequirement,
    title: 'Check and Respond to Quotes from Multiple Suppliers',
    text: 'Delete, mark as fulfilled or directly chat with the suppliers to fulfill your requirement.',
    titleBox: [2, 259],
    textBox: [3, 302],
    top: 390,
    left: 25,
    above: { image: 'LearningRequirements', left: 142, width: 118, height: 149 },
    paid: { left: 25, above: 2 },
  },
  LearningMyRequirementsThreeDotPopup: {
    seen: seen.LearningBuyRequirement,
    label: 'Requirement options',
    text: 'Click on the filter tab to mark a requirement as irrelevant or delete the unwanted requirements.',
    titleBox: [1, 297],
    textBox: [3, 297],
    top: 300,
    left: 47,
    above: { image: 'LearningThreeDot', left: 302, width: 42, height: 72 },
  },
  LearningCalllogPhoneImagePopup: {
    seen: seen.LearningCallSupplier,
    title: 'Need Title',
    text: 'Click on the icon to directly connect with the buyer or supplier over a call',
    titleBox: [1, 297],
    textBox: [2, 297],
    top: 140,
    left: 47,
    above: { image: 'LearningCallLog', left: 318, width: 42, height: 72 },
    skipsAction: true,
  },
  LearningPBRPopup: {
    seen: seen.LearningPBR,
    title: 'Share Your Buy Requirements & Get Instant Quotes',
    text: 'Quickly fill in the form, submit your requirements and find quality suppliers instantly.',
    titleBox: [2, 253],
    textBox: [2, 300],
    top: 481,
    left: 25,
    above: { image: 'LearningPbr', left: 10, width: 340, height: 104 },
    below: { image: 'LearningAdd', left: 130, width: 100, height: 100 },
    showsTabBar: true,
    skipsAction: true,
  },
} satisfies Record<string, CoachMarkSpec>;

export type CoachMarkId = keyof typeof coachMarks;
