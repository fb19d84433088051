/*
 * Builds the sections of the user agreement that govern day-to-day use, from what may be published
 * and who may register to ratings, breaches and the paid seal. Sections of a single style are the
 * direct result of one body call, while mixed ones spread several calls into one array in reading
 * order. Two paragraphs take the support address from settings, which is read when the module
 * loads, so a later change to that value does not reach text already built. userAgreement imports
 * the finished lists and decides their titles and order.
 */
import { settings } from '@/constants/settings';
import { body, indented, styled } from './blocks';

/**
 * Paragraph a stops at "that:", and each numbered item finishes its sentence, so an item has to
 * begin with a verb in the third person, as in "anything on the Platform that: infringes a
 * patent". The "or" after item 16 marks the last but one. A new item placed at the end would be
 * number 18, with the "or" moved to item 17 and the full stop to item 18. Paragraphs b to d return
 * to body because they are complete rules rather than items. Paragraph c reserves the right to
 * check content without promising to do so, and automatic filters should be described no more
 * strongly.
 */
export const ProhibitedContent = [
  ...body(
    'a. You are responsible for all User Content under your Account. You must not host, display, upload, change, publish, send or share anything on the Platform that:',
  ),
  ...indented(
    '1. belongs to someone else, unless you have the right to use it in the way that you do;',
    '2. infringes a patent, a trade mark, a copyright, a design or a trade secret, or offers counterfeit Goods or unauthorised copies;',
    '3. is defamatory, obscene or sexually explicit, or intrudes on the privacy of another person, including their bodily privacy;',
    '4. harasses, threatens or insults a person, or stirs up hatred on the grounds of religion, caste, race, gender, disability or origin;',
    '5. harms children in any way, or offers Goods that were made with child labour or forced labour;',
    '6. promotes or assists money laundering, bribery, unlawful gambling, tax evasion or a pyramid scheme;',
    '7. offers weapons, explosives, narcotics, hazardous substances or other controlled Goods without every licence that Applicable Law demands;',
    '8. offers protected animals or plants, human organs, antiquities or anything else in which trade is forbidden;',
    '9. offers stolen Goods, or Goods whose serial numbers, expiry dates or safety marks have been removed or altered;',
    '10. misleads others about the origin, quality, quantity, price or availability of Goods, or about the size or standing of a business;',
    '11. impersonates another person or business, or claims a dealership, a certificate or a connection that does not exist;',
    '12. contains a virus or any other code that is meant to disturb, damage or gain access to a device or a network;',
    '13. is bulk advertising, a chain message, or an Inquiry or Requirement made without any intention to buy;',
    '14. reveals the Personal Data of others without their permission, or offers lists of such data for sale;',
    '15. threatens the unity, defence or security of a state, or public order, or incites anyone to commit an offence;',
    '16. breaches an export control, an import ban or a trade sanction that applies to either side of a Transaction; or',
    '17. is unlawful for any other reason in the place from which it is sent or in the place at which it is aimed.',
  ),
  ...body(
    'b. Before you submit Content that names or shows another person or business, you must hold every consent and licence that is needed for it to be published on the Platform and passed to other Users. This applies in particular to the contact details of your employees, to photographs taken by others and to the brands of the manufacturers whose Goods you sell. You must show us proof of such a consent when we ask for it.',
    'c. We do not review all User Content before it appears, and we are not obliged to. We may nevertheless check it, by hand or by automatic means, and may refuse, correct, move or remove anything that we reasonably believe breaks these rules. Where Applicable Law requires it, we keep a copy of what we have removed and hand it to the competent authority.',
    'd. If you find Content that breaks these rules, please report it through the support form and tell us where it appears and why you object to it. If you claim that it infringes your own rights, include evidence of those rights. We may pass your report to the User who submitted the Content, so that they can respond. You must not make a report that you know to be untrue.',
  ),
];

/**
 * Paragraph d is a template string because it inserts settings.careEmail; as an ordinary quoted
 * string it would show the placeholder instead of the address. It makes the user answerable for
 * activity under the Account until misuse is reported, which is why the contact address stands in
 * the same paragraph. Paragraph b calls sorting, ranking and matching a technical service, so
 * features that write or adopt a user's statements would no longer fit it. Paragraph e offers a
 * replacement or a share of the Fees when the operator withdraws a paid feature, whereas measure f
 * in Breach ends Paid Services without a refund.
 */
