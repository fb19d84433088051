import { AccountSettingLabels as labels } from '@/constants/accountMenu';
import { LearningModalNames as seen } from '@/constants/coachMarks';
import type { ImageKey } from '@/constants/images';
import type { CoachMarkSpec } from './spec';

/** Every mark of the account menu is a wide image of its entry with the texts below. */
const entryImage = (image: ImageKey, top: number, height: number) =>
  ({
    top,
    left: 25,
    above: { image, left: 10, width: 340, height },
    titleBox: [1, 218],
    textBox: [2, 256],
  }) satisfies Partial<CoachMarkSpec>;

const profileImage = entryImage('LearningAccountProfile', 180, 86);

export const accountCoachMarks = {
  LearningAccountSettingOvProfilePopup: {
    ...profileImage,
    above: { ...profileImage.above, keepsRatio: true },
    seen: seen.LearningAccountSettingsMyProfile,
    title: 'View & Edit Your Profile',
    text: 'Add, edit elements of your user profile anytime you want',
  },
  LearningAccountSettingLeadInquiriesPopup: {
    ...entryImage('LearningBuyLeadGrp', 300, 106),
    seen: seen.LearningAccountSettingBuyLeads,
    title: 'Access Fresh Leads Everyday',
    titleBox: [2, 218],
    text: 'Acquire fresh leads and maximise your chances of conversion.',
  },
  LearningAccountSettingLeadInquiriesMyRequirementPopup: {
    ...entryImage('LearningMyRequirementAccount', 290, 180),
    seen: seen.LearningAccountSettingMyRequirement,
    label: labels.MyRequirements,
    text: 'Tap and instantly respond to the quotes from suppliers based on your posted requirements.',
    textBox: [3, 256],
  },
  LearningAccountSettingContackBookPopup: {
    ...entryImage('LearningContackBookGrp', 290, 250),
    seen: seen.LearningAccountSettingContactBook,
    title: 'Store Important & Frequently Used Addresses',
    titleBox: [2, 210],
    text: 'Save call log numbers to contacts and build your own contact database',
  },
  LearningAccountSettingCallLogPopup: {
    ...entryImage('LearningCallLogGrp', 290, 285),
    seen: seen.LearningAccountSettingCallLog,
    title: 'Keep a Track of Call Logs',
    titleBox: [1, 210],
    text: 'Edit, add, or delete recent calls and call log history',
  },
  LearningAccountSettingOvAssistancePopup: {
    ...entryImage('LearningOvAssistanceGrp', 400, 86),
    seen: seen.LearningAccountSettingAssistance,
    label: labels.ServiceRequestSupport,
    text: 'Share your feedback and get an instant solution to all your queries',
  },
  LearningAccountSettingAddProductPopup: {
    ...entryImage('LearningAddProductAccount', 250, 108),
    seen: seen.LearningAccountSettingAddProduct,
    label: labels.AddNewProduct,
    text: 'Add unlimited products at any time by filling out the fields',
  },
  LearningAccountSettingCollectionPopup: {
    ...entryImage('LearningCollectionAccount', 260, 173),
    seen: seen.LearningAccountSettingMyCollection,
    label: labels.MyCollections,
    text: 'Organize your products into groups or categories with My Collections',
  },
  LearningAccountSettingMyProductPopup: {
    ...entryImage('LearningMyProductAccount', 260, 140),
    seen: seen.LearningAccountSettingMyProduct,
    label: labels.MyProducts,
    text: 'View and manage all of your added products.',
  },
  LearningAccountSettingWishlistPopup: {
    ...entryImage('LearningWishlistAccount', 260, 210),
    seen: seen.LearningAccountSettingMyWishlist,
    label: labels.Wishlist,
    text: 'Save your favourite products to your wishlist for later viewing or purchasing',
  },
} satisfies Record<string, CoachMarkSpec>;
