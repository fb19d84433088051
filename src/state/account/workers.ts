import { alert } from '@/platform/dialogs';
import { accountServices } from '@/services/account';
import { type ApiEnvelope, hasCode, isSuccess, only200 } from '@/services/envelope';
import { setError } from '../api/slice';
import { readProfileAgain } from '../auth/readProfileAgain';
import { requestGetProfileData } from '../auth/slice';
import { accepted, failed } from '../outcome';
import { ignore, latest, reportFailure, submit } from '../worker';
import * as account from './slice';

const anyData = (response: unknown) => hasCode(response, [200, 201, 202, 203, 204]);
/** With `success: false`, the profile services also reject under the codes 202 to 204. */
const unlessRefused = (response: { success?: boolean }) => anyData(response) && response.success !== false;

const noRequirements = ({ msg }: ApiEnvelope) => [account.pbrNoData('data not found'), setError(msg)];

const requirementWorkers = {
  workGetPbr: latest(account.requestPbr, {
    call: a => accountServices.getPbr(a.requestData),
    done: r => account.setPbrData(r.data),
    noData: r => [account.clearPbrList(), ...(r.status_code === 204 ? [account.pbrNoData(r.msg)] : noRequirements(r))],
    other: noRequirements,
  }),
  workGetPbrMoreData: latest(account.requestPbrMore, {
    call: a => accountServices.getPbr(a.requestData),
    accept: only200,
    done: r => account.addToPbrList(r.data),
    other: ignore,
    cancelOn: [account.requestPbr, account.clearPbrList],
  }),
  workMarkFulfillOrDelete: submit(account.markFulfillOrDelete, {
    call: ({ requestData: { inquiry_id, delete: isDeleted, fulfilled, type } }) =>
      accountServices.markfulfillordeleteRequest({ inquiry_id, delete: isDeleted, fulfilled, type }),
    done: r => account.markFulfillOrDeleteResponse(r.msg),
  }),
  workGetPbrConnectedSeller: latest(account.requestPbrConnectedSeller, {
    call: a => accountServices.getPbrConnectedSeller(a.requestData),
    accept: only200,
    done: r => account.setPbrConnectedSellerData(r.data),
    noData: r => r.status_code === 204 && account.connectedSellerNoData(r.msg),
    other: ignore,
  }),
  workRequestPostBuyerFeedbackData: submit(account.requestPostBuyerFeedbackData, {
    call: a => accountServices.postBuyerFeedback(a.requestJson),
    accept: anyData,
    done: r => account.responsePostBuyerFeedbackData(accepted(r)),
  }),
  workGetQuickIncData: latest(account.requestQuickIncData, {
    call: a => accountServices.getQuickIncData(a.requestJson),
    accept: anyData,
    done: r => r.data && account.responseQuickIncData(r.data),
  }),
};

/** One endpoint changes all three contacts and another verifies the codes. The request shows which contact it is. */
const workUpdateProfilePersonalOtpChangeEmailMobile = (request: typeof account.requestUpdatePersonalEmailDetails) =>
  submit(request, {
    call: a => accountServices.updateProfilePersonalOtpChangeMobileEmail(a.requestData),
    accept: unlessRefused,
    done: (r, { requestData: { email, default_number } }) => {
      if (email != null) return account.responseUpdatePersonalEmailDetails(r);
      if (default_number) return account.responseUpdatePersonalPhoneNoDetails(r);
      return account.responseUpdatePersonalWhatsaapNoDetails(r);
    },
  });
const workUpdateProfilePersonalVerifyOtpEmailMobile = (
  request: typeof account.requestUpdatePersonalVerifyOtpEmailDetails,
) =>
  submit(request, {
    call: a => accountServices.updateProfilePersonalOtpVerifyMobileEmail(a.requestData),
    accept: unlessRefused,
    done: (r, { requestData: { email, default_number } }) => {
      const forNumber = default_number
        ? account.responseUpdatePersonalVerifyOtpPhoneNoDetails
        : account.responseUpdatePersonalVerifyOtpWhatsaapNoDetails;
      // The profile is refetched here because the user may have left the OTP screen by now.
      return [(email ? account.responseUpdatePersonalVerifyOtpEmailDetails : forNumber)(r), requestGetProfileData()];
    },
  });

