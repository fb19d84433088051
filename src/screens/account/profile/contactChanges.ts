import { countryList, defaultCountry } from '@/constants/countries';
import type { OtpChangeEmailMobileScreenParams } from '@/navigation/routes';
import type { ProfileRecord } from '@/services/auth';
import * as account from '@/state/account/slice';
import { validateEmail, validateMobileNumber, type ValidationResult } from '@/utils/validation';

function withDialCode(number: string, countryId?: string) {
  const { code } = countryList.find(({ country }) => country === countryId) ?? defaultCountry;
  return number.includes(code) ? number : code + number;
}

/** The contacts that change only with an OTP, keyed by their field in the editor's form. */
export const contactChanges = {
  email: {
    stored: 'default_email',
    check: validateEmail,
    request: (email: string) => account.requestUpdatePersonalEmailDetails({ email: email.toLowerCase() }),
    clearRequest: account.clearUpdatePersonalEmailData,
    params: (email: string) => ({ email: email.toLowerCase() }),
    verify: (email: string, otp: string) => account.requestUpdatePersonalVerifyOtpEmailDetails({ email, otp }),
    clearVerification: account.clearUpdatePersonalVrifyOtpEmailData,
  },
  whatsapNumber: {
    stored: 'whatsapp_number',
    check: validateMobileNumber,
    request: (number: string, country?: string) =>
      account.requestUpdatePersonalWhatsaapNoDetails({ default_number: false, mobile: withDialCode(number, country) }),
    clearRequest: account.clearUpdatePersonalWhatsaapNoData,
    params: (number: string, country?: string) => ({ whatsaapNo: withDialCode(number, country) }),
    verify: (mobile: string, otp: string) =>
      account.requestUpdatePersonalVerifyOtpWhatsaapNoDetails({ mobile, default_number: false, otp }),
    clearVerification: account.clearUpdatePersonalVrifyOtpWhatsaapNoData,
  },
  phoneNo: {
    stored: 'default_mobile',
    check: validateMobileNumber,
    request: (number: string, country?: string) =>
      account.requestUpdatePersonalPhoneNoDetails({ default_number: true, mobile: withDialCode(number, country) }),
    clearRequest: account.clearUpdatePersonalPhoneNoData,
    // Unlike the WhatsApp number, this one is verified as typed.
    params: (mobile: string) => ({ mobile }),
    verify: (mobile: string, otp: string) =>
      account.requestUpdatePersonalVerifyOtpPhoneNoDetails({ mobile, default_number: true, otp }),
    clearVerification: account.clearUpdatePersonalVrifyOtpWhatPhoneNoData,
  },
} as const;

export type Contact = keyof typeof contactChanges;

/** Fails for an edited contact, which saving the name doesn't send. */
export const checkUnchanged = (contact: Contact, value: string, profile: ProfileRecord | null): ValidationResult => ({
  status: value === (profile?.[contactChanges[contact].stored] ?? ''),
  message: 'Press "Update" to change the STRING',
});

/** The change that the OTP screen was opened for, and its new value. */
export function changeToVerify({ email, whatsaapNo, mobile = '' }: OtpChangeEmailMobileScreenParams = {}) {
  if (email) return { change: contactChanges.email, value: email };
  if (whatsaapNo) return { change: contactChanges.whatsapNumber, value: whatsaapNo };
  return { change: contactChanges.phoneNo, value: mobile };
}
