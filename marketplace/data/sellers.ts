/*
 * Parses a text table into the seller records that products, quotes and seller pages are built
 * from. Only five columns are written by hand; the ids, contact details, years and ratings are
 * computed from the row's position, so they are the same on every start. A row inserted in the
 * middle would change these values for all later rows, and other files pick sellers by position,
 * so new rows belong at the end.
 */
import { findCity } from './cities';

// Company, owner, city, what it sells (category id prefixes) and its flags: "v" verified, "p" premium, "s" super, "x"
// super premium, "z" Super Pravella, "m" manufacturer, "t" trader, "e" exporter, "d" distributor, "h" domestic only,
// "f" foreign only, "u" no GST number, "w" closed on Fridays.
// The first two belong to demo accounts.
const table = `
Deshpande Steel Tubes | Rohan Deshpande | Pune | 101 | vpmeh
Shaikh Home Textiles | Farida Shaikh | Surat | 5 | mt
Kulkarni Steel Works | Mahesh Kulkarni | Pune | 101 102 | vzme
Gupta Steel Yard | Rajesh Gupta | Kanpur | 101 102 | vstd
Naik Tubes & Sections | Sachin Naik | Mumbai | 101 | vxme
Ansari Metal Traders | Imtiaz Ansari | New Delhi | 1 | tdw
Harpreet Bolt Works | Harpreet Singh | Ludhiana | 201 | vpme
Vivek Bearing House | Vivek Menon | Chennai | 202 | vtd
Jignesh Gear Works | Jignesh Patel | Rajkot | 202 302 | sme
Nitin Valves & Pumps | Nitin Shah | Ahmedabad | 203 | vxme
Murugan Pumps & Motors | S. Murugan | Coimbatore | 203 302 | vpme
Verma Machine Works | Amit Verma | Faridabad | 301 | vsme
Iyer Machine Builders | Shalini Iyer | Bengaluru | 301 | vme
Gurdeep Farm Equipment | Gurdeep Singh | Karnal | 303 | vpmtd
Agarwal Building Depot | Dinesh Agarwal | Jaipur | 401 | dhu
Bhavesh Tiles & Ceramics | Bhavesh Patel | Morbi | 402 120203 | vxmef
Zainab Stone Exports | Zainab Ali | Kishangarh | 402 | vsmef
George Building Supplies | Anita George | Kochi | 403 404 | vtd
Komal Fabrics & Sarees | Komal Shah | Surat | 502 602 | vpme
Priya Handlooms | Priya Malik | Panipat | 501 502 | vsmef
Selvam Garments | K. Selvam | Tiruppur | 601 | vzmef
Mishra Silk Weavers | Nisha Mishra | Varanasi | 602 | vme
Irfan Leather Goods | Mohammed Irfan | Agra | 603 | vpmew
Venkat Rice & Dal Mills | Venkat Reddy | Vijayawada | 701 | vxme
Rao Spices | Padma Rao | Guntur | 702 | vste
Kurian Spices & Nuts | Thomas Kurian | Kozhikode | 702 703 | vpmef
Shinde Farm Produce | Ganesh Shinde | Nashik | 703 | thu
Lama Tea Gardens | Tenzin Lama | Darjeeling | 704 | vmef
Hebbar Packaging | Ravi Hebbar | Bengaluru | 801 | vsmh
Joshi Films & Cartons | Meena Joshi | Vapi | 802 801 | vpme
Bhalla Lighting | Arjun Bhalla | Noida | 901 | vxme
Jadhav Electricals | Prakash Jadhav | Pune | 902 | vpmd
Nair Solar & Cables | Divya Nair | Hyderabad | 902 | vsmd
Mehta Office Electronics | Karan Mehta | Gurugram | 903 | td
Swati Chemicals | Swati Desai | Vadodara | 1001 | vpme
Ghosh Paints & Oils | Subir Ghosh | Kolkata | 1002 | smd
AK Safety Wear | Anil Kumar | Kanpur | 1101 | vsme
Khan Medical Supplies | Fatima Khan | New Delhi | 1102 | vtd
Solanki Health Products | Rekha Solanki | Haridwar | 1102 | vmef
Malik Office & Pantry | Sandeep Malik | Pune | 1201 120203 | vpmd
Rathore Home & Hotel | Vikram Rathore | Jodhpur | 1202 | vxmef
Lalitha Crockery House | Lalitha Gowda | Bengaluru | 120203 | vme
Gehlot Pottery | Kamala Gehlot | Jaipur | 120203 | dhu
Bansal General Stores | Mohan Bansal | Indore | 13 14 | td
`;

export interface Seller {
  /**
   * Demo sellers have 5001 and 5002, the rest start at 6003. data/products.ts relies on the gap:
   * only ids below 6000 get pending products.
   */
  profile_id: number;
  userid: number;
  company: string;
  owner: string;
  city: string;
  state: string;
  pincode: string;
  address: string;
  mobile: string;
  /** Set if calls go through a masked number. */
  pin?: string;
  /** Base64; defaults to a generated monogram. */
  logo?: string;
  /**
   * Not set by the table; findSeller fills it in from an account.
   */
  gst?: string;
  /**
   * The year of joining the marketplace, from 2009 to 2023 in the table.
   */
  since: number;
  /**
   * The year in which the company was founded; 0 means unknown and suppresses the text about the
   * company.
   */
  estd: number;
  staff: number;
  /** Buyers' rating. */
  feedback: number;
  /**
   * A seller offers a category if this list has the category's own id or that of an ancestor, so
   * one short id can cover a whole branch.
   */
  sells: string[];
  /**
   * The order of the letters has no meaning, because each is only tested for presence.
   */
  flags: string;
}

const estates = ['MIDC Industrial Area', 'GIDC Estate', 'Ring Road', 'Transport Nagar', 'Industrial Estate Phase II'];

/**
 * Trimming comes first, since the line breaks at both ends of the table would otherwise give empty
 * rows. Each city must be known to findCity, whose result is used unchecked while this module
 * loads. The remainders keep the computed values in range: ratings run from 3.6 to 4.9, and the
 * row at position 5 gets (36 + 1) / 10 = 3.7.
 */
export const sellers = table
  .trim()
  .split('\n')
  .map((row, index): Seller => {
    // The separator includes its spaces, so a column written without them would not be split off.
    const [company, owner, city, sells, flags] = row.split(' | ');
    const isDemo = index < 2;
    return {
      profile_id: 5001 + (isDemo ? index : 1000 + index),
      userid: 1001 + (isDemo ? index : 1000 + index),
      company,
      owner,
      city,
      state: findCity(city)!.state,
      pincode: String(400001 + ((index * 7919) % 90000)),
      address: `Plot ${12 + ((index * 37) % 180)}, ${estates[index % estates.length]}`,
      mobile: isDemo ? `+91900000000${index + 1}` : `+9180000001${String(index).padStart(2, '0')}`,
      pin: index % 4 === 2 ? String(300 + index) : undefined,
      since: 2009 + ((index * 5) % 15),
      estd: 1978 + ((index * 11) % 36),
      staff: 8 + ((index * 29) % 240),
      feedback: (36 + ((index * 3) % 14)) / 10,
      sells: sells.split(' '),
      flags,
    };
  });
