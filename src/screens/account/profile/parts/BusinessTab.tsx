import { SubmitButton } from '@/components/buttons/SubmitButton';
import { CityField } from '@/components/forms/CityField';
import { FormField } from '@/components/forms/FormField';
import { PhotoField } from '@/components/forms/PhotoField';
import type { CityRecord } from '@/services/product';
import { type ProfileForm, sections, titles } from '../profileForm';
import { Section, type SectionGroup } from './Section';

interface BusinessTabProps extends SectionGroup {
  form: ProfileForm;
  onSave: () => void;
}

export const BusinessTab = ({ form, onSave, ...group }: BusinessTabProps) => (
  <>
    <Section title={sections.company} {...group}>
      <BusinessInput form={form} />
    </Section>
    <Section title={sections.address} {...group}>
      <SellerAdressDetails form={form} />
    </Section>
    <SubmitButton title="SAVE DETAILS" onPress={onSave} />
  </>
);

const BusinessInput = ({ form }: { form: ProfileForm }) => (
  <>
    <FormField form={form} name="companyName" title={titles.companyName} />
    <FormField form={form} name="gstNumber" title={titles.gstNumber} autoCapitalize="characters" />
    <FormField form={form} name="ownershipType" title={titles.ownershipType} clears="none" />
    <PhotoField form={form} name="companyLogo" look="logo" label="Change company logo" />
  </>
);

function SellerAdressDetails({ form }: { form: ProfileForm }) {
  const addressOf = ({ city, city_id, state = '', country_code }: CityRecord) => ({
    city,
    city_id,
    state,
    country: country_code || form.getValues().country,
  });

  return (
    <>
      <FormField form={form} name="firstAddress" title={titles.firstAddress} />
      <FormField form={form} name="pin" title={titles.pin} keyboardType="numeric" />
      <CityField form={form} name="city" title={titles.city} valuesOf={addressOf} />
      <FormField form={form} name="state" title={titles.state} editable={false} />
      <FormField form={form} name="country" title={titles.country} editable={false} />
    </>
  );
}
