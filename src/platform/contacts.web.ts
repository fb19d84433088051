export const saved: { name: string; phone: string }[] = [];
export async function addContact(c: { name: string; phone: string }): Promise<'saved' | 'denied'> {
  saved.push(c);
  return 'saved';
}
