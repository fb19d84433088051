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
  const digit = latinDigits(key);
  if (!/^\d$/.test(digit) || code.length === codeLength) return { code, focus: cell };
  return { code: code + digit, focus: Math.min(code.length + 1, codeLength - 1) };
}