export const ArgumentsUserCompany = body(
  'a. This Agreement is a binding contract between you and the Company. You accept it when you create an Account, when you order a Paid Service, or when you simply go on using the Platform after you have had the chance to read it. If you do not agree with it, you must not use the Platform. If you accept it for a business, you confirm that you have the authority to do so, and that business is then bound in the same way as you are.',
  'b. The Company acts as a host and an intermediary. It provides the technical means by which Users publish their own information and reach each other. It does not start the messages that Users exchange, and it does not write or adopt what they say about themselves or their Goods. Sorting Content into categories, ranking it in search results and matching Requirements with Sellers are part of that technical service and do not make the Company the author of the Content.',
  'c. We grant you a personal, non-exclusive and revocable right to use the Platform for the purposes of your own business. You must not copy its listings or contact details in bulk, collect them with automated tools, resell access to them, or use them to build a competing directory. Nor may you probe or bypass its security measures, place an unreasonable load on it, or take its software apart, except as far as Applicable Law expressly allows.',
  `d. You must give true and complete details when you register, and keep them up to date. Keep your password and your one-time passwords to yourself: our staff will never ask for them. Whatever is done under your Account is treated as done by you until you tell us that it has been misused. If you suspect that someone else has gained access to it, write to our help desk at ${settings.careEmail} without delay.`,
  'e. We are always developing the Platform, and may add, change or withdraw features, set limits on their use, or interrupt them for maintenance. Where a change takes away a substantial part of a Paid Service for which you have already paid, we will offer you a comparable service for the remaining period or return the corresponding share of the Fees.',
);

/**
 * A new version applies from publication unless it names a later date. Published on 1 March with
 * no date, it applies from 1 March; published that day and naming 1 April, it applies from 1
 * April. Continued use counts as acceptance, so drawing attention to important changes is part of
 * the procedure and not a courtesy. Fees already paid stay as they were, whatever the new text
 * says.
 */
export const ModificationTermUse = body(
  'We may change this Agreement when the Services, our business or Applicable Law change. The new version takes effect when it is published on the Platform, unless it names a later date. We will draw your attention to important changes by a notification or an e-mail. If you go on using the Platform afterwards, you accept the new version; if you do not wish to, you may close your Account. A change never raises Fees that you have already paid.',
);

/**
 * Each letter covers a different subject: the Services in general, their availability, User
 * Content, the Users themselves, Goods, commercial results and advice. A new disclaimer therefore
 * belongs in the paragraph on its subject, or gets the next letter, h. Paragraph d says that a
 * badge shows only what its description says, so the description of the seal in Veriseal sets how
 * much that badge means. Paragraph g leaves room for warranties stated in the Agreement, which
 * means that a firm promise added to another section could count as one.
 */
export const WarrantiesDisclaimer = body(
  'a. The Platform and the Services are provided as they are and as they are available. As far as Applicable Law allows, the Company gives no warranty, express or implied, that they are of a particular quality, that they suit your purpose, or that using them will not infringe the rights of others.',
  'b. We do not warrant that the Platform will be available without interruption, that it will be free of errors or harmful code, or that every message, call and notification will arrive, or arrive in time. Delivery depends on networks, devices and providers that we do not control, and you should keep your own copies of whatever matters to you.',
  'c. We do not warrant that User Content is true, complete or current. Prices, specifications, photographs, stock levels and certificates are supplied by Sellers, and quantities and budgets by Buyers. Any of them may be wrong or out of date, and you should have them confirmed before you rely on them.',
  'd. We do not warrant the identity, the solvency, the honesty or the legal capacity of any User. A badge, a rating, a paid position or a long membership shows only what its description says. It is not a recommendation, and it is no promise that the User will perform a Transaction.',
  'e. We give no warranty for Goods. In particular, we do not warrant that they exist, that the Seller is entitled to sell them, that they are safe and lawful, or that they match a sample or a description. Any warranty for Goods is a matter between the Buyer and the Seller.',
  'f. We do not promise any commercial result. A Paid Service gives you the visibility or the access that its description names, but no particular number of Inquiries, orders or customers. Figures about growth or about the success of other Users are illustrations and are not a forecast for your business.',
  'g. Advice that our staff or our partners give you, whether spoken or in writing, creates no warranty beyond those stated in this Agreement. It is not legal, tax or financial advice, and you remain responsible for the decisions that you take after receiving it.',
);

/**
 * The conditions add up, so failing one is enough to be refused. The age limit is inclusive: a
 * person aged exactly eighteen may register if the other conditions are met. Earlier suspension or
 * closure for a breach also bars a new registration unless the Company agrees in writing, which
 * keeps the measures in Breach from being undone by signing up again. Documents may be requested
 * at any time, so the conditions apply throughout the membership and not only at registration.
 */
