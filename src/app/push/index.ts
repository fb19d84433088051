export { handleNavigationForNotification, hearPresses, keepMeetingPush } from './presses';
export { buyerHomeRows, freeSellerRows, paidSellerRows } from './rows';
