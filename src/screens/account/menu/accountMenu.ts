import type { Dispatch } from 'redux';

import type { CoachMarkId } from '@/components/coachMarks/marks';
import { AccountSettingMainLabels as headings, AccountSettingLabels as labels } from '@/constants/accountMenu';
import { AnalyticsEvents as events } from '@/constants/events';
import type { ImageKey } from '@/constants/images';
import { onLogoutPress } from '@/hooks/useSignOut';
import { open, type Target } from '@/navigation/open';
import { targets } from '@/navigation/targets';
import { alert } from '@/platform/dialogs';
import { rateApp } from '@/state/account/rateApp';
import { analyticsTracker } from '@/utils/analytics';

export interface AccountMenuEntry {
  label: string;
  event?: string;
  target?: Target;
  /** Runs instead of opening the target. */
  act?: (dispatch: Dispatch) => void;
  // The drawer ignores the rest.
  /** Shown on the first press. */
  mark?: CoachMarkId;
  /** Event for the session recording. */
  recordingEvent?: string;
  /** Logs the event after navigating, not before. */
  logsLast?: true;
}

export interface AccountMenuSection {
  heading: string;
  image: ImageKey;
  entries: AccountMenuEntry[];
  /** The section never expands: pressing it runs its only entry. */
  isEntry?: true;
}

interface AccountMenuOptions {
  sellerView: boolean;
  hasDeletedAccount: boolean;
  version: string;
  profileId?: string | number;
  /** Given by the account screen only. Called on press: the catalogue may arrive after the menu is built. */
  productForm?: () => { source: string; isCatalog?: boolean };
}

const confirmDeletion = (question: string) =>
  alert('Delete Account', question, [
    { text: 'Delete Account', onPress: () => open(targets.deleteAccount) },
    { text: 'Cancel', cancel: true },
  ]);

const link = (
  label: string,
  event: string | undefined,
  target: Target,
  extras?: Partial<AccountMenuEntry>,
): AccountMenuEntry => ({
  label,
  event,
  target,
  ...extras,
});

/** The account menu of the side drawer or, given `productForm`, of the account screen. */
export function accountMenu(options: AccountMenuOptions): AccountMenuSection[] {
  const { sellerView, hasDeletedAccount, version, profileId = '', productForm } = options;
  const isDrawer = !productForm;
  const deletionQuestion = isDrawer
    ? 'Are you sure you want to delete your account?'
    : 'Are you sure you want to Delete your account?';
  const business: Target = { navigator: 'SellerStackNavigations', screen: 'SellerDetailScreen', params: { profileId } };
  const collections: Target = { ...targets.myProducts, params: { title: labels.MyCollections } };
  const requirements = link(labels.MyRequirements, events.ClickedOnMyRequirement, targets.myRequirements);

  const sections: (AccountMenuSection | false)[] = [
    {
      heading: headings.MyOrvantaProfile,
      image: 'accountSetting',
      entries: [
        link(labels.MyProfile, events.ClickedOnMyProfile, targets.profile, {
          mark: 'LearningAccountSettingOvProfilePopup',
        }),
        link(labels.MyProfileDetails, events.ClickedOnMyProfileDetail, business),
      ],
    },
    sellerView && {
      heading: headings.ManageProduct,
      image: 'ManageProductImages',
      entries: [
        link(labels.AddNewProduct, events.ClickedOnAddNewProduct, targets.addProduct, {
          mark: 'LearningAccountSettingAddProductPopup',
          act: productForm && (() => open({ ...targets.addProduct, params: productForm() })),
        }),
        link(labels.MyProducts, events.ClickedOnMyProducts, targets.myProducts, {
          mark: 'LearningAccountSettingMyProductPopup',
        }),
        link(labels.MyCollections, events.ClickedOnMyCollections, collections, {
          mark: 'LearningAccountSettingCollectionPopup',
        }),
        link(labels.Wishlist, events.ClickedOnWishlist, targets.wishlist, {
          mark: 'LearningAccountSettingWishlistPopup',
        }),
      ],
    },
    sellerView
      ? {
          heading: headings.LeadsInquiries,
          image: 'filesSetting',
          entries: [
            link(labels.ReceivedInquiries, events.ClickedOnRecievedInquiries, targets.receivedInquiries, {
              logsLast: true,
            }),
            { ...requirements, mark: 'LearningAccountSettingLeadInquiriesMyRequirementPopup' },
            link(labels.BuyLeads, events.ClickedOnBuyLeads, targets.buyLeads, {
              mark: 'LearningAccountSettingLeadInquiriesPopup',
              recordingEvent: 'click_buylead_account',
            }),
            link(labels.MaskingInquiries, events.ClickedOnMaskedInquiriesList, targets.hiddenInquiries),
            link(labels.ContactBook, events.ClickedOnContactBook, targets.contactBook, {
              mark: 'LearningAccountSettingContackBookPopup',
            }),
            link(labels.CallLog, events.ClickedOnCallLog, targets.callLogs, {
              mark: 'LearningAccountSettingCallLogPopup',
            }),
          ],
        }
      : {
          heading: labels.Message,
          image: 'filesSetting',
          entries: [{ ...requirements, event: undefined }],
          isEntry: true,
        },
    sellerView && {
      heading: headings.CatalogProgressReport,
      image: 'CatalogAccountSettingImage',
      entries: [link(labels.CatalogProgressReport, events.ClickedOnCPR, targets.catalogProgress)],
      isEntry: true,
    },
    {
      heading: headings.Settings,
      image: 'popularSetting',
      entries: [
        (isDrawer || sellerView) &&
          link(
            labels.InquiriesSettings,
            isDrawer ? events.Inquiry_setting_clicked : undefined,
            targets.inquirySettings,
          ),
        link(labels.TermsConditions, events.ClickedOnTermsAndCondition, targets.terms, { logsLast: true }),
        link(labels.AboutUs, events.ClickedOnAboutUs, targets.aboutUs),
        !hasDeletedAccount && {
          label: labels.DeleteYourAccount,
          event: events.ClickedOnDeleteAccount,
          act: () => confirmDeletion(deletionQuestion),
        },
        { label: `Version : ${isDrawer ? '' : ' '}${version}` },
        { label: headings.LogOut, event: events.ClickedOnLogout, act: onLogoutPress },
      ].filter(entry => entry !== false),
    },
    {
      heading: headings.OvAssistance,
      image: 'assistanceSetting',
      entries: [
        link(labels.ServiceRequestSupport, events.ClickedOnServiceRequest, targets.serviceRequest, {
          mark: 'LearningAccountSettingOvAssistancePopup',
        }),
        { label: labels.AppRating, event: isDrawer ? events.ClickedOnRateYourApp : undefined, act: rateApp },
      ],
    },
  ];
  return sections.filter(section => section !== false);
}

export function logMenuEntry({ event }: AccountMenuEntry, userId?: number) {
  if (event) analyticsTracker(event, { userid: String(userId ?? '') });
}

export function runMenuEntry({ act, target }: AccountMenuEntry, dispatch: Dispatch) {
  if (act) act(dispatch);
  else if (target) open(target);
}
