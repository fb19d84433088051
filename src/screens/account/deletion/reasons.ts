const reason = (_id: string, label: string) => ({ _id, label, value: label.trim() });

/** Requires a free-text reason. */
export const otherReason = reason('7', 'Others');

export const reasons = [
  reason('1', 'Business Shutdown'),
  reason('2', 'Company Closed'),
  reason('3', 'Trademark Infringement'),
  reason('4', 'Getting Regular Call from Orvanta'),
  reason('5', 'Do not want to Continue with Orvanta '),
  reason('6', 'Service is not Satisfactory'),
  otherReason,
];

export type Reason = typeof otherReason;
