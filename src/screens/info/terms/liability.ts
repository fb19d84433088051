/*
 * Builds four sections of the user agreement as lists of blocks: limits of liability, indemnity,
 * legal notices, and content or sites run by others. The strings pass through body or indented,
 * and the order of calls and arguments fixes the order of the clauses. All of this runs once, when
 * the module loads; userAgreement then puts the finished lists under their titles. Letters,
 * numbers and joining words such as "or" are typed into the strings, so inserting or moving a
 * clause means correcting them by hand.
 */
import { body, indented } from './blocks';

/**
 * Must be declared above Noticed, because the template string there is evaluated while the module
 * loads, and reading a const before its declaration throws a ReferenceError. The value lands in
 * the middle of a sentence and is followed directly by a comma, so it should stay on one line and
 * carry no closing full stop. It is not exported, so a change here alters the wording of the
 * notices section and nothing else directly.
 */
const noticeAddress = 'Orvanta, Legal Department, 1 Sample Road, Sample Nagar, New Delhi 110000, India';

/**
 * The pieces must stay in this order, since paragraphs a and c end in a colon and are completed by
 * the numbered items after them. Numbering restarts at 1 in the second list, so an item is
 * identified only together with its letter. Paragraph b sets the cap: someone who paid 5,000
 * rupees within the twelve months for the Service concerned can claim at most 5,000, and someone
 * who paid nothing at most 1,000. Paragraph d overrides the earlier ones for fraud, wilful
 * misconduct and negligent death or injury, so a new exclusion has to remain subject to it.
 */
export const LimitationLiability = [
  ...body(
    'a. As far as Applicable Law allows, the Company, its Affiliates, and their directors and employees are not liable, whether in contract, in tort or on any other ground, and even if they were told that such a loss was possible, for:',
  ),
  ...indented(
    '1. any loss of profit, revenue, orders, customers, goodwill, data or expected savings, or the cost of obtaining substitute Goods or services; or',
    '2. any indirect, incidental, special, punitive or consequential loss that arises from using the Platform or from being unable to use it.',
  ),
  ...body(
    'b. Where the Company is liable despite this section, its total liability for all claims that arise in any period of twelve months is limited to the Fees that you paid in that period for the Service to which the claims relate. If you paid no Fees, it is limited to one thousand rupees. You accept that the Fees, and the free Services, are offered on the strength of this limit.',
    'c. Without narrowing the paragraphs above, the Company is not liable for a loss that is caused by:',
  ),
  ...indented(
    '1. the acts or omissions of another User, including fraud, a failure to pay and a failure to deliver;',
    '2. a defect in Goods, or an injury or damage that results from their transport, storage or use;',
    '3. your reliance on User Content, on a rating or a badge, or on a Buy Trade Lead that does not result in an order;',
    '4. access to your Account by someone who obtained your password, your one-time password or your device through no fault of ours;',
    '5. a failure of a network, a bank, a payment provider, an application store or another service that is run by a Third Party;',
    '6. maintenance, a change to the Services, or a measure that we have taken in good faith under this Agreement; or',
    '7. an event beyond our reasonable control, such as a natural disaster, an epidemic, a war, a strike, a power failure or an order of the government.',
  ),
  ...body(
    'd. Nothing in this Agreement excludes or limits liability for fraud, for wilful misconduct, for death or personal injury caused by negligence, or any other liability that cannot lawfully be excluded. You must take reasonable steps to keep your loss small, and must tell us about a claim promptly after you learn of the facts on which it rests, so that we can look into it while the records still exist.',
  ),
];

/**
 * Items 1 to 7 are the user's confirmations, and the three unnumbered paragraphs after them form
 * the indemnity itself. That order matters, because the first of the three refers to "the
 * confirmations above"; a new confirmation belongs before it, numbered 8. The exception for fraud
 * and wilful misconduct matches paragraph d of LimitationLiability, so the two should change
 * together. Payment runs from the written demand, not from the loss: a demand made on 1 June is
 * payable by 1 July. The duty also outlasts the Account for matters that arose while it existed.
 */
