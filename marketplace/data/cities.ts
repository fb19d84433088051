/*
 * Expands a table of states and their cities into flat city records, once, when the module loads.
 * A state may have several rows, and ids count cities, not rows: Surat is 15, and the next row
 * starts with Rajkot at 16 and Vadodara at 17. New cities therefore belong at the end, or later
 * ids shift.
 */
import type { CityRecord } from '../../src/services/product';

// A city's id is its position in this list.
const table = `
Maharashtra: Mumbai
Delhi: New Delhi
Karnataka: Bengaluru
Telangana: Hyderabad
Gujarat: Ahmedabad
Tamil Nadu: Chennai
West Bengal: Kolkata
Rajasthan: Jaipur
Uttar Pradesh: Kanpur
Uttar Pradesh: Lucknow
Madhya Pradesh: Indore
Maharashtra: Pune
Maharashtra: Nagpur
Maharashtra: Nashik
Gujarat: Surat
Gujarat: Rajkot, Vadodara, Jamnagar, Morbi, Bhavnagar, Vapi
Punjab: Ludhiana, Amritsar, Jalandhar
Haryana: Faridabad, Gurugram, Panipat, Karnal
Uttar Pradesh: Noida, Ghaziabad, Agra, Moradabad, Varanasi, Meerut
Rajasthan: Jodhpur, Udaipur, Kota, Kishangarh
Maharashtra: Thane, Aurangabad, Kolhapur, Solapur, Sangli
Tamil Nadu: Coimbatore, Tiruppur, Madurai, Salem, Erode, Hosur
Kerala: Kochi, Kozhikode, Alappuzha, Kollam
Karnataka: Mysuru, Hubballi, Mangaluru, Chikkamagaluru
Andhra Pradesh: Visakhapatnam, Vijayawada, Guntur
Telangana: Warangal
West Bengal: Howrah, Darjeeling, Siliguri
Odisha: Bhubaneswar, Cuttack
Bihar: Patna
Jharkhand: Jamshedpur, Ranchi
Chhattisgarh: Raipur
Assam: Guwahati
Goa: Panaji
Uttarakhand: Dehradun, Haridwar
Himachal Pradesh: Baddi
Madhya Pradesh: Bhopal, Gwalior
Chandigarh: Chandigarh
Puducherry: Puducherry
`;

export const cities = table
  .trim()
  .split('\n')
  .flatMap(row => {
    const [state, names] = row.split(': ');
    return names.split(', ').map(city => ({ city, state }));
  })
  .map(({ city, state }, index): CityRecord & { city_id: number; state: string } => ({
    city,
    city_id: index + 1,
    optionLabel: city === state ? city : `${city}, ${state}`,
    state,
    country_code: 'IN',
    country_name: 'India',
  }));

/**
 * Ignores case but needs the whole city name: "new delhi" is found, while "Delhi" gives undefined
 * because that is only the state.
 */
export const findCity = (name: string) => cities.find(({ city }) => city.toLowerCase() === name.toLowerCase());
