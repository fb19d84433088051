import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import { SubmitButton } from '@/components/buttons/SubmitButton';
import { FormField } from '@/components/forms/FormField';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { NewUpdateProfilestaticNumber as numbers } from '../../styles/NewUpdateProfile';
import { type Contact, contactChanges } from '../contactChanges';
import { type ProfileForm, sections, titles } from '../profileForm';
import { Section, type SectionGroup } from './Section';

interface FieldsProps {
  form: ProfileForm;
  onUpdate: (contact: Contact) => void;
}

interface PersonalTabProps extends FieldsProps, SectionGroup {
  onSave: () => void;
}

export const PersonalTab = ({ form, onUpdate, onSave, ...group }: PersonalTabProps) => (
  <>
    <Section title={sections.personal} {...group}>
      <NameInput form={form} onUpdate={onUpdate} />
    </Section>
    <SubmitButton title="SAVE DETAILS" onPress={onSave} />
  </>
);

const NameInput = ({ form, onUpdate }: FieldsProps) => (
  <>
    <FormField form={form} name="firstName" title={titles.firstName} maxLength={numbers.nameMaxLenght} clears="none" />
    <FormField form={form} name="lastName" title={titles.lastName} clears="none" />
    <ContactField form={form} contact="email" onUpdate={onUpdate} />
    <ContactField form={form} contact="whatsapNumber" onUpdate={onUpdate} />
    <ContactField form={form} contact="phoneNo" onUpdate={onUpdate} />
  </>
);

const emailInput = { keyboardType: 'email-address', autoCapitalize: 'none' } as const;
const numberInput = { keyboardType: 'number-pad', maxLength: numbers.phoneMaxLength } as const;

function ContactField({ form, contact, onUpdate }: FieldsProps & { contact: Contact }) {
  const stored = useAppSelector(state => state.authReducer.profileData?.[contactChanges[contact].stored]);
  const title = titles[contact];

  const renderUpdate = (value: string) =>
    value !== stored && (
      <Touch label={`Update ${title}`} hitSlop={12} onPress={() => onUpdate(contact)}>
        <CustomText size={14} weight="Medium" color={colors.textBlue}>
          Update
        </CustomText>
      </Touch>
    );

  return (
    <FormField
      form={form}
      name={contact}
      title={title}
      clears="own"
      renderAction={renderUpdate}
      {...(contact === 'email' ? emailInput : numberInput)}
    />
  );
}
