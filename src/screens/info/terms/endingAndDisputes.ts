import { settings } from '@/constants/settings';
import { body, electronicRecordNotice, styled } from './blocks';

export const RelationshipParties = body(
  'You and the Company are independent parties. This Agreement creates no agency, partnership, joint venture, franchise or employment, and neither party may bind the other.',
);

export const SuspensionReinstatementRefunds = body(
  'a. We may suspend a Service when its Fees are overdue, when a payment has been reversed, when we are looking into a complaint or a suspected breach, or when an authority orders us to. We will tell you the reason unless the law forbids it.',
  'b. We restore a suspended Service once the reason for the suspension has ended, normally within three Business Days. We may first ask you to pay what is owed, to provide documents or to correct your Content.',
  'c. The period of a Paid Service goes on running during a suspension for which you are responsible. If a suspension turns out to have been our mistake, we extend the period by the days that you have lost.',
  'd. Fees are not refunded merely because you have not used a Service or because it has not brought the business that you hoped for. They are refunded if you were charged twice, or if we have failed to provide what you paid for.',
  'e. To ask for a refund, send a support request with the order number within thirty days of the payment or the failure. We reply within ten Business Days, and return an approved refund by the method with which you paid.',
);

export const TerminationAgreement = body(
  'a. You may end this Agreement at any time by asking us to close your Account, through the application or in writing. We may ask you to confirm the request with a one-time password. We may end the Agreement by giving you thirty days’ notice, or at once if you have seriously or repeatedly breached it, if your business has been wound up or declared insolvent, or if Applicable Law no longer allows us to serve you.',
  'b. When the Agreement ends, your right to use the Services ends with it. Your profile and your Catalogue are taken offline, your open Requirements are closed, and any unused Buy Trade Leads lapse. Save what you need beforehand, as we are not obliged to keep it for you. Messages that you have sent remain with their recipients, and we keep the records that the law requires of us for as long as it requires. The sections on confidentiality, Intellectual Property, liability, indemnity and disputes continue to apply, and so do the contracts that you have made with other Users.',
);

export const LiabilitiesUponTermination = body(
  'a. The end of this Agreement does not release you from Fees that fell due before it, including any remaining instalments for a Service that has already been delivered.',
  'b. You must pay those amounts within fifteen days of the end of the Agreement. After that we may charge the interest and the costs of recovery that Applicable Law allows.',
);

export const GrievanceRedressal = body(
  `a. Send complaints about the Platform or its Content to the Grievance Officer, Orvanta, 1 Sample Road, Sample Nagar, New Delhi 110000, India; telephone ${settings.carePhone}; e-mail ${settings.careEmail}.`,
  'b. Give your name, your contact details, the facts and the remedy that you seek, and attach any evidence.',
  'c. We acknowledge a complaint within twenty-four hours and decide on it within fifteen days, or sooner where the law requires.',
);

export const ArbitrationClauseDispute = body(
  'If a dispute arises between you and the Company out of this Agreement or the Services, including a dispute about whether the Agreement is valid or has ended, both sides will first try in good faith to settle it by discussion. If it has not been settled thirty days after one side has described it to the other in writing, it will be decided by a sole arbitrator under the Indian law on arbitration that is then in force. The parties will choose the arbitrator together; if they cannot agree within a further thirty days, either may ask the competent court to make the appointment. The seat of the arbitration is New Delhi and its language is English. Hearings may be held by video. The arbitrator will give a reasoned award in writing and will decide who bears the costs, and the award is final and binding on both parties. The proceedings are confidential. Nothing in this section prevents either party from asking a court for urgent interim relief.',
);

export const GoverningLawJurisdiction = body(
  'a. This Agreement, and every claim connected with it or with the Services, is governed by the laws of India, wherever you live or use the Platform, without regard to rules on the conflict of laws.',
  'b. Subject to the section on arbitration, the courts of New Delhi alone have jurisdiction over such claims, and you submit to them.',
);

export const PharmaceuticalProduct = [
  ...body(
    'a. A Seller may list medicines, active ingredients, medical devices and similar Goods only if it holds every licence that Applicable Law requires for making, storing, selling or exporting them. The licence must be valid for the Goods and the premises concerned. The Seller must give us a copy on request, and must remove the listings at once if the licence expires or is suspended or withdrawn. We may keep such listings hidden until we have seen the documents.',
    'b. The Platform is not a pharmacy, and is not a place for sales to patients. Medicines that need a prescription may be offered only to businesses and institutions that are themselves licensed to buy them. Before each supply, the Seller must check the licence of the Buyer and keep the records that the law prescribes. The Company does not receive or check prescriptions, and does not store, dispense or deliver any medicine.',
    'c. It is forbidden to list narcotic and psychotropic substances, medicines that have been banned or have not been approved, samples that are not meant for sale, and any product that is counterfeit, adulterated, wrongly labelled or past its expiry date. It is also forbidden to list Goods for determining the sex of an unborn child. Where Goods are to be exported, the Seller and the Buyer must both make sure that they are lawful in the country of destination.',
    'd. A listing must state the composition, the strength, the pack size and the manufacturer correctly. It must not claim that a product prevents or cures a condition unless that claim has been approved and may lawfully be advertised. Information about medicines on the Platform is supplied by Sellers for the purposes of trade. It is not medical advice, and nobody should use it to diagnose or treat an illness in place of consulting a qualified practitioner.',
    'e. The Seller alone is responsible for the quality, the storage and the transport of these Goods, and for reporting side effects and carrying out recalls. We may remove a listing without notice if we suspect that it breaks these rules, and may give the details of the Seller and its dealings to the authorities that supervise medicines. The indemnity in this Agreement covers every claim and penalty that the Company faces because of such a listing.',
  ),
  ...styled('notice', electronicRecordNotice),
];
