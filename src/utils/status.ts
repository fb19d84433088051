import { avatarColors, otherStatusColor, productStatusColors } from '@/theme/palettes';

const sent = [
  'SENT',
  'SENT_THROUGH_SYSTEM',
  'SENTNOMAPPING',
  'SENT_THROUGH_SYSTEM_PNS',
  'STHER_RNGNG',
  'UNMDRTD',
  'APPROVED',
  'PROCESSED',
  'NOCALL',
];
const pending = [
  'PENDING',
  'CALLED',
  'RINGING',
  'CALLBACK',
  'PENDING_HR',
  'NOT_CONT',
  'HOLD',
  'BSNM',
  'BATCHED',
  'BUSY',
];

/** Folds the delivery status of a requirement. */
export function getStatus(code = '') {
  if (sent.includes(code)) return 'SENT';
  return pending.includes(code) ? 'PENDING' : 'DELETED';
}

const productStatuses: Partial<Record<string, string>> = {
  l: 'DELETED',
  a: 'APPROVED',
  e: 'EXPIREDE',
  d: 'REJECTED',
  i: 'INCOMPLETE',
  m: 'MODIFIED',
};

/** Some services send the status of a product as a letter. */
export const productstatus = (code: string) => productStatuses[code] ?? code;

export const productstatusColor = (code: string) => productStatusColors[productstatus(code)] ?? otherStatusColor;

/** For the avatar of a company without a picture; callers keep the choice. */
export const getRandomColor = () => avatarColors[Math.floor(Math.random() * avatarColors.length)];
