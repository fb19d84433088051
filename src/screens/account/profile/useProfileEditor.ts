import { useEffect, useState } from 'react';
import type { Action } from 'redux';

import { useForm } from '@/hooks/useForm';
import { useRequest } from '@/hooks/useRequest';
import type { ScreenProps } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/state';
import * as account from '@/state/account/slice';
import { firstError, validateName } from '@/utils/validation';
import { checkUnchanged, type Contact, contactChanges } from './contactChanges';
import { checkBusiness, initialValues, sections, titles } from './profileForm';

/** One form for both tabs. An accepted request replaces the editor with the OTP screen or the success page. */
export function useProfileEditor(navigation: ScreenProps<'NewUpdateProfileScreen'>['navigation']) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(state => state.authReducer.profileData);
  const form = useForm(initialValues(profile));
  const [personalSection, setPersonalSection] = useState(sections.personal);
  const [businessSection, setBusinessSection] = useState(sections.company);
  const { send, isPending } = useRequest();

  // The editor may open while the profile is still being fetched again after a change.
  useEffect(() => form.setInitial(initialValues(profile)), [form, profile]);

  const isAccepted = async (request: Action, clear: () => Action) => {
    const { status } = await send(request);
    if (status === 'success') dispatch(clear());
    return status === 'success';
  };

  const changeContact = async (contact: Contact) => {
    const { check, request, clearRequest, params } = contactChanges[contact];
    const value = form.getValues()[contact];
    const error = firstError([titles[contact], check(value)]);
    if (error) return form.setError(error);

    const country = profile?.country_code_id;
    if (await isAccepted(request(value, country), clearRequest)) {
      navigation.replace('OtpChangeEmailMobileScreen', params(value, country));
    }
  };

  const saveName = async () => {
    const { firstName, lastName, user_image, email, whatsapNumber, phoneNo } = form.getValues();
    const error = form.check(
      [titles.firstName, validateName(firstName, 30)],
      [titles.email, checkUnchanged('email', email, profile)],
      [titles.whatsapNumber, checkUnchanged('whatsapNumber', whatsapNumber, profile)],
      [titles.phoneNo, checkUnchanged('phoneNo', phoneNo, profile)],
    );
    if (error) return setPersonalSection(sections.personal);

    const name = { title: '', fullname: '', user_image, fname: firstName, mname: '', lname: lastName };
    if (await isAccepted(account.requestUpdatePersonalNameDetails(name), account.clearUpdatePersonalNameData)) {
      navigation.replace('ProfileSucessScreen', { email, whatsaapNo: whatsapNumber, phoneNo, from: 'p' });
    }
  };

  const onUpdateBusinessForm = async () => {
    const invalidSection = checkBusiness(form);
    if (invalidSection) return setBusinessSection(invalidSection);

    const values = form.getValues();
    const request = account.requestUpdateBusinessDetails({
      co_logo: values.companyLogo,
      co_name: values.companyName,
      gst_no: values.gstNumber,
      ownership_type: values.ownershipType,
      address: values.firstAddress,
      pincode: values.pin,
      city: values.city,
      city_id: values.city_id,
      state: values.state,
      country: values.country,
    });
    if (await isAccepted(request, account.clearUpdateProfileBusinessData)) {
      navigation.replace('ProfileSucessScreen', { from: 'b' });
    }
  };

  return {
    form,
    isPending,
    personal: {
      openSection: personalSection,
      onOpenSection: setPersonalSection,
      onUpdate: (contact: Contact) => void changeContact(contact),
      onSave: () => void saveName(),
    },
    business: {
      openSection: businessSection,
      onOpenSection: setBusinessSection,
      onSave: () => void onUpdateBusinessForm(),
    },
  };
}