export const MembershipEligibility = body(
  'The Platform is meant for trade between businesses. You may register only if you are at least eighteen years old and are able to enter into a binding contract under Applicable Law. Minors, undischarged insolvents and persons whom a court has found unable to manage their affairs may not hold an Account. If you register for a company, a partnership or another organisation, it must lawfully exist, and you must be authorised to act for it. You may not register if we have suspended or closed an earlier Account of yours because of a breach, unless we have agreed to it in writing. An Account may not be sold, lent or transferred without our consent. We may ask at any time for documents that prove your age, your identity or your authority, and may refuse or end a membership when they are not provided or when we find that these conditions are not met.',
);

/**
 * Paragraph a lets electronic messages stand in for written ones, and the e-mail and message rules
 * in Noticed build on that. Paragraph c limits what a withdrawal does: it stops promotional
 * messages, while one-time passwords, receipts and security warnings continue as long as the
 * Account exists. Code that handles an opt-out has to keep the two kinds apart, or users could
 * lose the codes they need. The address comes from the same setting as in ArgumentsUserCompany, so
 * both sections change with one edit.
 */
export const ElectronicCommunications = body(
  'a. When you use the Platform, you deal with us by electronic means. You agree that we may send you contracts, invoices, notices and other information by e-mail, text message, messaging application or notification, and that these satisfy any legal requirement for such information to be given in writing.',
  'b. You agree that we, and the Users whom you have contacted or who respond to your Requirement, may call or message you about your Account, your Inquiries and the Services, even if your number is entered in a do-not-call register. Calls made through the Platform may use a masked number and may be recorded for quality and safety.',
  `c. You may withdraw your consent to promotional messages at any time by writing to ${settings.careEmail}. We will go on sending the messages that are needed to run your Account, such as one-time passwords, receipts and security warnings, for as long as the Account exists.`,
);

/**
 * Despite the constant's name, the text is about deals between Buyers and Sellers, and
 * userAgreement lists it as "Dealings Between Users"; the rules on messages and calls are in
 * ElectronicCommunications. The leadIn paragraph must come first, because it ends in "agree that:"
 * and introduces the lettered points. Those points depend on the Company staying outside the
 * Transaction. A feature that collected the price of Goods, held stock or shipped orders would
 * make paragraph b untrue. Paragraph e allows complaints to be passed on and weighed without
 * turning the Company into a mediator.
 */
export const PlatformCommunication = [
  ...styled(
    'leadIn',
    'The Platform is a venue where Buyers and Sellers find each other and talk. The Company is not a party to any Transaction and does not represent either side in it. You therefore understand and agree that:',
  ),
  ...body(
    'a. All commercial terms are offered and agreed by the Buyer and the Seller alone. They include the price, the quantity, the grade, the method and time of payment, packing, transport, insurance, taxes, the date of delivery, warranties and service after the sale. The Company does not set, suggest, approve or control any of these terms, and a price or a minimum order quantity shown in a Catalogue is not an offer made by the Company.',
    'b. The Company never owns, holds, inspects or ships the Goods, and does not collect their price. It is not responsible if a User fails to deliver, delivers late, delivers something other than what was agreed, refuses to accept a delivery or fails to pay. Claims of that kind must be brought against the other party to the Transaction, under the contract that you have made with that party and the law that governs it.',
    'c. Dealing with people whom you have met online carries risks, including the risk that they act under a false name or have no intention of keeping their word. You bear those risks. Before you pay or ship, make the checks that a careful business would make: confirm the registration and the address of the other party, ask for references and samples, put the terms in writing, and choose a method of payment that matches the trust you have in them.',
    'd. Each User is responsible for complying with the rules that apply to its own trade. These include licences and registrations, product standards and labelling, invoicing and taxes, customs duties, and controls on exports and foreign exchange. The fact that Goods can be listed or found on the Platform does not mean that they may lawfully be sold to you, or by you, in a particular place.',
    'e. The Company is not obliged to settle disputes between Users. If you report one, we may pass your complaint to the other party, ask both of you for information and take it into account when we decide whether that party may stay on the Platform. Doing so does not make us a party to the dispute, a mediator or a guarantor. As far as Applicable Law allows, you release the Company, its Affiliates and their staff from all claims that arise from your dealings with other Users.',
  ),
];

/**
 * The opening paragraph has no letter because it explains why the rules exist, and the rules
 * themselves start at a. Paragraph c must remain the last body string, since its "includes in
 * particular:" leads into the numbered list. Those words also make the list a set of examples, so
 * manipulation of another kind is still covered. Paragraph a holds the user's permission to
 * publish a rating with name, business and city and to use the score for ranking and for
 * distributing leads; showing or using ratings in further ways would need wording there first.
 */
