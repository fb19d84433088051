import { titlePlaceholders } from '@/constants/formTexts';
import type { ProfileRecord } from '@/services/auth';
import {
  firstError,
  validateAddress,
  validateCIN,
  validateEmail,
  validateGST,
  validateName,
  validatePIN,
  validateUdyamNo,
} from '@/utils/validation';

const maxLength = 50;
const { subTitle: address } = titlePlaceholders.address;

export const businessTypes = ['Importer', 'Wholesaler', 'Retail Order', 'Manufacture', 'Exporter', 'Supplier'];

/** The business types already set in the profile. */
export function knownTypes(profile: ProfileRecord | null) {
  const known = {
    Importer: profile?.ifimporter,
    'Retail Order': profile?.ifretailer,
    Manufacture: profile?.ifmanu,
    Exporter: profile?.ifexporter,
    Supplier: profile?.ifsupplier,
  };
  return Object.entries(known).flatMap(([type, isSet]) => (isSet ? type : []));
}

export const startingForm = (profile: ProfileRecord | null) => ({
  logistic: false,
  co_logo: profile?.user_image ?? '',
  co_name: profile?.co_name ?? '',
  address: '',
  /** Shown, but never sent. */
  secondLine: '',
  pincode: profile?.pincode ?? '',
  email: profile?.default_email ?? '',
  name: profile?.name ?? '',
  gst_no: '',
  cin_no: '',
  udyam_no: '',
});
export type SellerForm = ReturnType<typeof startingForm>;

export const companyError = (form: SellerForm) =>
  firstError(
    [titlePlaceholders.cName, validateName(form.co_name, maxLength)],
    [address.firstLine, validateAddress(form.address, maxLength)],
    [address.thirdLine, validatePIN(form.pincode)],
    [address.forthLine, validateEmail(form.email)],
    [titlePlaceholders.name, validateName(form.name, maxLength)],
  );

const numberChecks = [
  ['udyam_no', titlePlaceholders.documentN, validateUdyamNo],
  ['cin_no', titlePlaceholders.panN, validateCIN],
  ['gst_no', titlePlaceholders.gstN, validateGST],
] as const;

/** The numbers are optional: only what was typed is checked. */
export const numbersError = (form: SellerForm) =>
  firstError(
    ...numberChecks.flatMap(([field, title, check]): Parameters<typeof firstError> =>
      form[field] ? [[title, check(form[field])]] : [],
    ),
  );
