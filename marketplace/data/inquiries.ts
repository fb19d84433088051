/*
 * Builds the chats that the marketplace starts with, from hand-written rows and the seeded
 * accounts, products and leads. Rows name products and people indirectly, by product name or list
 * position, and seedConversations resolves these to user ids. It assembles three groups: inquiries
 * about products, sellers' replies to the demo users' own requirements, and the paid seller's
 * offers on other buyers' leads. Extra calls, files and automatic replies are then slipped into
 * two of the inquiries. All ids come from one counter, so the order in which the groups are built
 * decides the numbering.
 */
import type { Account } from './accounts';
import { seededFile, type SentFile } from './attachments';
import { type Lead, leadCategoriesOf } from './leads';
import type { Product } from './products';
import { hoursAgo, now } from './time';

export interface Message {
  id: number;
  /**
   * The user id of the sender, equal to the chat's `buyer` or `seller`.
   */
  from: number;
  kind: 'MESSAGE' | 'AUTO REPLY' | 'ATTACHMENT' | 'CALL';
  /**
   * Empty for the seeded calls and attachments. Some seeded texts contain HTML, such as line
   * breaks, lists and links.
   */
  text: string;
  file?: SentFile;
  /**
   * In seconds, like `started` and a lead's `posted`: the code below adds 60 for a minute and
   * divides by 3600 for hours.
   */
  sent: number;
  read: boolean;
}

/** A buyer and seller's chat about an inquiry or a lead. */
export interface Conversation {
  /** For a lead, this is what the services call `connected_seller_id` and `contacted_sender_id`. */
  rfi_id: number;
  /** Set if the chat is about a lead. */
  lead_id?: number;
  buyer: number;
  /**
   * A user id, like `buyer`. Products refer to their seller by profile id instead, so the two
   * can't be compared directly.
   */
  seller: number;
  /**
   * For an offer on a lead there is no product to point to, so its id is 0 and its name comes from
   * the lead.
   */
  product: Pick<Product, 'id' | 'name' | 'source'>;
  quantity: string;
  /**
   * Text as the buyer wrote it, with Indian digit grouping, as in "3,20,000". Chats about leads
   * have none.
   */
  price?: string;
  /** The inquiry's source: "WEB_INQ", "GD_INQ" or "PHONE_INQ". */
  origin: string;
  /** Set by the seller. */
  label: string;
  /** The seller's reason for marking it irrelevant. */
  irrelevant?: string;
  started: number;
  /** Newest first. */
  messages: Message[];
}

/**
 * `hours` is the age of the first message, and fractions are allowed: 0.4 is 24 minutes ago.
 */
type Row = [buyer: number, product: string, quantity: string, price: string, hours: number, ...messages: string[]];

// `buyer` is an index into the buyers; messages alternate, starting with the buyer.

