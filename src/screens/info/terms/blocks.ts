export type TermsRole = 'body' | 'leadIn' | 'intro' | 'notice' | 'disclaimer' | 'fraudHeading' | 'advice' | 'scam';

export interface TermsBlock {
  role: TermsRole;
  text: string;
  indent?: boolean;
}

export const styled = (role: TermsRole, ...texts: string[]): TermsBlock[] => texts.map(text => ({ role, text }));

export const body = (...texts: string[]) => styled('body', ...texts);

export const indented = (...texts: string[]): TermsBlock[] => body(...texts).map(block => ({ ...block, indent: true }));

export const electronicRecordNotice =
  'This document is an electronic record under the national law on information technology and needs no physical or digital signature.';
