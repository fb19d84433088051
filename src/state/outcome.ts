import type { ApiEnvelope } from '@/services/envelope';

/** What became of a change that the user asked for. */
export interface Outcome {
  success: boolean;
  msg: string;
}

export const noOutcome: Outcome = { msg: '', success: false };

export const accepted = ({ msg }: ApiEnvelope): Outcome => ({ success: true, msg });
export const failed = ({ msg }: ApiEnvelope): Outcome => ({ success: false, msg });
