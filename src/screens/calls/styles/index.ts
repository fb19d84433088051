export { Calllogstyles, Contactbooktyles } from './Contactbook';
export { maskingInquiriesCommonLayout, maskingInquiriesStaticNumber, maskingInquiriesStyles } from './MaskingInquiries';
