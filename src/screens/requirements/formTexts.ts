import { abbreviatedUnits, spelledOutUnits } from '@/constants/units';

export const texts = {
  headerTitle: 'Post Your Buy Requirement',
  firstDropdownTitle: 'Tell us about your requirement',
  Quantity: 'Quantity',
  howManyOfficeChairPlaceholder: 'Select or Enter Quantity',
  SelectTheUnitsWhichIsMostApplicable: 'Select the unit that is most applicable',
  SubmitYourRequirement: 'Submit Your Requirement',
};

export const requirementUnits = [...spelledOutUnits, ...abbreviatedUnits];
