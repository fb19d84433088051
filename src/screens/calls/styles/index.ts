/** @public */
export { Calllogstyles, Contactbooktyles } from './Contactbook';
/** @public */
export { maskingInquiriesCommonLayout, maskingInquiriesStaticNumber, maskingInquiriesStyles } from './MaskingInquiries';
