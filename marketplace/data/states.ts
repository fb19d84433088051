/*
 * Numbers the states from 1 in the order of the text, so a name inserted in the middle would
 * change the ids of all later ones.
 */
import type { StateRecord } from '../../src/services/inquiry';

/**
 * Trimming removes the spaces and line breaks that follow the commas.
 */
export const states = `
Andhra Pradesh, Arunachal Pradesh, Assam, Bihar, Chhattisgarh, Delhi, Goa, Gujarat, Haryana, Himachal Pradesh,
Jammu and Kashmir, Jharkhand, Karnataka, Kerala, Ladakh, Madhya Pradesh, Maharashtra, Manipur, Meghalaya, Mizoram,
Nagaland, Odisha, Puducherry, Punjab, Rajasthan, Sikkim, Tamil Nadu, Telangana, Tripura, Uttar Pradesh, Uttarakhand,
West Bengal`
  .split(',')
  .map((state, index): StateRecord => ({ state: state.trim(), state_id: index + 1 }));
