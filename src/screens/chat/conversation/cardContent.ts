import type { ChatHeaderRecord, LabelledValue } from '@/services/inquiry';

export interface CardContent {
  date?: string;
  rows: LabelledValue[];
  descriptionTitle: string;
  description?: string;
  partyTitle: string;
  partyRows: LabelledValue[];
  time?: string;
}

const nonBlank = (rows: LabelledValue[] = []) => rows.filter(({ label, value }) => label.trim() && value.trim());
const nonEmpty = (rows: LabelledValue[] = []) => rows.filter(({ label, value }) => label && value);

export const inquiryCard = (header: ChatHeaderRecord): CardContent => ({
  date: header.message_date,
  rows: nonBlank(header.message_data),
  descriptionTitle: 'Inquiry Details',
  description: header.inquiry_description,
  partyTitle: 'Details of the Sender',
  partyRows: nonBlank(header.details_of_the_sender),
  time: header.message_time,
});

export const leadCard = ({ buyer_data: buyer, ...header }: ChatHeaderRecord): CardContent => ({
  date: header.message_date,
  rows: nonEmpty(header.message_data).map(({ label, value }) => ({ label: label.trim(), value })),
  descriptionTitle: 'Buy Trade Lead Details',
  description: header.lead_description,
  partyTitle: 'Details of the Buyer',
  partyRows: nonEmpty(
    Object.entries({
      Name: buyer?.username,
      Email: buyer?.email,
      Company: buyer?.company_name,
      Mobile: buyer?.mobile,
      Location: buyer?.location,
    }).map(([label, value = '']) => ({ label, value })),
  ),
  time: header.message_time,
});
