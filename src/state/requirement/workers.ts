import { postByreqService } from '@/services/requirement';
import { ignore, latest, submit } from '../worker';
import * as postbyreq from './slice';

export const postbyreqWatchers = Object.values({
  // Only suggestions: on failure the previous categories stay.
  workGetProductCategory: latest(postbyreq.requestCat, {
    call: a => postByreqService.getCat(a.requestData),
    accept: r => Boolean(r.SUCCESS),
    done: r => r.SUCCESS && postbyreq.setCat(r.SUCCESS.DATA_DD),
    other: ignore,
    busy: false,
    cancelOn: [postbyreq.clearCatResponse],
  }),
  workPostByReqSingleRequest: submit(postbyreq.requestPostByReqSingle, {
    call: a => postByreqService.postByReqSingleRequest(a.requestData),
    done: r => postbyreq.setPostByReqSingle(r),
  }),
  workPostByReqFirstRequest: submit(postbyreq.requestPostByReqFirst, {
    call: a => postByreqService.postByReqFirstRequest(a.requestData),
    done: r => postbyreq.setPostByReqFirst(r),
  }),
  workPostByReqSecondRequest: submit(postbyreq.requestPostByReqSecond, {
    call: a => postByreqService.postByReqSecondRequest(a.requestData),
    done: r => postbyreq.setPostByReqSecond(r),
  }),
  workPostByReqFinalRequest: submit(postbyreq.requestPostByReqFinal, {
    call: a => postByreqService.postByReqFinalRequest(a.requestData),
    done: r => postbyreq.setPostByReqFinal(r),
  }),
});
