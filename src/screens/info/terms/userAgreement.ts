import type { TermsBlock } from './blocks';
import {
  Confidentiality,
  OwnershipIntellectualProperty,
  Privacy,
  UserInformationCompany,
  WaiverSeverability,
} from './dataAndRights';
import { DefineTerms } from './definitions';
import {
  ArbitrationClauseDispute,
  GoverningLawJurisdiction,
  GrievanceRedressal,
  LiabilitiesUponTermination,
  PharmaceuticalProduct,
  RelationshipParties,
  SuspensionReinstatementRefunds,
  TerminationAgreement,
} from './endingAndDisputes';
import { IndemnityClause, LimitationLiability, Noticed, ThirdPartyContent } from './liability';
import {
  ArgumentsUserCompany,
  Breach,
  ElectronicCommunications,
  MembershipEligibility,
  ModificationTermUse,
  PlatformCommunication,
  ProhibitedContent,
  TradeLeadRatings,
  Veriseal,
  WarrantiesDisclaimer,
} from './usingThePlatform';

/** Sample terms, for the operator to replace with its own. Titles identify the sections, so they must be unique. */
export const userAgreement: { title: string; blocks: TermsBlock[] }[] = [
  { title: 'Definitions', blocks: DefineTerms },
  { title: 'Prohibited Content', blocks: ProhibitedContent },
  { title: 'Your Agreement With Us', blocks: ArgumentsUserCompany },
  { title: 'Changes to These Terms', blocks: ModificationTermUse },
  { title: 'What We Do Not Warrant', blocks: WarrantiesDisclaimer },
  { title: 'Who May Register', blocks: MembershipEligibility },
  { title: 'Messages and Calls', blocks: ElectronicCommunications },
  { title: 'Dealings Between Users', blocks: PlatformCommunication },
  { title: 'Ratings and Feedback', blocks: TradeLeadRatings },
  { title: 'Breach of These Terms', blocks: Breach },
  { title: 'Veriseal', blocks: Veriseal },
  { title: 'Privacy', blocks: Privacy },
  { title: 'Use of Your Information', blocks: UserInformationCompany },
  { title: 'Confidentiality', blocks: Confidentiality },
  { title: 'Intellectual Property', blocks: OwnershipIntellectualProperty },
  { title: 'Waiver and Severability', blocks: WaiverSeverability },
  { title: 'Limits of Our Liability', blocks: LimitationLiability },
  { title: 'Indemnity', blocks: IndemnityClause },
  { title: 'Notices', blocks: Noticed },
  { title: 'Content and Sites of Others', blocks: ThirdPartyContent },
  { title: 'Independent Parties', blocks: RelationshipParties },
  { title: 'Suspension and Refunds', blocks: SuspensionReinstatementRefunds },
  { title: 'Closing an Account', blocks: TerminationAgreement },
  { title: 'Fees Owed After Closing', blocks: LiabilitiesUponTermination },
  { title: 'Complaints', blocks: GrievanceRedressal },
  { title: 'Arbitration', blocks: ArbitrationClauseDispute },
  { title: 'Governing Law and Courts', blocks: GoverningLawJurisdiction },
  { title: 'Listing Medicines', blocks: PharmaceuticalProduct },
];
