/*
 * Translates the stored products and sellers into the different record shapes that the app's
 * services expect. Finders select from the world, small helpers such as badges, dial and listed
 * produce the groups of fields that several shapes share, and the exported builders combine them.
 * Builders that take a product look up its seller through findSeller on each call, so edits to an
 * account show at once. Flags leave here as 1 or 0.
 */
import type { FeaturedProductRow, ProductDataItem } from '../../src/services/home';
import type { IlclItem, ListingItem, MicroCatRecord, SellerBadges } from '../../src/services/product';
import type { SellerDetailRecord } from '../../src/services/seller';
import type { Account } from '../data/accounts';
import { ancestry } from '../data/categories';
import { isPaid, minimumOf, type Product } from '../data/products';
import { type Seller, sellers } from '../data/sellers';
import { ownHost } from '../data/urls';
import { companyLogo } from '../pictures/monogram';
import type { World } from './world';

/**
 * Accepts the id as text or number; a missing one becomes NaN and matches nothing. Products that
 * buyers can't see are found too.
 */
export const findProduct = ({ products }: World, id: unknown) => products.find(product => product.id === Number(id));

/** The products that buyers can see. */
export const onSale = ({ products }: World) =>
  products.filter(({ status, inactive }) => status === 'Approved' && !inactive);

/** The products on sale in a category and its descendants. */
export const productsIn = (world: World, category: number) =>
  onSale(world).filter(product => ancestry(product.category).some(({ cat_id }) => cat_id === category));

/**
 * Unlike onSale, this keeps pending, deleted and inactive products.
 */
export const productsOf = ({ products }: World, profile: unknown) =>
  products.filter(({ seller }) => seller === Number(profile));

/**
 * The masked-call pin is not among these fields, so a listed seller keeps it. Until a company name
 * is entered, the person's name stands in.
 */
const ofAccount = (account: Account): Partial<Seller> => ({
  profile_id: account.profile_id,
  userid: account.userid,
  company: account.co_name || account.name,
  owner: account.name,
  city: account.city,
  state: account.state,
  pincode: account.pincode,
  address: account.address,
  mobile: account.default_mobile,
  logo: account.co_logo,
  gst: account.gst_no,
});

/**
 * Stands in for sellers that have only an account. No flags means no badges and no paid plan, and
 * estd 0 leaves the text about the company empty.
 */
const newcomer = { since: new Date().getFullYear(), estd: 0, staff: 0, feedback: 0, sells: [], flags: '' };

/** The seed's seller record, overlaid with the account's current details. */
export function findSeller({ accounts }: World, profile: unknown): Seller | undefined {
  const listed = sellers.find(({ profile_id }) => profile_id === Number(profile));
  const account = accounts.find(({ profile_id }) => profile_id === Number(profile));
  // Sellers without an account stay as seeded, and an id that is unknown in both places gives
  // undefined.
  if (!account) return listed;
  const known = listed ?? newcomer;
  // The filter drops the unset types, as a 0 among them would otherwise end up in the flags.
  const types = [account.ifmanu && 'm', account.ifsupplier && 't', account.ifexporter && 'e'].filter(Boolean);
  // The account decides on these three letters and the seed on the rest: "vpmeh" with only
  // ifsupplier set becomes "vpht".
  const flags = [known.flags.replace(/[mte]/g, ''), ...types].join('');
  // Later spreads win, so even an empty account field replaces the seeded value. The flags come
  // last because they combine both sources.
  return { ...known, ...ofAccount(account), flags } as Seller;
}

/** `data/sellers.ts` explains the letters. */
export const hasFlag = ({ flags }: Seller, flag: string) => (flags.includes(flag) ? 1 : 0);

/**
 * The "z" flag is left out because its field name differs: super_pravella_seller_b in product
 * data, super_pravella_seller elsewhere.
 */
const badges = (seller: Seller) =>
  ({
    has_veriseal: hasFlag(seller, 'v'),
    premium_seller: hasFlag(seller, 'p'),
    super_seller: hasFlag(seller, 's'),
    super_premium_seller: hasFlag(seller, 'x'),
  }) satisfies SellerBadges;

/**
 * One letter, "t", stands for both trader and supplier, in line with findSeller, which adds it for
 * ifsupplier.
 */
const businessTypes = (seller: Seller) => ({
  ifmanu: hasFlag(seller, 'm'),
  iftrader: hasFlag(seller, 't'),
  ifexporter: hasFlag(seller, 'e'),
  ifdistributor: hasFlag(seller, 'd'),
  ifsupplier: hasFlag(seller, 't'),
  ifservice: 0,
});