/** Received by the two demo sellers, who own these products. */
const received: Row[] = [
  [
    3,
    'MS Square Pipe',
    '400 Piece',
    '3,20,000',
    0.4,
    'We need 40 x 40 mm in 2 mm wall. Can you deliver to Baner this week?',
  ],
  [0, 'GI Round Pipe', '6 Ton', '4,50,000', 1.5, 'Please quote for B class pipes, 50 mm, with test certificate.'],
  [
    8,
    'Scaffolding Pipe',
    '1,200 Piece',
    '9,60,000',
    3,
    'Is the price for 6 m lengths? We would take two trucks.',
    'Yes, 6 m lengths. For two trucks I can take off 3 percent.',
    'Good. Please send the quotation.',
  ],
  [4, 'Stainless Steel Tube', '800 Kilogram', '2,24,000', 5, 'Do you have grade 316 in stock?'],
  [
    6,
    'ERW Black Pipe',
    '5 Ton',
    '3,10,000',
    8,
    'We fabricate pipe racks and need regular supply. What is the monthly price?',
    'We fix prices for a month at a time. Shall I call you today?',
  ],
  [5, 'Stainless Steel Tube', '3 Ton', '11,200', 11, 'Please confirm price CIF Jebel Ali.'],
  [
    7,
    'MS Square Pipe',
    '150 Piece',
    '1,35,000',
    20,
    'What is the smallest order you accept?',
    '100 pieces of one size.',
  ],
  [1, 'Stainless Steel Tube', '300 Kilogram', '96,000', 26, 'Needed for kitchen racks, mirror finish please.'],
  [
    2,
    'GI Round Pipe',
    '900 Piece',
    '6,30,000',
    30,
    'For polyhouse frames. Can you bend them to a 4 m radius?',
    'We can, with a die charge for the first order.',
    'Fine with us.',
  ],
  [9, 'GI Round Pipe', '20 Ton', '19,500', 41, 'We import to Mombasa every quarter. Please send your price list.'],
  [10, 'Stainless Steel Tube', '500 Kilogram', '1,60,000', 49, 'Food grade tubes with polished inner side, please.'],
  [
    11,
    'MS Square Pipe',
    '80 Piece',
    '72,000',
    55,
    'For the railings of our hotel terrace.',
    'Please share the drawing and I will work out the lengths.',
  ],
  [3, 'Scaffolding Pipe', '200 Piece', '1,58,000', 70, 'Do you rent out scaffolding as well?', 'No, we only sell.'],
  [8, 'ERW Black Pipe', '9 Ton', '5,45,000', 78, 'Fire-fighting line, needs IS 1239 marking.'],
  [
    0,
    'MS Square Pipe',
    '600 Piece',
    '4,90,000',
    96,
    'Same as last time, to our Butibori site.',
    'Dispatched on Friday, the lorry receipt follows.',
    'Received, thank you.',
  ],
  [6, 'Stainless Steel Tube', '150 Kilogram', '52,000', 120, 'We need it cut to 350 mm.'],
  [7, 'GI Round Pipe', '250 Piece', '1,75,000', 150, 'Please quote with transport to Jaipur.'],
  [
    4,
    'ERW Black Pipe',
    '14 Ton',
    '8,60,000',
    190,
    'Can you hold the price until the end of the month?',
    'Until the 25th, yes.',
  ],
  [2, 'MS Square Pipe', '350 Piece', '2,70,000', 240, 'For trailer frames. 60 x 40 mm, 3 mm.'],
  [1, 'GI Round Pipe', '120 Piece', '88,000', 300, 'Do you have 25 mm as well?'],
  [11, 'Stainless Steel Tube', '220 Kilogram', '71,000', 380, 'Towel rails for 60 rooms.', 'I will send two samples.'],
  [10, 'ERW Black Pipe', '2 Ton', '1,24,000', 460, 'Steam line, please mention the schedule.'],
  [5, 'Scaffolding Pipe', '2,000 Piece', '21,400', 520, 'Galvanised, for a project in Sharjah.'],

  [
    11,
    'Cotton Bed Sheet',
    '240 Set',
    '1,92,000',
    0.8,
    'White, 300 thread count, with our logo on the hem. Is that possible?',
  ],
  [
    1,
    'Bath Towel',
    '600 Piece',
    '1,08,000',
    6,
    'Do they stay soft after laundry at 90 degrees?',
    'They do. Hotels in Goa have used them for two years.',
  ],
  [5, 'Cotton Bed Sheet', '1,000 Set', '9,800', 29, 'Please send your export price list.'],
  [3, 'Blackout Curtain', '90 Piece', '81,000', 53, 'We need 2.7 m drop in grey.'],
  [7, 'Bath Towel', '200 Piece', '38,000', 130, 'What is the price for 450 gsm?'],
];

/** Sent by the paid seller and the demo buyer. */
const sent: Row[] = [
  [1, 'Stainless Steel Tube', '60 Kilogram', '21,000', 4, 'Do you deliver to Bengaluru?', 'Yes, within four days.'],
  [
    0,
    'Hex Bolt, M12',
    '3000 Piece',
    '28,500',
    7,
    'Zinc plated, grade 8.8. What is your best price?',
    'Rs 9.20 each, ex works Ludhiana.',
  ],
  [1, 'Cotton Bed Sheet', '100 Set', '78,000', 32, 'Can I see two samples first?', 'They leave today.'],
  [
    0,
    'LED Panel Light, 9 W',
    '60 Piece',
    '19,000',
    52,
    'For our new office. Warm white, please.',
    'We have them in 3000 K.',
  ],
];

