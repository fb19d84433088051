import type { NewContact } from './contacts';
import { play } from './phone.web';

export type { NewContact };

const saved: NewContact[] = [];
play('contacts', { saved: () => saved });

export async function addContact(contact: NewContact): Promise<'saved' | 'denied'> {
  saved.push(contact);
  return 'saved';
}
