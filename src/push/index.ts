export { handleNavigationForNotification, listenForPresses, takeLaunchPush } from './presses';
export { PushHandling } from './PushHandling';
export { buyerHomeRows, freeSellerRows, paidSellerRows } from './rows';