/** Sellers' replies to the requirements of those two: the requirement, and a product that identifies the seller. */
const replies: [lead: string, product: string, hours: number, text: string][] = [
  ['Bath Towels', 'Bath Towel', 3, 'We weave these ourselves. Shall I send a sample of each weight?'],
  ['LED Panel Lights', 'LED Panel Light, 9 W', 9, 'Two years of warranty, and delivery within a week.'],
  ['Ball Bearings', 'Deep Groove Ball Bearing', 12, 'All sizes are in stock. Which series do you need?'],
  ['Vitrified Floor Tiles', 'Glossy Vitrified Floor Tile', 30, 'We can load a truck from Morbi on Monday.'],
];

/**
 * Leads that the paid seller has replied to: the position among the leads for this seller's products, and the
 * messages, the seller's first.
 */
const offers: [position: number, ...messages: string[]][] = [
  [1, 'We can supply this from stock. Where do you need it delivered?', 'To our main warehouse. What is your rate?'],
  [6, 'Good morning. May I send you our price list?'],
  [11, 'We make this to order within ten days.', 'Please send a sample first.', 'It leaves tomorrow by courier.'],
];

/**
 * The first part names a side of the chat and is used as a key of the conversation to get that
 * side's user id. The text may be left out and then becomes empty.
 */
type Extra = [from: 'buyer' | 'seller', message: Pick<Message, 'kind' | 'file'> & { text?: string }];

/** Messages of the other kinds, which follow the first message of the newest inquiry about a product. */
const extras: Record<string, Extra[]> = {
  'Scaffolding Pipe': [
    ['seller', { kind: 'AUTO REPLY', text: 'Thank you for your inquiry.<br>We will reply within a working day.' }],
    ['buyer', { kind: 'CALL' }],
    ['buyer', { kind: 'ATTACHMENT', file: seededFile('drawing') }],
    ['buyer', { kind: 'ATTACHMENT', file: seededFile('voiceNote') }],
    ['seller', { kind: 'CALL' }],
    ['seller', { kind: 'MESSAGE', text: 'All sizes are listed at https://deshpandetubes.example/scaffolding' }],
    ['seller', { kind: 'ATTACHMENT', file: seededFile('pipeQuotation') }],
  ],
  'Hex Bolt, M12': [
    ['seller', { kind: 'AUTO REPLY', text: 'Thank you for your inquiry.' }],
    ['seller', { kind: 'CALL' }],
    [
      'seller',
      {
        kind: 'MESSAGE',
        text: '<b>In stock</b>, <i>zinc plated</i>:<ul><li>M12 x 40</li><li>M12 x 60</li></ul>See our <a href="https://bolts.example/m12">size chart</a>.',
      },
    ],
    ['seller', { kind: 'ATTACHMENT', file: seededFile('boltQuotation') }],
  ],
};

/**
 * Assigned in rotation by row number, so the third row of a list becomes a "PHONE_INQ". The
 * divisors 4 and 6 used below are the lengths of this list and the next, and have to change with
 * them.
 */
const origins = ['WEB_INQ', 'WEB_INQ', 'PHONE_INQ', 'GD_INQ'];
const labels = ['Quotation Shared', 'Follow up', 'Negotiation', 'Contacted', 'Important', 'Deal Done'];

/**
 * The three lists have to belong together: products lead to accounts by profile id, and leads to
 * accounts by user id.
 */
interface Market {
  accounts: Account[];
  products: Product[];
  leads: Lead[];
}