// `readProfileAgain` needs a city's name, id and state. The services take only some of them, so the others are unset.
const profileWorkers = {
  workUpdateProfileBusinessDetails: submit(account.requestUpdateBusinessDetails, {
    call: a => accountServices.updateProfileBusiness({ ...a.requestData, country: 'IN', city_id: undefined }),
    accept: unlessRefused,
    done: async (r, a) => [await readProfileAgain(a.requestData), account.responseUpdateBusinessDetails(r)],
  }),
  workUpdateProfilePersonalName: submit(account.requestUpdatePersonalNameDetails, {
    call: a => accountServices.updateProfilePersonalName(a.requestData),
    accept: unlessRefused,
    done: async (r, a) => [await readProfileAgain(a.requestData), account.responseUpdatePersonalNameDetails(r)],
  }),
  workUpdateProfile: submit(account.requestUpdateProfileData, {
    call: a => accountServices.updateProfile({ ...a.requestData, city: undefined, state: undefined }),
    done: (r, a) => [
      account.setUpdateProfileData(r.data),
      readProfileAgain(a.requestData, isSuccess).then(profile => [profile, account.removeUpdateProfileData()]),
    ],
  }),
  workSellerBusiness: submit(account.requestSellerBusinessData, {
    call: a => accountServices.sellerBusiness({ ...a.requestData, city: undefined, state: undefined }),
    done: (r, a) => [account.setSellerBusinessData(r.data), readProfileAgain(a.requestData, isSuccess)],
    busy: false,
  }),
  workRequestDeleteConfirmationRequest: submit(account.requestDeleteConfirmation, {
    call: () => accountServices.deleteUserAccountConfirmation({ send_otp: true }),
    accept: only200,
    done: r => account.responseDeleteConfirmation(r.msg),
  }),
  workRequestDeleteAccountRequest: submit(account.requestDeleteAccount, {
    call: a => accountServices.deleteUserAccount(a.requestData),
    accept: only200,
    done: r => account.responseDeleteAccount(r.msg),
  }),
  workNewOvAssistance: submit(account.requestNewOvAssistance, {
    call: a => accountServices.newOvAssistance(a.requestData),
    accept: anyData,
    done: r => account.responseNewOvAssistance(r),
  }),
  workOvAssistance: submit(account.requestOvAssistanceData, {
    call: a => accountServices.ovAssistance(a.requestData),
    done: r => account.setOvAssistanceData(r),
    other: r => alert(r.msg),
  }),
};

const settingsWorkers = {
  workCatalogProgressReport: latest(account.requestCatalogProgressReport, {
    call: accountServices.catalogProgressReport,
    done: r => r.data && account.responseCatalogProgressReport(r.data),
    other: reportFailure,
    noResponse: reportFailure,
  }),
  workRequestUpdateLocation: submit(account.requestUpdateBusinessLocation, {
    call: a => accountServices.updateBusinessLocation(a.requestJson),
    accept: anyData,
    // The next update starts from the profile's lists.
    done: r => [account.responseUpdateBusinessLocation(accepted(r)), requestGetProfileData()],
  }),
  workPostManageKeywords: submit(account.requestPostManageKeywords, {
    call: a => accountServices.postManageKeywords(a.requestData),
    done: (r, a) => [account.setKeywordStatus(a.requestData), account.responsePostManageKeywords(accepted(r))],
    other: r => [account.responsePostManageKeywords(failed(r)), setError(r.msg)],
  }),
  workGetManageKeywordData: latest(account.requestManageKeywordData, {
    call: accountServices.getManageKeywordsData,
    done: r => account.responseManageKeywordData(r.data),
    noData: () => account.responseManageKeywordData([]),
  }),
  workGetManageMoq: latest(account.requestGetManageMoq, {
    call: accountServices.getManageMoq,
    // A product without its two field names can't be posted back.
    done: r => account.responseGetManageMoq(r.data.filter(({ MOQ }) => MOQ.name && MOQ.unit_name)),
    noData: r => account.noDataManageMoq(r.title),
  }),
  workPostManageMoq: submit(account.requestPostManageMoq, {
    call: a => accountServices.postManageMoq(a.requestData),
    done: r => account.responsePostManageMoq(accepted(r)),
    other: r => [account.responsePostManageMoq(failed(r)), setError(r.msg)],
  }),
  workInquirySettingEvent: latest(account.requestInquirySettingEvent, {
    call: a => accountServices.inquirySettingEvent(a.requestData),
    accept: anyData,
    done: r => account.responseInquirySettingEvent(r),
    other: ignore,
    noResponse: ignore,
    busy: false,
  }),
};

export const accountWatchers = [
  ...Object.values({ ...requirementWorkers, ...profileWorkers, ...settingsWorkers }),
  ...[
    account.requestUpdatePersonalEmailDetails,
    account.requestUpdatePersonalWhatsaapNoDetails,
    account.requestUpdatePersonalPhoneNoDetails,
  ].map(workUpdateProfilePersonalOtpChangeEmailMobile),
  ...[
    account.requestUpdatePersonalVerifyOtpEmailDetails,
    account.requestUpdatePersonalVerifyOtpWhatsaapNoDetails,
    account.requestUpdatePersonalVerifyOtpPhoneNoDetails,
  ].map(workUpdateProfilePersonalVerifyOtpEmailMobile),
];
