export { play as exposeToTests } from './phone.web';
