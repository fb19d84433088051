export { AccordianstaticNumber, Accordianstyles } from '../lists/Accordian';
export { AppointmentDeletestaticNumber, AppointmentDeletestyles } from './AppointmentDelete.styles';
export { CountryCodeListstyles } from '../inputs/CountryCodelist';
export { CustomButtonstyles } from '../buttons/CustomButton';
export { CustomCarouselstaticNumbers, CustomCarouselstyles } from '../lists/CustomCarousel';
export { CustomGradientButtonstaticNumbers, CustomGradientButtonstyles } from '../buttons/CustomGradientButton';
export { CustomTextInputstaticNumber, CustomTextInputstyles } from '../inputs/CustomTextInput';
export {
  CustomTextInputWithTitlestaticNumber,
  CustomTextInputWithTitlestyles,
} from '../inputs/CustomTextInputWithTitle';
export { GradientDropDownstaticNumbers, GradientDropDownstyles } from '../inputs/SelectList';
export { HeaderstaticNumber, Headerstyles } from '../headers/Header.styles';
export { Togglestyles } from '../inputs/Toggle';
export { TitleInputCountrystaticNumber, TitleInputCountrystyles } from '../inputs/TitleInputCountry';
export { TitleInputstaticNumber, TitleInputstyles } from '../inputs/TitleInput';
export { TitleHorizontalListstyles } from '../lists/TitleHorizontalList';
export { TitleAddressstaticNumber, TitleAddressstyles } from '../inputs/TitleAddress';
export { BuyerFeedBackstyles, BuyerFeedbackstaticNumber } from './BuyerFeedBackFormModalPopup.styles';
export {
  CallingRefSheetComponentstaticNumber,
  CallingRefSheetComponentstyles,
} from './CallingRefSheetComponent.styles';
export { CityListstyles } from '../inputs/CityList.styles';
export { CommonAlertstyles } from '../overlays/CommonAlert.styles';
export {
  CustomTitleInputOnBordingstaticNumber,
  CustomTitleInputOnBordingstyles,
} from './CustomTitleInputOnBording.styles';
export { IrrelevantComponentstaticNumber, IrrelevantComponentstyles } from './IrrelevantComponent.styles';
export { WrongProductComponentstaticNumber, WrongProductComponentstyles } from './WrongProductComponent.styles';
export { NewOtpstaticNumbers, NewOtpstyles } from '../auth/NewOtp.styles';
