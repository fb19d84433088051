import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Touch } from '@/components/base/Touch';
import { CustomGradientButton } from '@/components/buttons/CustomGradientButton';
import { CustomTextInput } from '@/components/inputs/CustomTextInput';
import { Loader } from '@/components/placeholders/Loader';
import { useDirectCall } from '@/hooks/useDirectCall';
import { accountServices } from '@/services/account';
import { useAppDispatch, useAppSelector } from '@/state';
import { requestGetProfileData } from '@/state/auth/slice';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { getData, storeData } from '@/utils/storage';
import { sellerHomeStyles as shared } from '../styles';

const snoozePeriod = 7 * 24 * 60 * 60 * 1000;

/** Takes effect the next time the home mounts. */
const updateLeterCompany = () => void storeData('compantTimestamp', String(Date.now()));

async function showCompany() {
  const snoozedAt = Number(await getData('compantTimestamp'));
  return !snoozedAt || Date.now() > snoozedAt + snoozePeriod;
}

export function AddCompanyNameComponent() {
  const dispatch = useAppDispatch();
  const hasName = useAppSelector(state => Boolean(state.authReducer.profileData?.co_name));
  const [isDue, setIsDue] = useState(false);
  const [addCompanyName, setAddCompanyName] = useState('');
  const { call, isPending } = useDirectCall();
  useEffect(() => void showCompany().then(setIsDue), []);
  if (hasName || !isDue) return null;

  const updateCompany = async (body: { co_name: string }) => {
    const { status } = await call(accountServices.newUpdateProfile, body);
    if (status !== 'success') return;
    setIsDue(false);
    dispatch(requestGetProfileData());
  };

  return (
    <View role="form" aria-label="Company name" style={[shared.block, shared.card, shared.centred, styles.card]}>
      <Heading>Add your Company name</Heading>
      <CustomTextInput
        placeholder="Enter your company name"
        value={addCompanyName}
        onChangeText={setAddCompanyName}
        style={styles.field}
      />
      <View style={[shared.row, styles.buttons]}>
        <CustomGradientButton
          title="Add Now"
          style={styles.add}
          textStyle={shared.buttonText}
          onPress={() => void updateCompany({ co_name: addCompanyName })}
        />
        <Touch hitSlop={12} onPress={updateLeterCompany}>
          <CustomText size={13} weight="Medium" color={colors.textBlue}>
            Update Later
          </CustomText>
        </Touch>
      </View>
      <Loader loading={isPending} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: heightPixels(16), height: heightPixels(187), overflow: 'hidden' },
  field: { width: widthPixels(280), minHeight: heightPixels(50) },
  buttons: { gap: widthPixels(28) },
  add: { width: widthPixels(100), height: heightPixels(36) },
});
