import { body } from './blocks';

export const Privacy = body('Please read our privacy policy.');

export const UserInformationCompany = body(
  'a. We may use the details of your business, your categories and your activity on the Platform to tell you about offers from other companies that are likely to be useful to you, such as credit, transport, insurance and trade fairs. We send these promotions on behalf of those companies. They receive your contact details only if you respond to an offer or otherwise agree to it, and you may opt out of such promotions at any time.',
  'b. If the Company merges with another business, is acquired, or transfers the Platform or a substantial part of its assets, the information that it holds about Users may pass to the new operator as part of that transaction. We will require the new operator to protect it at least as well as this Agreement and the privacy policy do, and will tell you about the change through the Platform.',
);

export const Confidentiality = body(
  'a. The information that you submit remains yours. The database in which we collect and arrange it, and the statistics that we derive from the use of the Platform, belong to the Company.',
  'b. Your business profile and your Catalogue are meant to be public, and can be seen by anyone, including search engines. Inquiries and Requirements are shown to the Sellers to whom they are sent or offered. Do not put anything in them that you wish to keep secret.',
  'c. Other information, such as your conversations and your payment records, is open only to those of our staff and contractors who need it to provide the Services, to prevent abuse or to handle a complaint. They are bound to keep it confidential.',
  'd. We may disclose information when a law, a court or an authority requires it, or when that is necessary to investigate fraud, to protect a person from harm or to defend our legal rights. We disclose no more than the purpose calls for.',
  'e. You must use the contact details and other non-public information that you receive through the Platform only for the dealing for which they were given, and must neither publish nor sell them. This duty continues after your Account has been closed.',
);

export const OwnershipIntellectualProperty = body(
  'The Company and its licensors own all Intellectual Property in the Platform and the Services, including the software, the design, the category tree, the compilation of listings, and the Orvanta name and logos. Nothing in this Agreement transfers any of it to you, and you may not use our marks without our written permission. You keep the rights that you have in your User Content. By submitting it, you grant the Company a worldwide, non-exclusive and royalty-free licence to store, copy, resize, translate, display and distribute it for the purposes of running and promoting the Platform, and to let its contractors and partners do the same for those purposes. The licence ends when the Content is removed, except for copies that other Users have already received or that we must keep by law. If you send us a suggestion for improving the Services, we may use it freely and without payment. All other names and marks on the Platform belong to their respective owners.',
);

export const WaiverSeverability = body(
  'If we do not enforce a provision of this Agreement, or enforce it late, we do not give up the right to enforce it then or on another occasion. A waiver counts only if it is made in writing by a person who is authorised to make it, and only for the case that it names. If a court or an arbitrator finds a provision invalid or unenforceable, that provision applies to the greatest extent that the law allows, and the rest of the Agreement remains in force without any change.',
);
