/**
 * Derives the contact details of sample buyers from a short table of names and places. A row's
 * position decides its phone number, and `seedAccounts` derives the ids from it too, so new rows
 * belong at the end.
 */
type Row = [name: string, company: string, city: string, state: string, country?: string];

const rows: Row[] = [
  ['Imran Qureshi', 'Qureshi Constructions', 'Nagpur', 'Maharashtra'],
  ['Lakshmi Nair', 'Nair Hospitality Supplies', 'Kochi', 'Kerala'],
  ['Gurpreet Singh', 'Singh Agro Works', 'Ludhiana', 'Punjab'],
  ['Sneha Patil', 'Patil Interiors', 'Pune', 'Maharashtra'],
  ['Arvind Menon', 'Menon Fabricators', 'Chennai', 'Tamil Nadu'],
  ['Fatima Al Mansoori', 'Fatima General Trading', 'Dubai', 'Dubai', 'AE'],
  ['Debashis Ghosh', 'Ghosh Engineering', 'Kolkata', 'West Bengal'],
  ['Nikhil Jain', 'Jain Hardware Mart', 'Jaipur', 'Rajasthan'],
  ['Pooja Reddy', 'Reddy Infra Projects', 'Hyderabad', 'Telangana'],
  ['Thomas Wanjiru', 'Wanjiru Importers', 'Nairobi', 'Nairobi', 'KE'],
  ['Harsh Chouhan', 'Chouhan Foods', 'Indore', 'Madhya Pradesh'],
  ['Ayesha Khan', 'Khan Boutique Hotels', 'Mumbai', 'Maharashtra'],
];

/** These buyers don't use the app, so sellers reach them by the offer form instead of the chat. */
export const companiesWithoutApp = ['Patil Interiors', 'Fatima General Trading', 'Ghosh Engineering', 'Chouhan Foods'];

/** Reached by WhatsApp on another number than by phone. */
const otherWhatsapp: Record<string, string> = { 'Reddy Infra Projects': '+919000000209' };

/**
 * Every country used in `rows` needs an entry here, or its numbers would start with "undefined".
 */
const dialCodes: Record<string, string> = { IN: '+91', AE: '+971', KE: '+254' };

/** Companies that send inquiries to the sellers. */
export const buyers = rows.map(([name, co_name, city, state, country_code_id = 'IN'], index) => {
  // The first row gets +919000000101 and the sixth, with its own dial code, +9719000000106. Two
  // digits for the position keep the length equal for up to 99 buyers.
  const mobile = `${dialCodes[country_code_id]}90000001${String(index + 1).padStart(2, '0')}`;
  // Only the first two words count, so a name of three words loses its last one in `user_name`.
  // Each name needs at least two.
  const [first, last] = name.toLowerCase().split(' ');
  return {
    name,
    user_name: `${first}.${last}`,
    co_name,
    city,
    state,
    country_code_id,
    default_mobile: mobile,
    whatsapp_number: otherWhatsapp[co_name] ?? mobile,
    default_email: `${first}@${co_name.toLowerCase().replace(/[^a-z]/g, '')}.example`,
  };
});
