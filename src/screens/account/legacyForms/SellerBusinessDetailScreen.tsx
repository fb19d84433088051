import { useState } from 'react';

import { Heading } from '@/components/base/Heading';
import { PhotoField } from '@/components/forms/PhotoField';
import { Header } from '@/components/headers/Header';
import { useForm } from '@/hooks/useForm';
import { useRequest } from '@/hooks/useRequest';
import type { ScreenProps } from '@/navigation';
import { openSettings } from '@/platform/otherApps';
import { useAppStore } from '@/state';
import { requestSellerBusinessData } from '@/state/account/slice';
import { showToast } from '@/utils/handOff';
import { PhotoBanner } from '../parts/PhotoBanner';
import { checkedRecord, fields, type LegacyField } from './fields';
import { Fields, LegacyFormFrame } from './LegacyFormParts';
import { legacyProfile } from './legacyProfile';

const rows: LegacyField[] = [
  { ...fields.fName, title: 'Company Owner Name*' },
  { ...fields.cName, title: 'Company Name*', check: fields.fName.check },
  { ...fields.city, title: 'City*' },
  { ...fields.pin, title: 'PIN' },
  { ...fields.cin, title: 'CIN' },
  { ...fields.udhyamNo, title: 'Udhyam Number' },
  { ...fields.gst, title: 'GST' },
];

function onPickFailure(error: Error) {
  if (error.name === 'CameraRefused') void openSettings();
}

/** The legacy business form. The service overwrites every field, so those not shown here are sent as stored. */
export function SellerBusinessDetailScreen({ navigation }: ScreenProps<'SellerBusinessDetailScreen'>) {
  const { getState } = useAppStore();
  const [stored] = useState(() => legacyProfile(getState().authReducer.profileData));
  const form = useForm({ ...stored, udyam_no: '', co_logo: '' });
  const { send } = useRequest();

  const hanleonpress = async () => {
    const record = checkedRecord(form, rows);
    if (!record) return;
    const { status, response } = await send(
      requestSellerBusinessData({ ...record, co_logo: record.co_logo || stored.co_logo }),
    );
    if (status === 'success' && response.msg) showToast(response.msg);
  };

  const logo = (
    <PhotoField
      form={form}
      name="co_logo"
      label="Change company logo"
      placeholder={stored.user_image}
      libraryTitle="Gallary"
      onFailure={onPickFailure}
    />
  );

  return (
    <LegacyFormFrame
      header={<Header title="Business Details" onBackPress={() => navigation.goBack()} />}
      banner={
        <PhotoBanner photo={logo}>
          <Heading>Company Logo</Heading>
        </PhotoBanner>
      }
      onSave={() => void hanleonpress()}
    >
      <Heading>Business Details</Heading>
      <Fields form={form} rows={rows} />
    </LegacyFormFrame>
  );
}