/** Newest first. The product determines the seller. */
export function seedConversations({ accounts, products, leads }: Market, demoUsers: number[], buyers: number[]) {
  // Shared by chats and messages. The replies are built first and use 40001 to 40008, so the first
  // inquiry is 40009 and its message 40010.
  let id = 40000;
  // Finds a product by its exact name, then its seller's account by profile id, and returns that
  // account's user id. A name without a match throws here, so renaming a seeded product means
  // changing the rows above too.
  const about = (name: string) => {
    const product = products.find(one => one.name === name)!;
    return { product, seller: accounts.find(({ profile_id }) => profile_id === product.seller)!.userid };
  };
  // Takes texts oldest first and returns messages newest first. The parties take turns, and each
  // turn comes a tenth of the chat's age after the one before: three texts from 3 hours ago are
  // placed at 3, 2.7 and 2.4 hours. Ten turns later the time would reach the present. Unless all
  // are read, just the last text is left unread.
  const write = (texts: string[], parties: number[], hours: number, allRead: boolean): Message[] =>
    texts
      .map((text, turn) => ({
        id: ++id,
        from: parties[turn % 2],
        kind: 'MESSAGE' as const,
        text,
        sent: hoursAgo(hours - (turn * hours) / 10),
        read: allRead || turn + 1 < texts.length,
      }))
      .reverse();

  // `people` is the list that a row's first number points into, so the received rows need at least
  // twelve buyers. Only a chat that got an answer carries a label, and everything in a chat older
  // than ten hours counts as read.
  const inquiries = (rows: Row[], people: number[]) =>
    rows.map(([from, name, quantity, price, hours, ...texts], index): Conversation => {
      const { product, seller } = about(name);
      return {
        rfi_id: ++id,
        buyer: people[from],
        seller,
        product,
        quantity,
        price,
        origin: origins[index % 4],
        label: texts.length > 1 ? labels[index % 6] : '',
        started: hoursAgo(hours),
        messages: write(texts, [people[from], seller], hours, hours > 10),
      };
    });

  const replied = replies.map(([lead, name, hours, text]): Conversation => {
    // Other buyers may have posted the same product, so the lead must also belong to a demo user.
    // If none does, this throws. The seller comes first in the parties below because the seller
    // wrote the only text, which stays unread.
    const { lead_id, buyer, quantity } = leads.find(one => one.product_name === lead && demoUsers.includes(one.buyer))!;
    const { product, seller } = about(name);
    const messages = write([text], [seller, buyer], hours, false);
    return {
      rfi_id: ++id,
      lead_id,
      buyer,
      seller,
      product,
      quantity,
      origin: 'LEAD',
      label: '',
      started: hoursAgo(hours),
      messages,
    };
  });

  // Within each list, rows about the same product run from newest to oldest, so the search below
  // finds the newest chat first.
  const productInquiries = [...inquiries(received, buyers), ...inquiries(sent, demoUsers)];
  for (const [name, rows] of Object.entries(extras)) {
    const chat = productInquiries.find(({ product }) => product.name === name)!;
    // The empty text comes before the spread so that a message's own text replaces it. The extras
    // follow the first message at one-minute intervals: the seven for Scaffolding Pipe take 7
    // minutes, well before the next text, which comes 18 minutes after the start.
    const added = rows.map(([from, message], index) => ({
      text: '',
      ...message,
      id: ++id,
      from: chat[from],
      sent: chat.started + 60 * (index + 1),
      read: true,
    }));
    // The oldest message is last, so inserting before it places the extras right after it in time,
    // and reversing them keeps newest first. Their ids are higher than those of the later texts,
    // so within such a chat only the position and `sent` tell the order.
    chat.messages.splice(-1, 0, ...added.reverse());
  }

  // The paid seller has to be the first demo user; the sent rows count on the same order.
  const [paidSeller] = demoUsers;
  const trade = leadCategoriesOf(products, accounts.find(({ userid }) => userid === paidSeller)!.profile_id);
  // Leaves out the demo users' own requirements and keeps the order of `leads`, which the
  // positions in the offers count along. The highest position is 11, so at least twelve leads must
  // remain.
  const openLeads = leads.filter(
    ({ buyer, category_id }) => !demoUsers.includes(buyer) && trade.some(({ id }) => id === category_id),
  );
  const offered = offers.map(([position, ...texts]): Conversation => {
    const { lead_id, buyer, quantity, product_name, posted } = openLeads[position];
    // Half the lead's age, so that the offer comes after the post: a lead from 40 hours ago gets
    // its first message 20 hours ago and an answer 18 hours ago.
    const hours = (now() - posted) / 3600 / 2;
    return {
      rfi_id: ++id,
      lead_id,
      buyer,
      seller: paidSeller,
      product: { id: 0, name: product_name, source: 'CATALOG' },
      quantity,
      origin: 'LEAD',
      label: '',
      started: hoursAgo(hours),
      messages: write(texts, [paidSeller, buyer], hours, true),
    };
  });

  // Sorts by the latest message, not by the start. The Scaffolding Pipe chat began 3 hours ago but
  // had a message 2.4 hours ago, so it precedes the reply about bath towels, also begun 3 hours
  // ago.
  return [...productInquiries, ...replied, ...offered].sort((a, b) => b.messages[0].sent - a.messages[0].sent);
}
