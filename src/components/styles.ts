export { AccordianstaticNumber, Accordianstyles } from './Accordian';
export { CountryCodeListstyles } from './CountryCodelist';
export { CustomButtonstyles } from './CustomButton';
export { CustomCarouselstaticNumbers, CustomCarouselstyles } from './CustomCarousel';
export { CustomGradientButtonstaticNumbers, CustomGradientButtonstyles } from './CustomGradientButton';
export { CustomTextInputstaticNumber, CustomTextInputstyles } from './CustomTextInput';
export { CustomTextInputWithTitlestaticNumber, CustomTextInputWithTitlestyles } from './CustomTextInputWithTitle';
export { HeaderstaticNumber, Headerstyles } from './Header.styles';
export { Togglestyles } from './Toggle';
export { TitleInputCountrystaticNumber, TitleInputCountrystyles } from './TitleInputCountry';
export { TitleInputstaticNumber, TitleInputstyles } from './TitleInput';
export { TitleHorizontalListstyles } from './TitleHorizontalList';
export { TitleAddressstaticNumber, TitleAddressstyles } from './TitleAddress';
export { BuyerFeedBackstyles, BuyerFeedbackstaticNumber } from './BuyerFeedBackFormModalPopup.styles';
export {
  CallingRefSheetComponentstaticNumber,
  CallingRefSheetComponentstyles,
} from './CallingRefSheetComponent.styles';
export { CityListstyles } from './listing/CityList.styles';
export { CommonAlertstyles } from './CommonAlert.styles';
export {
  CustomTitleInputOnBordingstaticNumber,
  CustomTitleInputOnBordingstyles,
} from './CustomTitleInputOnBording.styles';
export { IrrelevantComponentstaticNumber, IrrelevantComponentstyles } from './IrrelevantComponent.styles';
export { WrongProductComponentstaticNumber, WrongProductComponentstyles } from './WrongProductComponent.styles';
