/*
 * Builds the accounts that the marketplace starts with and the blank ones for new users. Every
 * account begins as a copy of `emptyAccount`, so each field of the profile has a value even where
 * nothing is known. People get their ids from a running number through `newAccount`, while
 * catalogue sellers keep the ids of their own records. `seedAccounts` puts both kinds into one
 * list and builds new account objects on each call.
 */
import type { ProfileRecord } from '../../src/services/auth';
import { companyLogo } from '../pictures/monogram';
import { buyers } from './buyers';
import { findCity } from './cities';
import { type Seller, sellers } from './sellers';

/** A user with their company's details, as the profile endpoint returns it. */
export type Account = Required<ProfileRecord>;

/**
 * The two ids are left out of the type, so the compiler demands them wherever an account is built.
 * Spreading copies only the top level: accounts that don't set their own lists share these empty
 * arrays, so assign a new array instead of pushing into one.
 */
const emptyAccount: Omit<Account, 'userid' | 'profile_id'> = {
  name: '',
  user_name: '',
  user_image: '',
  is_seller: false,
  isseller: false,
  ifpaid: false,
  default_email: '',
  default_mobile: '',
  whatsapp_number: '',
  country_code_id: 'IN',
  co_name: '',
  co_logo: '',
  ownership_type: '',
  gst_no: '',
  pan_no: '',
  cin_no: '',
  udhyam_adhaar: '',
  address: '',
  city: '',
  city_id: 0,
  state: '',
  pincode: '',
  url: [],
  ifexporter: false,
  ifimporter: false,
  ifmanu: false,
  ifretailer: false,
  ifsupplier: false,
  business_states: [],
  include_business_cities: [],
  exclude_business_cities: [],
};

/** The user of requests without an access token. */
export const visitor: Account = { ...emptyAccount, userid: 0, profile_id: 0 };

/**
 * The ids come last, so `contact` can't override them. Number 2 gives `userid` 1002 and
 * `profile_id` 5002. Numbers must be unique: the seed uses 1 to 3, then one for each buyer from 4
 * on, then the next one for the new seller. With twelve buyers that is 16, so adding a buyer
 * shifts the new seller's ids.
 */
export const newAccount = (number: number, contact: Partial<Account>): Account => ({
  ...emptyAccount,
  ...contact,
  userid: 1000 + number,
  profile_id: 5000 + number,
});

/** Every demo account signs in with this code. */
export const demoCode = '1234';
export const demoPassword = 'orvanta12';

/** Any other ten-digit number creates a new account, unless a sample buyer or seller has it. */
export const demoAccounts = [
  {
    mobile: '9000000001',
    who: 'Rohan Deshpande, steel tubes from Pune: a paid seller, who can switch to the buyer view',
  },
  { mobile: '9000000002', who: 'Farida Shaikh, home textiles from Surat: a free seller' },
  { mobile: '9000000003', who: 'Kavita Rao, Bengaluru: a buyer' },
  { mobile: '9000000004', who: 'Meera Soni, Jaipur: a new free seller, without a company name or products yet' },
];

/**
 * The GST number is made up from the seller's record, and the flag `u` leaves it empty. Its first
 * two digits stay between 10 and 36: a `profile_id` of 5040 leaves 18 when divided by 27, which
 * gives 28, and a company starting with "Pi" then gets 28AABPI5040K1Z5. The email's domain keeps
 * only the letters a to z of the company's name. The city must be one that `findCity` knows,
 * because `city_id` would otherwise become NaN.
 */
const sellerAccount = ({ userid, profile_id, owner, company, mobile, flags, ...place }: Seller): Account => ({
  ...emptyAccount,
  userid,
  profile_id,
  name: owner,
  is_seller: true,
  isseller: true,
  ifpaid: true,
  ifmanu: flags.includes('m'),
  ifsupplier: flags.includes('t'),
  ifexporter: flags.includes('e'),
  gst_no: flags.includes('u')
    ? ''
    : `${10 + (profile_id % 27)}AAB${company.slice(0, 2).toUpperCase()}${profile_id}K1Z5`,
  default_mobile: mobile,
  whatsapp_number: mobile,
  default_email: `sales@${company.toLowerCase().replace(/[^a-z]/g, '')}.example`,
  co_name: company,
  city: place.city,
  city_id: Number(findCity(place.city)?.city_id),
  state: place.state,
  pincode: place.pincode,
  address: place.address,
});

/** The first three demo accounts, the buyers, the catalogue's other sellers, and the new seller. */
export const seedAccounts = (): Account[] => [
  newAccount(1, {
    name: 'Rohan Deshpande',
    user_name: 'rohan.deshpande',
    is_seller: true,
    isseller: true,
    ifpaid: true,
    ifmanu: true,
    ifexporter: true,
    default_email: 'rohan@deshpandetubes.example',
    default_mobile: '+919000000001',
    whatsapp_number: '+919000000001',
    user_image: companyLogo('Rohan Deshpande'),
    co_name: 'Deshpande Steel Tubes',
    co_logo: companyLogo('Deshpande Steel Tubes'),
    ownership_type: 'Partnership',
    gst_no: '27AAEFD4821K1Z6',
    pan_no: 'AAEFD4821K',
    udhyam_adhaar: 'UDYAM-MH-26-0104417',
    address: 'Plot 14, MIDC Bhosari',
    city: 'Pune',
    city_id: 12,
    state: 'Maharashtra',
    pincode: '411026',
    url: [{ url: 'https://deshpandetubes.example' }],
  }),
  newAccount(2, {
    name: 'Farida Shaikh',
    user_name: 'farida.shaikh',
    is_seller: true,
    isseller: true,
    ifmanu: true,
    ifsupplier: true,
    default_email: 'farida@shaikhtextiles.example',
    default_mobile: '+919000000002',
    whatsapp_number: '+919000000002',
    user_image: companyLogo('Farida Shaikh'),
    co_name: 'Shaikh Home Textiles',
    co_logo: companyLogo('Shaikh Home Textiles'),
    ownership_type: 'Proprietorship',
    gst_no: '24BQTPS7305M1ZB',
    pan_no: 'BQTPS7305M',
    address: '212 Ring Road Textile Market',
    city: 'Surat',
    city_id: 15,
    state: 'Gujarat',
    pincode: '395002',
  }),
  newAccount(3, {
    name: 'Kavita Rao',
    user_name: 'kavita.rao',
    default_email: 'kavita.rao@mail.example',
    default_mobile: '+919000000003',
    whatsapp_number: '+919000000003',
    city: 'Bengaluru',
    city_id: 3,
    state: 'Karnataka',
    pincode: '560001',
  }),
  ...buyers.map((buyer, index) => newAccount(4 + index, buyer)),
  ...sellers.slice(2).map(sellerAccount),
  newAccount(4 + buyers.length, {
    name: 'Meera Soni',
    is_seller: true,
    isseller: true,
    default_mobile: '+919000000004',
    whatsapp_number: '+919000000004',
    city: 'Jaipur',
    city_id: Number(findCity('Jaipur')?.city_id),
    state: 'Rajasthan',
    pincode: '302001',
  }),
];
