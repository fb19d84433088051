export { AccountEnquirestyles, AccountEnquirystaticNumber } from './AccountEnquire';
export { PbrBySellerstaticNumber, PbrBySellerstyles } from './PbrBySeller';
export { PostbyreqstaticNumbers, Postbyreqstyles } from './Postbyreq';
export { PostbyreqDetailsstaticNumber, PostbyreqDetailsstyles } from './PostbyreqDetails';
