import { LearningModalNames as seen } from '@/constants/coachMarks';
import type { CoachMarkSpec } from './spec';

const conversations = {
  title: 'Keep a Track of Your Conversations',
  text: 'Follow up and instantly reply using automated smart reply, chat directly with the buyer, seller or connect on a call.',
  titleBox: [1, 253],
  textBox: [3, 278],
  left: 25,
} satisfies Partial<CoachMarkSpec>;

/** Each image is positioned over its tab. */
export const tabCoachMarks = {
  LearningOvServicePopup: {
    seen: seen.LearningOvServices,
    title: 'OV Services Launch',
    text: 'Orvanta One-stop solution.\u00a0You can get all of our pocket-friendly plans and exclusive services at one tap.',
    titleBox: [2, 253],
    textBox: [3, 289],
    top: 585,
    left: 25,
    below: { image: 'LearnOvService', left: 130, width: 100, reachesEdge: true },
  },
  LearningMessagePopup: {
    ...conversations,
    seen: seen.LearningMessages,
    top: 600,
    below: { image: 'LearningMessage', left: 75, width: 100, reachesEdge: true },
  },
  LearningMsgInquiryPopup: {
    ...conversations,
    seen: seen.LearningMsgInquiry,
    top: 585,
    below: { image: 'LearnInquiry', left: 40, width: 100, reachesEdge: true },
  },
  LearningCategoryPopup: {
    seen: seen.LearningCategory,
    title: 'Search Products by Category',
    text: 'Find anything you need, explore products from a vast range of categories.',
    titleBox: [1, 253],
    textBox: [2, 278],
    top: 600,
    left: 25,
    below: { image: 'LearningCategory', left: 210, width: 100 },
  },
  LearningNewBuyLeadPopup: {
    seen: seen.LearningTabBuyLeads,
    title: 'Consume Leads, Close More Deals',
    text: 'Get access to quality leads on a daily basis, directly chat with the buyer, set your preferred location and close maximum deals.',
    titleBox: [1, 253],
    textBox: [3, 290],
    top: 585,
    left: 25,
    below: { image: 'LearnBuyLead', left: 210, width: 100 },
  },
  LearningAccountPopup: {
    seen: seen.LearningAccount,
    title: 'Monitor Your Daily Activity',
    text: 'Manage and edit your profile, check leads and inquiries, manage your product all in one place.',
    titleBox: [1, 253],
    textBox: [2, 320],
    top: 600,
    left: 25,
    below: { image: 'LearningAccount', left: 260, width: 100 },
  },
  LearningAccountAddProductPopup: {
    seen: seen.LearningAccountAddProduct,
    title: 'Upload and Promote Your Product for FREE',
    text: 'Add unlimited products, write descriptions, upload attractive images, set a price and reach your prospective buyers.',
    titleBox: [1, 326],
    textBox: [3, 300],
    top: 585,
    left: 25,
    below: { image: 'LearnAddProduct', left: 260, width: 100 },
  },
} satisfies Record<string, CoachMarkSpec>;
