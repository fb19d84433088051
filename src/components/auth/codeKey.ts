import { NewOtpstaticNumbers } from './NewOtp.styles';

const { codeLength } = NewOtpstaticNumbers;

interface CodeStep {
  code: string;
  /** The cell that gets the focus; before the first there is none. */
  focus: number;
}

/** What a key does to a code: digits go to its end and Backspace takes its last one, whichever cell has the focus. */
export function codeKey(code: string, cell: number, key: string): CodeStep {
  if (key === 'Backspace') return { code: code.slice(0, -1), focus: cell - 1 };
  if (!/^\d$/.test(key) || code.length === codeLength) return { code, focus: cell };
  return { code: code + key, focus: Math.min(code.length + 1, codeLength - 1) };
}
