export { InvoiceScreen } from './InvoiceScreen';
export { OrderHistoryScreen } from './OrderHistoryScreen';
export { PlanDetailscreen } from './PlanDetailscreen';
export { PlansScreen } from './PlansScreen';
