import type { NewContact } from './contacts';
import { exposeToTests } from './phone.web';

export type { NewContact };

const saved: NewContact[] = [];
exposeToTests('contacts', { saved: () => saved });

export async function addContact(contact: NewContact): Promise<'saved' | 'denied'> {
  saved.push(contact);
  return 'saved';
}
