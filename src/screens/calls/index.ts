export { CallLogsScreen, ContactBookScreen } from './CallListScreens';
export { MaskingInquiriesScreen } from './MaskingInquiriesScreen';
