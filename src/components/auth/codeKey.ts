import { latinDigits } from '@/utils/text';
import { NewOtpstaticNumbers } from './NewOtp.styles';

const { codeLength } = NewOtpstaticNumbers;

interface CodeStep {
  code: string;
  /** The cell to focus next; -1 to blur. */
  focus: number;
}

/** Applies a key press: digits are appended and Backspace removes the last one, whichever cell is focused. */
export function codeKey(code: string, cell: number, key: string): CodeStep {
  if (key === 'Backspace') return { code: code.slice(0, -1), focus: cell - 1 };
  const digits = latinDigits(key);
  // iOS enters the code of an SMS as one key.
  const next = digits.length === codeLength ? digits : (code + digits).slice(0, codeLength);
  if (!/^\d+$/.test(digits) || next === code) return { code, focus: cell };
  return { code: next, focus: Math.min(next.length, codeLength - 1) };
}
