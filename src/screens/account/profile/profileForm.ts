import type { Form } from '@/hooks/useForm';
import type { ProfileRecord } from '@/services/auth';
import * as checks from '@/utils/validation';

export const tabs = { personal: 'Personal Details', business: 'Business Details' };

export const sections = { personal: 'Personal Details', company: 'Business Detail', address: 'Address Details' };

export const titles = {
  firstName: 'First Name*',
  lastName: 'Last Name',
  email: 'Email',
  whatsapNumber: 'Whatsapp Number',
  phoneNo: 'Phone Number',
  companyName: 'Company Name*',
  gstNumber: 'GST Number',
  ownershipType: 'Ownership Type',
  firstAddress: 'Address Line 1*',
  pin: 'Pincode*',
  city: 'City',
  state: 'State',
  country: 'Country',
};

/** The last name keeps everything after the first space, so that saving never shortens a name. */
function profileNameFunction(name: string) {
  const [firstName, ...rest] = name.trim().split(' ');
  return { firstName, lastName: rest.join(' ') };
}

export const initialValues = (profile: ProfileRecord | null) => ({
  ...profileNameFunction(profile?.name ?? ''),
  user_image: profile?.user_image ?? '',
  email: profile?.default_email ?? '',
  whatsapNumber: profile?.whatsapp_number ?? '',
  phoneNo: profile?.default_mobile ?? '',
  companyName: profile?.co_name ?? '',
  gstNumber: profile?.gst_no ?? '',
  ownershipType: profile?.ownership_type ?? '',
  companyLogo: profile?.co_logo ?? '',
  firstAddress: profile?.address ?? '',
  pin: profile?.pincode ?? '',
  city: profile?.city ?? '',
  city_id: profile?.city_id as number | string | undefined,
  state: profile?.state ?? '',
  country: profile?.country_code_id ?? '',
});

export type ProfileForm = Form<ReturnType<typeof initialValues>>;

/** Shows the business tab's first error, and returns the section that holds its field. */
export function checkBusiness(form: ProfileForm) {
  const { companyName, gstNumber, firstAddress, pin, city, state } = form.getValues();
  const companyError = form.check(
    [titles.companyName, checks.validateComp(companyName, 50)],
    gstNumber !== '' && [titles.gstNumber, checks.validateGST(gstNumber)],
  );
  if (companyError) return sections.company;
  const addressError = form.check(
    [titles.firstAddress, checks.validateAddress(firstAddress, 100)],
    [titles.pin, checks.validatePIN(pin)],
    [titles.city, checks.validateCity(city, 50)],
    [titles.state, checks.validateState(state, 50)],
  );
  return addressError && sections.address;
}
