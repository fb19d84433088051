import { useState } from 'react';

import { Heading } from '@/components/base/Heading';
import { Touch } from '@/components/base/Touch';
import { FormField } from '@/components/forms/FormField';
import { PhotoField } from '@/components/forms/PhotoField';
import { Header } from '@/components/headers/Header';
import { ModalPopup } from '@/components/overlays/ModalPopup';
import { ModalPopupItemOne } from '@/components/overlays/ModalPopupItemOne';
import { useFocus } from '@/hooks/useFocus';
import { useForm } from '@/hooks/useForm';
import { useRequest } from '@/hooks/useRequest';
import { open, type ScreenProps, targets } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/state';
import { removeUpdateProfileData, requestUpdateProfileData } from '@/state/account/slice';
import { requestGetProfileData } from '@/state/auth/slice';
import { PhotoBanner } from '../parts/PhotoBanner';
import { ProfileSummary } from '../parts/ProfileSummary';
import { checkedRecord, fields, type LegacyField } from './fields';
import { Fields, LegacyFormFrame } from './LegacyFormParts';
import { legacyProfile } from './legacyProfile';

const name: LegacyField = { ...fields.fName, title: ' User Name*' };

const details: LegacyField[] = [
  { ...fields.address, title: 'Address*' },
  { ...fields.city, title: 'City' },
  { ...fields.pin, title: 'Pincode' },
  { ...fields.cin, title: 'CIN', isOptional: true },
  { ...fields.udhyamNo, title: 'Udyam Number', isOptional: true },
  { ...fields.gst, title: 'GST', isOptional: true },
  { ...fields.pan, title: 'PAN Number', isOptional: true },
];

/** The legacy profile form: personal and company fields on one page, saved by one request. */
export function UpdateProfileScreen({ navigation }: ScreenProps<'UpdateProfileScreen'>) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(state => state.authReducer.profileData);
  const form = useForm(legacyProfile(profile));
  const { send, isPending } = useRequest();
  const [isSaved, setIsSaved] = useState(false);

  const clearUpdate = () => dispatch(removeUpdateProfileData());
  useFocus(() => dispatch(requestGetProfileData()), clearUpdate);

  // These two can be set once, but not changed here.
  const email: LegacyField = { ...fields.email, title: 'Email*', lockedTo: profile?.default_email };
  const company: LegacyField = { ...fields.cName, title: 'Company Name*', lockedTo: profile?.co_name };

  const hanleonpress = async () => {
    const record = checkedRecord(form, [name, company, email, ...details]);
    if (!record) return;
    const { status } = await send(requestUpdateProfileData({ ...record, phoneNumber: record.mobile }));
    if (status !== 'success') return;
    setIsSaved(true);
    clearUpdate();
  };

  return (
    <>
      <LegacyFormFrame
        header={
          <Touch role="none" accessible={false} focusable={false} onPress={() => open(targets.profile)}>
            <Header title="My Profile" onBackPress={() => navigation.goBack()} />
          </Touch>
        }
        banner={
          <PhotoBanner photo={<PhotoField form={form} name="user_image" label="Change photo" okOpensSettings />}>
            <ProfileSummary />
          </PhotoBanner>
        }
        loading={isPending}
        onSave={() => void hanleonpress()}
      >
        <Heading>Profile Details</Heading>
        <Fields form={form} rows={[name, email]} />
        <FormField
          form={form}
          name="mobile"
          title="Phone Number"
          value={profile?.default_mobile ?? ''}
          editable={false}
        />
        <Heading>Business Details</Heading>
        <PhotoField form={form} name="co_logo" look="logo" label="Change company logo" okOpensSettings />
        <Fields form={form} rows={[company, ...details]} />
      </LegacyFormFrame>
      <ModalPopup visible={isSaved}>
        <ModalPopupItemOne desc="Your profile has been updated successfully" onOkPress={() => setIsSaved(false)} />
      </ModalPopup>
    </>
  );
}
