import type { ChatHeaderRecord } from '@/services/inquiry';

export function shareText({ product_data, message_data = [], buyer_data }: ChatHeaderRecord) {
  const intro = product_data?.product_name
    ? ''
    : 'Buyer posted an inquiry on your product \nPlease find details below :-\n';
  const buyerRows = [
    { label: 'Buyer name', value: buyer_data?.username },
    { label: 'Buyer Email', value: buyer_data?.email },
    { label: 'Buyer Mobile Number', value: buyer_data?.mobile },
  ];
  const rows = [...message_data.filter(row => row.value.trim()), ...buyerRows.filter(row => row.value)];
  return intro + rows.map(({ label, value }) => `${label} : ${value}\n`).join('');
}