export const TradeLeadRatings = [
  ...body(
    'The Platform lets Users rate their trading partners and give feedback on Inquiries, Requirements and Buy Trade Leads. Ratings help others to decide whom to deal with, and help us to send each Seller the leads that suit it. They are useful only as long as they are honest, and so the following rules apply to everyone who gives or receives one.',
    'a. A rating must reflect your own, real experience with the User concerned. Keep to the facts of the dealing, use civil language and leave out Personal Data. A rating is the opinion of the User who gave it and not a statement by the Company. You allow us to publish it together with your name, your business and your city, to combine it with other ratings into a score, and to use that score when we rank search results and distribute leads.',
    'b. We do not check ratings before they appear, and we do not remove one merely because the User concerned disagrees with it. If you believe that a rating about you is false or abusive, report it and give your reasons. We may then ask both sides for evidence, and may hide or delete the rating or leave it as it is. Ratings are given for use on the Platform, and you must not present them elsewhere in a way that is selective or misleading.',
    'c. You must not manipulate ratings or feedback. Where we find that you have, we may delete the ratings concerned, recalculate your score, withdraw your badges, limit your access to Buy Trade Leads or suspend your Account. Manipulation includes in particular:',
  ),
  ...indented(
    '1. rating yourself, or having your business rated by relatives, employees, paid agents or further Accounts that you control, or agreeing with other Users to exchange favourable ratings without any real dealing behind them;',
    '2. offering money, discounts or other benefits in return for a good rating or for the removal of a bad one, or threatening a bad rating in order to obtain something that was not agreed; and',
    '3. giving poor ratings to a competitor with whom you have not dealt, or marking real Inquiries and leads as irrelevant in order to obtain a credit or to harm the Buyer who sent them.',
  ),
];

/**
 * The measures follow from "one or more of these measures", so they can be combined: hiding a
 * listing under b does not prevent a suspension under e. They begin with a plain verb, and the
 * "and" after g marks the last but one, so a measure added after h needs both the "and" and the
 * full stop moved. The closing paragraph has no letter because it tells how a measure is chosen.
 * It makes reasons and a chance to respond the normal course, with immediate action kept for risk
 * to others or a legal requirement.
 */
export const Breach = [
  ...styled(
    'leadIn',
    'If you breach this Agreement, if we cannot verify the details that you have given us, or if we have reasonable grounds to believe that your conduct may cause loss or legal liability to other Users or to the Company, we may take one or more of these measures:',
  ),
  ...body(
    'a. send you a warning that describes the breach, and ask you to put it right and to confirm within a stated time that you have done so;',
    'b. edit, hide or remove the User Content concerned, including single products, messages and Requirements, or take your whole Catalogue offline;',
    'c. lower your position in search results and category listings, and withdraw any badge or seal that tells other Users that you can be trusted;',
    'd. limit the number of Inquiries, messages, calls or Buy Trade Leads that you can send or receive, or block particular features for your Account;',
    'e. suspend your Account, and any other Account that we reasonably believe you control, while we look into the matter or until the breach has ended;',
    'f. close your Account, end your Paid Services without a refund for the remaining period, and refuse to register you again under the same or another name;',
    'g. warn the Users with whom you have been in contact, where that is necessary to protect them from fraud or from unsafe Goods; and',
    'h. report the matter to the police or another competent authority, give that authority the information to which it is entitled, and bring legal proceedings to stop the breach or to recover our loss.',
    'We choose the measure with regard to how serious the breach is, whether it was deliberate and whether it has happened before. As a rule we tell you our reasons and give you the chance to respond first. We may act at once and without notice where others are at risk, or where Applicable Law or an authority requires it. If you think that a measure was mistaken, you may ask our grievance officer to review it.',
  ),
];

/**
 * The seal speaks for one day only. If the details were checked on 1 March and the Seller moves in
 * May, the seal still says no more than that the old address appeared correct on 1 March, and the
 * Seller has to report the move. Any label or tooltip beside the seal should claim no more than
 * this text does, because WarrantiesDisclaimer ties the meaning of a badge to its description.
 */
export const Veriseal = body(
  'Veriseal is a Paid Service in which the Company, or an agency acting for it, checks certain details of a Seller, such as its legal name, its address, its tax registration and its contact numbers, against documents and public records. The seal means only that those details appeared to be correct on the day of the check. It says nothing about the quality of the Goods, the finances of the Seller or the way in which it will perform a contract, and it is neither a guarantee nor insurance. Details can change, and documents can be forged, so you must still make your own checks. A Seller must tell us when a verified detail changes, and we may withdraw the seal at any time.',
);
