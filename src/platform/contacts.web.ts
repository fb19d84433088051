import { clickLink } from './clickLink.web';
import type { NewContact } from './contacts';

export type { NewContact };

/** Unescaped, these characters would split a value or start a field of its own. */
const escaped = (value = '') => value.replace(/[\\,;]/g, '\\$&').replace(/\r\n?|\n/g, '\\n');

/** Downloads a vCard, which the user's address book can import. */
export async function addContact({ name, phone, email, company, city }: NewContact): Promise<'saved' | 'denied'> {
  const card = [
    'BEGIN:VCARD',
    'VERSION:3.0',
    `N:;${escaped(name)};;;`,
    `FN:${escaped(name)}`,
    `ORG:${escaped(company)}`,
    `TEL;TYPE=CELL:${escaped(phone)}`,
    `EMAIL;TYPE=WORK:${escaped(email)}`,
    `ADR;TYPE=WORK:;;;${escaped(city)};;;`,
    'END:VCARD',
    '',
  ];
  const href = URL.createObjectURL(new Blob([card.join('\r\n')], { type: 'text/vcard' }));
  clickLink({ href, download: `${name || 'contact'}.vcf` });
  return 'saved';
}