const typeNames = { m: 'Manufacturer', t: 'Trader', e: 'Exporter', d: 'Distributor' };
/**
 * The order of typeNames decides, not that of the flags: "em" and "me" both give "Manufacturer,
 * Exporter".
 */
const businessType = (seller: Seller) =>
  Object.entries(typeNames)
    .filter(([flag]) => hasFlag(seller, flag))
    .map(([, name]) => name)
    .join(', ');

/**
 * Without a pin both mask fields are absent rather than empty. The leader and micro-category rows
 * don't use this and carry the plain number.
 */
const dial = ({ mobile, pin }: Seller) => ({
  default_mobile: mobile,
  ...(pin && { mask_number: '+912071170000', pin }),
});

/**
 * Here member_since is a calendar year; listedSeller replaces it with a count.
 */
const listed = (seller: Seller) => ({
  ...dial(seller),
  ...badges(seller),
  profile_id: seller.profile_id,
  co_name: seller.company,
  city: seller.city,
  member_since: seller.since,
});

const website = ({ company }: Seller) => `https://${company.toLowerCase().replace(/[^a-z]/g, '')}.example`;
export const pageOf = ({ id }: Product) => `${ownHost}product/${id}`;

/** Looked up on each request, because sellers can change. */
const sellerOf = (world: World, { seller }: Product) => findSeller(world, seller)!;

/**
 * The source is part of the unique id, as in "CATALOG_70001", which keeps products apart from the
 * "SUPPLIER_" items below.
 */
export function productItem(world: World, product: Product): ProductDataItem {
  const seller = sellerOf(world, product);
  return {
    product_uniq_id: `${product.source}_${product.id}`,
    product_data: {
      ...listed(seller),
      ...businessTypes(seller),
      product_id: product.id,
      product_name: product.name,
      long_tail_prod_name: product.name,
      product_image: product.image,
      source: product.source,
      price: product.price,
      moq: product.moq,
      prod_url: pageOf(product),
      is_product_record: 1,
      ua_buyer_feedback: seller.feedback,
      super_pravella_seller_b: hasFlag(seller, 'z'),
    },
  };
}

export const featuredRow = ({ id, seller, source, image, name, price }: Product): FeaturedProductRow => ({
  product_id: id,
  profile_id: seller,
  source,
  product_image: image,
  product_name: name,
  price,
});

/**
 * Puts a company into a list of products: product_id 0 and is_product_record 0 mark it as no
 * product, and its name takes the place of the product's.
 */
export function supplierItem(seller: Seller): ProductDataItem {
  return {
    product_uniq_id: `SUPPLIER_${seller.profile_id}`,
    product_data: {
      ...listed(seller),
      ...businessTypes(seller),
      product_id: 0,
      product_name: seller.company,
      is_product_record: 0,
      super_pravella_seller_b: hasFlag(seller, 'z'),
    },
  };
}

/**
 * The shared fields are spread first so that member_since can be replaced: a seller since 2009 has
 * 15 in 2024. If a seller had both the "h" and the "f" flag, domestic only would win.
 */
function listedSeller(seller: Seller): Partial<ListingItem> {
  return {
    ...listed(seller),
    ...businessTypes(seller),
    // The search sends a number of years rather than a year.
    member_since: new Date().getFullYear() - seller.since,
    ua_buyer_feedback: seller.feedback,
    super_pravella_seller: hasFlag(seller, 'z'),
    business_type: businessType(seller),
    made_in_india: hasFlag(seller, 'm'),
    number_mask: seller.pin ? 1 : 0,
    veriseal_url: hasFlag(seller, 'v') ? `${ownHost}resources/img/homeImages/sellerTusted.png` : '',
    inq_orig_pref: hasFlag(seller, 'h') ? 1 : hasFlag(seller, 'f') ? 2 : 0,
    catalog_mobile_url: hasFlag(seller, 'x') || hasFlag(seller, 'z') ? website(seller) : '',
    catalog_private_domain: isPaid(seller) ? website(seller) : '',
  };
}

/**
 * One id in seven has an empty price, 70004 for example, but its price range is still sent.
 */
export const listingItem = (world: World, product: Product): ListingItem => ({
  ...listedSeller(sellerOf(world, product)),
  product_id: product.id,
  product_name: product.name,
  product_image: product.image,
  // Some sellers only name a range.
  price: product.id % 7 === 4 ? '' : product.price,
  price_range: product.priceRange,
  moq: product.moq,
  source: product.source,
  is_product_record: 1,
});

