import type { BuyLeadSearchResult } from '@/services/buyLead';
import { inquiryServices } from '@/services/inquiry';
import { firstPage, withAlert } from '../firstPage';
import { ignore, latest, report, submit } from '../worker';
import * as inquiry from './slice';

const noLeads = (text: string) => [inquiry.newBuyLeadNoData(text), inquiry.newBuyLeadCategoryListNoData(text)];

const inboxHandlers = withAlert(firstPage(inquiry.setNewBuyleadList, inquiry.buyleadListNewNoData));

const inbox = {
  workGetNewBuyLeadList: latest(inquiry.requestNewBuyLeadList, {
    call: a => inquiryServices.getNewBuyLeadList(a.requestData),
    ...inboxHandlers,
    done: r => [...inboxHandlers.done(r), inquiry.totalRecordBuyLead(r.data_len)],
    cancelOn: [inquiry.clearNewBuyleadList],
  }),
  workGetNewBuyLeadListMore: latest(inquiry.requestNewBuyLeadListMore, {
    call: a => inquiryServices.getNewBuyLeadList(a.requestData),
    done: r => inquiry.addToNewBuyleadList(r.data),
    noData: () => inquiry.totalRecordBuyLead(0),
    cancelOn: [inquiry.requestNewBuyLeadList, inquiry.clearNewBuyleadList, inquiry.resetInquiryReducer],
  }),
};

const browsing = {
  workGetLatestBuyLead: latest(inquiry.requestLatestBuyLead, {
    call: inquiryServices.getLatestBuyLead,
    done: r => inquiry.responseLatestBuyLead(r.data),
    noData: ignore,
  }),
  workGetSuggestionCategoryBuyLead: latest(inquiry.requestSuggestionCategoryBuyLead, {
    call: a => inquiryServices.getSuggestionCategoryBuyLead(a.requestData),
    done: r => inquiry.responseSuggestionCategoryBuyLead(r.data),
    noData: ignore,
  }),
  workGetSuggestionCategoryBuyLeadLoadMore: latest(inquiry.requestSuggestionCategoryBuyLeadLoadMore, {
    call: a => inquiryServices.getSuggestionCategoryBuyLead(a.requestData),
    done: r => inquiry.setSuggestionCategoryBuyLeadLoadMore(r.data),
    noData: ignore,
    cancelOn: [
      inquiry.requestSuggestionCategoryBuyLead,
      inquiry.clearSuggestionCategoryBuyLead,
      inquiry.resetInquiryReducer,
    ],
  }),
  workBuyLeadSearch: latest(inquiry.requestBuyLeadSearch, {
    call: a => inquiryServices.buyLeadSearch(a.requestData),
    ...withAlert(
      firstPage<BuyLeadSearchResult | undefined>(
        found => inquiry.responseBuyLeadSearch(found ?? {}),
        noLeads,
        found => found?.listing_data,
      ),
    ),
  }),
  workMoreBuyLeadSearch: latest(inquiry.requestMoreBuyLeadSearch, {
    call: a => inquiryServices.buyLeadSearch(a.requestData),
    done: r => inquiry.responseMoreBuyLeadSearch(r.data),
    noData: ignore,
    cancelOn: [inquiry.requestBuyLeadSearch, inquiry.clearBuyLeadSearch, inquiry.resetInquiryReducer],
  }),
  workGetBuyLeadCategoryListing: latest(inquiry.requestBuyLeadCategoryListing, {
    call: a => inquiryServices.getBuyLeadCategoryListing(a.requestData),
    ...firstPage(inquiry.responseBuyLeadCategoryListing, noLeads),
    other: r => [...noLeads('no data'), report(r)],
  }),
  workGetMoreBuyLeadCategoryListing: latest(inquiry.requestMoreBuyLeadCategoryListing, {
    call: a => inquiryServices.getBuyLeadCategoryListing(a.requestData),
    done: r => inquiry.responseMoreBuyLeadCategoryListing(r.data),
    noData: ignore,
    cancelOn: [inquiry.requestBuyLeadCategoryListing, inquiry.clearBuyLeadCategoryListing, inquiry.resetInquiryReducer],
  }),
};

const oneLead = {
  workGetBuyLeadDetails: latest(inquiry.requestBuyLeadDetails, {
    call: a => inquiryServices.getBuyLeadDetails(a.requestData),
    done: ({ data }, { requestData: { limit, page } }) =>
      data && [
        inquiry.responseBuyLeadDetails(data),
        inquiry.clearBuyLeadCategoryListing(),
        data.category_id != null &&
          inquiry.requestBuyLeadCategoryListing({ category_id: data.category_id, limit, page }),
      ],
    noData: ignore,
    cancelOn: [inquiry.clearBuyLeadDetails],
  }),
  workGetCheckApp: latest(inquiry.requestCheckApp, {
    call: a => inquiryServices.getCheckApp(a.requestData),
    done: r => inquiry.responseCheckApp(r.data),
    noData: ignore,
    cancelOn: [inquiry.clearCheckApp],
  }),
  workBuyLeadPopup: submit(inquiry.requestBuyLeadPopup, {
    call: a => inquiryServices.buyLeadPopup(a.requestData),
    done: r => inquiry.responseBuyLeadPopup(r.data),
  }),
  workRequestIsLeadPurchased: latest(inquiry.requestIsLeadPurchased, {
    call: a => inquiryServices.getIsLeadPurchased(a.requestData),
    done: r => inquiry.responeIsLeadPurchased(r.data.can_view_buylead),
  }),
  // Only logs the call; the dialler opens regardless of the result.
  workGetNewBuyLeadCall: latest(inquiry.requestBuyleadCallNew, {
    call: a => inquiryServices.getNewBuyleadCall(a.requestData),
    refused: ignore,
    other: ignore,
  }),
};

export const buyLeadWorkers = { ...inbox, ...browsing, ...oneLead };
