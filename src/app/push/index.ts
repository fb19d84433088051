export { ModalPopupPushNotification } from './MeetingPrompt';
export { handleNavigationForNotification, hearPresses, takeLaunchPush } from './presses';
export { profileSection } from './profileSection';
export { PushHandling } from './PushHandling';
export { buyerHomeRows, freeSellerRows, paidSellerRows } from './rows';