export const listedSupplier = (seller: Seller): ListingItem => ({
  ...listedSeller(seller),
  product_id: 0,
  product_name: seller.company,
  is_product_record: 0,
});

/** A product's custom fields, as leader and micro-category rows carry them. */
function customFields(product: Product) {
  // "2.5 Ton" is split into "2.5" and "Ton"; without a minimum order both values are empty
  // strings.
  const { quantity, unit } = minimumOf(product);
  return {
    price_range: { value: product.priceRange },
    minimum_quantity: { value: quantity },
    unit_measure: { value: unit },
  };
}

/**
 * Copies both levels of the item, so the object from productItem isn't changed.
 */
export function showcaseRow(world: World, product: Product): ProductDataItem {
  const item = productItem(world, product);
  return { ...item, product_data: { ...item.product_data, custom_field_dict: customFields(product) } };
}

/**
 * The source appears both in the row and in prod_data, and member_since_year is text, unlike the
 * number in other lists.
 */
export function leaderItem(world: World, product: Product): IlclItem {
  const seller = sellerOf(world, product);
  return {
    ...badges(seller),
    id: product.id,
    prod_data: {
      product_id: product.id,
      prod_desc: product.name,
      full_img_path: product.image,
      prod_url: pageOf(product),
      source: product.source,
    },
    source: product.source,
    co_name: seller.company,
    city: seller.city,
    custom_field_dict: customFields(product),
    default_mobile: seller.mobile,
    buyer_feedback: seller.feedback,
    member_since_year: String(seller.since),
    veriseal: hasFlag(seller, 'v'),
    super_pravella_seller: hasFlag(seller, 'z'),
  };
}

/**
 * Carries much the same facts as leaderItem, but flat and under other names, so a change to one
 * usually concerns both.
 */
export function microRecord(world: World, product: Product): MicroCatRecord {
  const seller = sellerOf(world, product);
  return {
    ...badges(seller),
    product_id: product.id,
    is_product_record: 1,
    profile_id: seller.profile_id,
    full_img_path: product.image,
    long_tail_prod_name: product.name,
    co_name: seller.company,
    es_city: seller.city,
    custom_field_dict: customFields(product),
    source: product.source,
    contact_number: seller.mobile,
    buyer_feedback: seller.feedback,
    member_since_year: String(seller.since),
    prod_url: pageOf(product),
    super_pravella_seller: hasFlag(seller, 'z'),
  };
}

/** Sellers with a paid plan have formatted their text; new sellers have none. */
function aboutUs(seller: Seller) {
  const { company, city, estd } = seller;
  if (!estd) return '';
  // With an empty city the "from" part disappears and the sentence still reads well.
  const history = `${city && `from ${city} `}has served buyers all over India since ${estd}.`;
  // Plain text ends here; what follows is HTML, so whoever displays the result has to cope with
  // both forms.
  if (!isPaid(seller)) return `${company} ${history} We keep standard items in stock and send samples on request.`;
  return [
    `<p><b>${company.replace('&', '&amp;')}</b> ${history}</p>`,
    '<ul><li>Standard items in stock</li><li>Samples on request</li><li>A reply within a day</li></ul>',
    `<p>Read more on <a href="${website(seller)}">our website</a>.</p>`,
  ].join('');
}

/**
 * The full profile of one seller. A generated logo fills in where none was uploaded, and the "w"
 * flag moves the working week to Saturday to Thursday, which leaves Friday free.
 */
export const sellerDetail = (seller: Seller): SellerDetailRecord => ({
  ...dial(seller),
  ...badges(seller),
  ...businessTypes(seller),
  profile_id: seller.profile_id,
  userid: seller.userid,
  co_name: seller.company,
  co_logo: seller.logo || companyLogo(seller.company),
  owner_name: seller.owner,
  member_since: String(seller.since),
  address: seller.address,
  city: seller.city,
  state: seller.state,
  pincode: seller.pincode,
  gst_no: seller.gst,
  staff: seller.staff,
  estd: seller.estd,
  about_us: aboutUs(seller),
  working_days: hasFlag(seller, 'w')
    ? { start_day: 'Saturday', end_day: 'Thursday' }
    : { start_day: 'Monday', end_day: 'Saturday' },
  ifIndustrialLeader: hasFlag(seller, 'z'),
  super_pravella_seller: hasFlag(seller, 'z'),
});
