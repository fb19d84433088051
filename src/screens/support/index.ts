export { NewServiceRequestSupportScreen } from './NewServiceRequestSupportScreen';
export { OvAssistanceScreen } from './OvAssistanceScreen';