export const IndemnityClause = [
  ...body('Each time you use the Services, you acknowledge and confirm to the Company that:'),
  ...indented(
    '1. The information that you have given about yourself and your business is true, complete and current. You hold every registration, licence and permit that your trade requires, and you will keep them in force for as long as you offer or seek Goods on the Platform. If one of them is suspended, withdrawn or allowed to lapse, you will remove the listings that depend on it without waiting to be asked.',
    '2. You own your User Content or have the permission of its owner to use it, and its publication on the Platform infringes nobody’s rights. This is so even where our staff have typed, photographed or arranged the Content for you. You will check a Catalogue that we have built on your instructions as soon as it is shown to you, and will tell us about anything in it that is wrong.',
    '3. You are entitled to sell the Goods that you offer. They are genuine and safe, they match their description, and they meet the standards and the rules on packing and labelling that apply where they are sold. You alone answer to your customers for them, and you will handle complaints, returns, warranty claims and recalls at your own cost and within a reasonable time.',
    '4. The Inquiries and Requirements that you send reflect a real interest in buying. You understand that Sellers spend time and money on responding to them, that your contact details are passed to those Sellers for that purpose, and that several of them may call or write to you. When a Requirement has been met or dropped, you will close it or tell the Sellers who contact you.',
    '5. You decide for yourself whether, with whom and on what terms you enter into a Transaction. You have not relied on any statement of the Company about another User or about Goods, and you have had the opportunity to take independent advice. The risk that a Transaction turns out to be unprofitable, or that the other party does not perform it, is yours.',
    '6. You will work out, collect, report and pay all taxes, duties and charges that fall on your Transactions, and will issue the invoices and keep the records that Applicable Law requires. The Company does none of this for you. If it is ever obliged to pay or to withhold such an amount on your account, you will repay that amount on request.',
    '7. You are responsible for everyone whom you allow to use your Account, including your employees, your agents and any agency that manages your listings. You will make sure that they know and follow this Agreement, and you will take away their access when they stop working for you. Their acts and omissions on the Platform count as your own.',
    'You agree to indemnify the Company, its Affiliates, and their directors, employees and agents against every claim, demand, penalty, loss and expense, including reasonable legal costs, that arises because one of the confirmations above is untrue, because you have breached this Agreement or Applicable Law, or because your User Content, your Goods or your conduct in a Transaction has infringed the rights of a Third Party or caused it harm. The indemnity does not cover a loss to the extent that it was caused by the fraud or the wilful misconduct of the person who claims it.',
    'We will tell you promptly about any claim for which we intend to seek an indemnity, and will give you the information about it that we can reasonably share. We may defend the claim ourselves, with lawyers of our choice, or ask you to take over the defence. In either case you will cooperate fully, and will provide documents and witnesses when they are needed. You must not admit liability in our name, or agree to a settlement that places any obligation on us, without our written consent, which we will not withhold unreasonably.',
    'Amounts that are owed under this section are payable within thirty days of our written demand, which will set out how they have been calculated. We may set them off against any refund or credit that is due to you. The indemnity is in addition to the other remedies that the Company has under this Agreement and at law. It continues after your Account has been closed, for all matters that arose while the Account existed.',
  ),
];

/**
 * A single body call already gives the list that userAgreement expects, so no spread is needed.
 * The two delivery rules work differently. An e-mail sent on Monday at 10:00 counts as delivered
 * on Tuesday at 10:00, unless the sender learns that it failed. A posted notice counts from the
 * earlier of two events: signed for on the second Business Day, it counts from that day; never
 * signed for, it counts from the fifth. Notices to users rely on the contact details in the
 * Account, which is why the text makes the user responsible for keeping them current.
 */
export const Noticed = body(
  `Legal notices to the Company must be in writing and be sent by registered post or courier to ${noticeAddress}, with a copy by e-mail to legal@orvanta.example. Notices to you are sent to the e-mail address, the mobile number or the postal address in your Account, or are shown to you on the Platform; it is up to you to keep those details current. A notice sent by e-mail or by message counts as delivered twenty-four hours after it was sent, unless the sender is told that it could not be delivered. A notice sent by post or courier counts as delivered when it is signed for, or five Business Days after it was dispatched, whichever is earlier.`,
);

/**
 * Several paragraphs describe how the product behaves, so they must change when it does: paragraph
 * b says that some outside pages open under the application's own header, and paragraph f says
 * that paid listings are marked. The targets in paragraph e, three or fifteen Business Days, start
 * only when all material has arrived. If the request comes on Monday and the final photographs on
 * Thursday, the count begins on Thursday. Review time does not lengthen a Paid Service. Paragraph
 * d also holds the Seller's permission to use its name, logo and photographs in advertising, so
 * removing it would remove more than a disclaimer.
 */
export const ThirdPartyContent = body(
  'a. Much of the Content on the Platform comes from Third Parties, such as other Users, advertisers and providers of data. The Company distributes that Content and has no more editorial control over it than the organiser of a trade fair has over what is said at the stands. The opinions, offers and statements in it are those of their authors. We do not endorse them, and we are not responsible for their accuracy or their lawfulness. It is for you to judge how far any such Content can be relied on for your own purposes, and to seek professional advice where the matter calls for it.',
  'b. The Platform contains links to websites and applications that are run by others, including the websites of Sellers, messaging applications and the pages of payment providers. Some of them open inside our application, under our header. They are nevertheless outside our control, and their own terms and privacy policies apply as soon as you reach them. A link does not mean that we have examined or approved its target. We are not responsible for what you find there, for the information that you enter there, or for any harm that a download from such a place does to your device.',
  'c. Some services, such as business loans, trade credit, bookkeeping tools, domain names and transport, are offered together with partners and may carry our name beside theirs. Unless the offer clearly says otherwise, the partner provides the service, decides whether to accept you, and sets its price and its conditions. Your contract for it is with the partner alone. We may receive a fee for the introduction. When you apply for such a service, you allow us to pass on to the partner the details that it needs in order to handle your application, and complaints about the service should go to the partner first.',
  'd. To bring Buyers to the Platform, we may promote Catalogues, products and category pages on search engines, on social networks and in other advertising, and may use the name, the logo and the product photographs of a Seller for that purpose. Search engines decide for themselves what they list and in what order, and change their methods without notice. We therefore cannot promise that a page will appear in their results, reach a given position or stay there. Nor can we make them forget a page at once after it has been changed or removed on the Platform.',
  'e. You can change most of your own Content yourself. Where you ask us to make a change for you, for example in a Catalogue that we have built, send the request through the support form together with the final text and photographs. We normally complete small corrections within three Business Days, and larger changes, such as a new design or many new products, within fifteen. These periods are targets and begin when we have everything that we need from you. Changes may be reviewed before they go live, and the time that this takes does not extend the period of a Paid Service.',
  'f. Advertisers and sponsors are responsible for making sure that their material is accurate and complies with Applicable Law. Listings for which a Seller has paid may be shown ahead of others and are marked accordingly. Any dealing that you have with an advertiser, including taking part in its promotions, is between you and that advertiser. If you believe that Content of a Third Party infringes your rights, tell our grievance officer, and we will handle the report within the time that the law allows.',
);
