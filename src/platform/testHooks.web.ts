export { exposeToTests } from './phone.web';
