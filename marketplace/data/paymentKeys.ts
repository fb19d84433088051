/** What the demo builds share with the local payment and invoice services. */
export const paymentSettings = {
  EXPO_PUBLIC_INVOICE_KEY: 'demo-invoice-key',
  EXPO_PUBLIC_ORDER_HISTORY_KEY: '00000000-0000-4000-8000-000000000000',
};
