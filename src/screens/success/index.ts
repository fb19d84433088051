export { NewPbrSuccessScreen, SuccessScreen } from './SuccessScreens';
