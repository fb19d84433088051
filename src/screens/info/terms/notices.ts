/*
 * Builds two standalone texts, a general disclaimer and a warning about fraud, neither of which is
 * among the sections of userAgreement. Each is a flat list made by spreading the results of
 * several styled calls, whose first argument names a style and whose remaining arguments are the
 * paragraphs. Both lists end with the same imported electronic record notice, so its wording is
 * kept in one place.
 */
import { electronicRecordNotice, styled } from './blocks';

/**
 * Written in plain words without the defined terms of the agreement, because it is meant to be
 * read on its own. It states that it adds to the user agreement and replaces no part of it, so its
 * statements on liability, paid positions and outside services should not drift from
 * LimitationLiability, WarrantiesDisclaimer and ThirdPartyContent. The last paragraph makes the
 * published version the one that applies, which means that an edit takes effect with publication.
 */
export const Disclaimer = [
  ...styled(
    'disclaimer',
    'Orvanta is a marketplace on which businesses present themselves and find each other. Please read this disclaimer before you rely on anything that you see here. It applies to our applications and websites and to the messages that we send, and it adds to the user agreement without replacing any part of it.',
    'Company profiles, product descriptions, photographs, prices and buy requirements are supplied by the users who publish them. We do not create this information, and we are not able to check all of it. It may be incomplete, out of date or wrong, and photographs may show a sample or a similar product. Always have the details confirmed in writing by the other party before you place or accept an order.',
    'Orvanta does not make, own, inspect, sell or deliver the products that are listed, and is not a party to the contracts that users make with each other. The appearance of a business on the marketplace, its position in a list and the badges beside its name are not a recommendation or a guarantee. Some positions and badges are paid for. You deal with other users at your own discretion and at your own risk.',
    'We work to keep the marketplace available, accurate and secure, but we provide it as it is and cannot promise that it will always be free of interruptions, errors or harmful code. As far as the law allows, we accept no liability for loss of profit, business or data, or for any other damage that results from using the marketplace, from being unable to use it or from relying on its content.',
    'The brand names, logos and product designs that appear in listings belong to their owners. Sellers are responsible for having the right to use them, and their appearance does not mean that the owner has approved the seller or is connected with Orvanta. If you believe that a listing infringes your rights, please send our grievance officer its address and evidence of your claim, and we will look into it promptly.',
    'Links and offers on the marketplace may lead to services that are run by other companies, including lenders, payment providers and messaging applications. We do not control those services and are not responsible for their content, their conditions or the way in which they treat your data. Read their terms before you use them. Nothing on the marketplace is legal, tax, financial or medical advice.',
    'The marketplace can be reached from many countries, and a product that is lawful in one of them may be restricted in another. It is for each user to find out and to follow the rules that apply to its own trade. We may change the marketplace, its content and this disclaimer at any time; the version that is published here is the one that applies.',
    electronicRecordNotice,
  ),
  ...styled('notice', electronicRecordNotice),
];

/**
 * The heading, the advice and the examples of fraud are separate styled calls because each group
 * has its own style name. Lettering starts again at "a." in the examples, so a new entry continues
 * the letters of its own group: the next piece of advice would be "e." and the next example "d.".
 * Point c promises that nobody from the operator asks for a password, a one-time password or a
 * card PIN. Paragraph d of ArgumentsUserCompany makes a similar promise about staff, so a support
 * process that asked for such a code would contradict both texts.
 */
export const WarningAgainstFraud = [
  ...styled('fraudHeading', 'STAY ALERT'),
  ...styled(
    'advice',
    'a. Know whom you are dealing with. Check the registration, the tax number and the address of a new trading partner in public records, and call back on a number that you have found yourself. For a large order, visit the premises or have them inspected, and ask for references.',
    'b. Pay with care. Begin with a sample or a small order, insist on a proper invoice, and pay only into a bank account that is held in the name of the business. Be wary of a price far below the market, and of anyone who presses you to pay today.',
    'c. Keep your codes secret. Orvanta will never ask for your password, a one-time password or a card PIN, and will never ask you to pay into a personal account. You never need to enter a PIN or scan a code in order to receive money.',
    'd. Act quickly if something seems wrong. Stop all further payments and shipments, tell your bank, and keep every message and receipt. Report the matter to the police, and to us through the support form, so that we can protect other users.',
  ),
  ...styled(
    'scam',
    'a. Advance fee fraud - A stranger promises a very large order, a tender or a loan, but first needs a payment for registration, a certificate or a lawyer. After you have paid, another fee follows, and the order never comes. A real buyer does not charge you for the chance to sell.',
    'b. Changed bank details - Shortly before a payment is due, a message that seems to come from your supplier announces a new bank account. The sender has copied or broken into the e-mail address of the supplier. Confirm every such change by telephone, on a number that you already know.',
    'c. False proof of payment - A buyer sends a picture of a transfer and asks you to ship at once, or claims to have paid too much and asks for the difference back. The picture is forged. Release goods or refunds only when your own bank shows that the money has arrived.',
  ),
  ...styled('notice', electronicRecordNotice),
];
