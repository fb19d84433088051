import type { ApiEnvelope } from '@/services/envelope';

/** The result of an update that the user submitted. */
export interface Outcome {
  success: boolean;
  msg: string;
}

export const noOutcome: Outcome = { msg: '', success: false };

export const accepted = ({ msg }: ApiEnvelope): Outcome => ({ success: true, msg });
export const failed = ({ msg }: ApiEnvelope): Outcome => ({ success: false, msg });
