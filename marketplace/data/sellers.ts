import { findCity } from './cities';

// Company, owner, city, what it sells (category id prefixes) and its flags: "v" verified, "p" premium, "s" super, "x"
// super premium, "z" Super Pravella, "m" manufacturer, "t" trader, "e" exporter, "d" distributor, "h" domestic only,
// "f" foreign only, "u" no GST number, "w" closed on Fridays.
// The first two belong to demo accounts.
const table = `
Deshpande Steel Tubes | Rohan Deshpande | Pune | 101 | vpmeh
Shaikh Home Textiles | Farida Shaikh | Surat | 5 | mt
Bharat Pipe Industries | Mahesh Kulkarni | Pune | 101 102 | vzme
Ganga Steel Corporation | Rajesh Gupta | Kanpur | 101 102 | vstd
Konkan Tubes & Sections | Sachin Naik | Mumbai | 101 | vxme
Hind Metal Traders | Imtiaz Ansari | New Delhi | 1 | tdw
Sterling Fasteners | Harpreet Singh | Ludhiana | 201 | vpme
Precision Bearing House | Vivek Menon | Chennai | 202 | vtd
Rajkot Gear Works | Jignesh Patel | Rajkot | 202 302 | sme
Flowtech Valves | Nitin Shah | Ahmedabad | 203 | vxme
Kaveri Pumps | S. Murugan | Coimbatore | 203 302 | vpme
PackWell Machines | Amit Verma | Faridabad | 301 | vsme
Annapurna Food Machines | Shalini Iyer | Bengaluru | 301 120203 | vme
Kisan Agro Equipment | Gurdeep Singh | Karnal | 303 | vpmtd
Shree Cement Depot | Dinesh Agarwal | Jaipur | 401 120203 | dhu
Morbi Tile House | Bhavesh Patel | Morbi | 402 120203 | vxmef
Makrana Stone Exports | Zainab Ali | Kishangarh | 402 | vsmef
Greenply Boards & Doors | Anita George | Kochi | 403 404 | vtd
Looms of Surat | Komal Shah | Surat | 502 602 | vpme
Panipat Handlooms | Priya Malik | Panipat | 501 502 | vsmef
Tiruppur Knit Company | K. Selvam | Tiruppur | 601 | vzmef
Banaras Silk House | Nisha Mishra | Varanasi | 602 | vme
Agra Shoe Makers | Mohammed Irfan | Agra | 603 | vpmew
Dakshin Rice Mills | Venkat Reddy | Vijayawada | 701 | vxme
Guntur Spice Traders | Padma Rao | Guntur | 702 | vste
Malabar Spices & Nuts | Thomas Kurian | Kozhikode | 702 703 13 | vpmef
Nashik Farm Fresh | Ganesh Shinde | Nashik | 703 | thu
Darjeeling Leaf Company | Tenzin Lama | Darjeeling | 704 | vmef
Bengaluru Box Factory | Ravi Shankar | Bengaluru | 801 | vsmh
Clearwrap Packaging | Meena Joshi | Vapi | 802 801 | vpme
Bright Star Lighting | Arjun Kapoor | Noida | 901 | vxme
Vidyut Cables | Prakash Jadhav | Pune | 902 | vpmd
SunGrid Solar | Divya Nair | Hyderabad | 902 | vsmd
SafeView Systems | Karan Mehta | Gurugram | 903 | td
Purva Chemicals | Swati Desai | Vadodara | 1001 | vpme
ColourCraft Paints | Debashis Ghosh | Kolkata | 1002 | smd
Suraksha Safety Wear | Anil Kumar | Kanpur | 1101 | vsme
MedServe Surgicals | Fatima Khan | New Delhi | 1102 | vtd
Herbal Roots | Rekha Solanki | Haridwar | 1102 | vmef
WorkSpace Furniture | Sandeep Malik | Pune | 1201 120203 | vpmd
Sheesham Crafts | Vikram Rathore | Jodhpur | 1202 | vxmef
`;

export interface Seller {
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
  since: number;
  estd: number;
  staff: number;
  /** Buyers' rating. */
  feedback: number;
  sells: string[];
  flags: string;
}

const estates = ['MIDC Industrial Area', 'GIDC Estate', 'Ring Road', 'Transport Nagar', 'Industrial Estate Phase II'];

export const sellers = table
  .trim()
  .split('\n')
  .map((row, index): Seller => {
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
      feedback: 3.6 + ((index * 3) % 14) / 10,
      sells: sells.split(' '),
      flags,
    };
  });
