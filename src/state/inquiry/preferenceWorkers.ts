import { inquiryServices } from '@/services/inquiry';
import { requestGetProfileData } from '../auth/slice';
import { accepted } from '../outcome';
import { latest, submit } from '../worker';
import * as inquiry from './slice';

export const preferenceWorkers = {
  workRequestWrongProductKeyword: submit(inquiry.requestPostWrongProductKeyword, {
    call: a => inquiryServices.postWrongProductKeyword(a.requestJson),
    done: r => inquiry.responsePostWrongProductKeyword(accepted(r)),
  }),
  workRequestUpdateLocation: submit(inquiry.requestUpdateBusinessLocation, {
    call: a => inquiryServices.updateBusinessLocation(a.requestJson),
    done: r => [inquiry.responseUpdateBusinessLocation(accepted(r)), requestGetProfileData()],
  }),
  workRequestStateList: latest(inquiry.getStateList, {
    call: a => inquiryServices.getStateList(a.stateKeyword),
    done: r => inquiry.setStateList(r.data),
    noData: inquiry.clearStateList,
    cancelOn: [inquiry.clearStateList],
  }),
  workRequestGetMoqMismatchData: latest(inquiry.requestGetMoqData, {
    call: a => inquiryServices.getMoqMismatch(a.requestData),
    done: r => r.data.MOQ && inquiry.responseGetMoqData(r.data.MOQ),
    cancelOn: [inquiry.clearGetMoqData],
  }),
};
