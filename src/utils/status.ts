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

/** Maps a requirement's delivery code to one of three statuses. */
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

/**
 * Some services send the status of a product as a letter.
 * @public
 */
export const productstatus = (code: string) => productStatuses[code] ?? code;

export const productstatusColor = (code: string) => productStatusColors[productstatus(code)] ?? otherStatusColor;

/** Avatar colour for a company without an image. Differs on every call, so keep the result. */
export const getRandomColor = () => avatarColors[Math.floor(Math.random() * avatarColors.length)];
