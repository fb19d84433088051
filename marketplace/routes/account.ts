/*
 * Lets signed-in users change their own account: profile fields, company papers, contact details
 * and account closure. The handlers write straight into the account object that arrives as `user`,
 * so a change needs no separate save step. A new email address or mobile number takes two
 * requests, one that asks for a code and one that brings it back with the new value. Both steps
 * share their replies and the account lookup with the sign-in routes.
 */
import { type Account, demoCode } from '../data/accounts';
import { cities } from '../data/cities';
import { codeSent, findAccount, wrongCode } from './auth';
import { done, type Handler, ok, refuse, routes } from './route';

/**
 * Keys outside this list are not copied from a request. The email address and the two phone
 * numbers are left out because they have rules of their own.
 */
const editable = [
  'name',
  'user_image',
  'is_seller',
  'isseller',
  'co_logo',
  'co_name',
  'ownership_type',
  'gst_no',
  'pan_no',
  'cin_no',
  'udhyam_adhaar',
  'address',
  'city',
  'city_id',
  'state',
  'pincode',
  'ifexporter',
  'ifimporter',
  'ifmanu',
  'ifretailer',
  'ifsupplier',
] as const;

/** Applies the fields that a user may change. */
function update(user: Account, changes: Record<string, unknown>) {
  // Only undefined counts as "not sent", so a form with a few fields leaves the others alone,
  // while an empty string or null does overwrite.
  const allowed = editable.filter(field => changes[field] !== undefined);
  Object.assign(user, Object.fromEntries(allowed.map(field => [field, changes[field]])));
  // Requests may use this other spelling of the field; coming after the copy, it wins when both
  // are sent.
  if (changes.udyam_no !== undefined) user.udhyam_adhaar = String(changes.udyam_no);
  if (user.is_seller) user.isseller = true;
  // An existing email address can only be changed with a code.
  if (changes.email && !user.default_email) user.default_email = String(changes.email).toLowerCase();
  // Some forms send the city's id, others its name.
  const city = cities.find(row => (changes.city ? row.city === changes.city : row.city_id === Number(changes.city_id)));
  // Must follow the copy above, so that name, id and state come from the same row and a `city_id`
  // sent as text becomes the row's own. Without a matching city the sent values stay.
  if (city) Object.assign(user, { city: city.city, city_id: city.city_id, state: city.state });
}

/**
 * "9000000200" becomes "+919000000200"; a number that already starts with "+" is kept.
 */
const withDialCode = (mobile: string) => (mobile.startsWith('+') ? mobile : `+91${mobile}`);

const saveProfile: Handler = ({ user, body }) => {
  // The company name may be missing but not blank. The check comes before `update`, so a refused
  // request changes nothing.
  if (body.co_name !== undefined && !String(body.co_name).trim()) return refuse('Please enter your company name');
  update(user, body);
  return done('Profile updated successfully', user);
};

export const accountRoutes = routes({
  'POST restapi/update_profile': saveProfile,
  'POST restapi/update_user_document': saveProfile,
  'POST profile/update_profile': saveProfile,

  'POST restapi/get_update_user_detail': ({ user, body }) => {
    const name = [body.fname, body.mname, body.lname].filter(Boolean).join(' ');
    update(user, { name, user_image: body.user_image });
    return done('Profile updated successfully');
  },

  'POST app_login_api/otp_for_change_email_mobile': ({ user, body }, world) => {
    // The user's own number or address passes too, which works because `user` is compared by
    // identity with the object found in the world.
    const owner = findAccount(world, body);
    return owner && owner !== user ? refuse('Another account uses this already') : codeSent();
  },

  'POST app_login_api/verify_for_change_email_mobile': ({ user, body }) => {
    if (String(body.otp) !== demoCode) return wrongCode();
    if (body.email) user.default_email = body.email;
    else user[body.default_number ? 'default_mobile' : 'whatsapp_number'] = withDialCode(String(body.mobile));
    return done('Updated successfully');
  },

  // Only checks the code; the demo account is never really deleted.
  'POST restapi/deactivate_account': ({ body }) => {
    if (body.send_otp) return codeSent();
    return String(body.otp) === demoCode ? done('Your account will be deleted within 30 days') : wrongCode();
  },

  'POST restapi/ov_assistance_mail': () => done('Thank you. Our team will get back to you'),
  'POST restapi/ov_assistance_new/': ({ body }) =>
    body.message ? done('Thank you. Our team will call you within a working day') : refuse('Please write a message'),

  'POST events/log': () => ok({}),
});
