import { useState } from 'react';
import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Header } from '@/components/headers/Header';
import { Loader } from '@/components/placeholders/Loader';
import { images } from '@/constants/images';
import { useDirectCall } from '@/hooks/useDirectCall';
import type { ScreenProps } from '@/navigation';
import { accountServices } from '@/services/account';
import { useAppStore } from '@/state';
import { requestGetProfileData } from '@/state/auth/slice';
import { tones } from '@/theme/tones';
import { finishRegistration } from './finishSignIn';
import { AddProductComponent } from './parts/AddProductComponent';
import { StatutoryDetails, type StatutoryNumbers } from './parts/StatutoryDetails';
import { SegregationAddGstinstaticNumbers as numbers, SegregationAddGstinstyles as styles } from './styles';

/** A new seller's setup: first products, then statutory numbers. */
export function SegregationAddGstinScreen({ navigation }: ScreenProps<'SegregationAddGstinScreen'>) {
  const store = useAppStore();
  const { call, isPending } = useDirectCall();
  const [isLoading, setIsLoding] = useState(false);
  const [hasProducts, setShowAddProduct] = useState(false);

  const handleSellerRegistration = async (details: StatutoryNumbers) => {
    const { status } = await call(accountServices.newUpdateProfile, details);
    if (status !== 'success') return;
    store.dispatch(requestGetProfileData());
    finishRegistration(store);
  };

  return (
    <ScreenFrame
      background={tones.registrationPage}
      header={<Header backgroundColor={tones.registrationPage} onBackPress={() => navigation.goBack()} />}
    >
      <CustomText role="heading" size={20} weight="SemiBold" color={tones.stepOrange} style={styles.title}>
        Add GSTIN
      </CustomText>
      <View role="img" aria-label={`Step ${hasProducts ? 2 : 1} of 2`} style={styles.steps}>
        <Picture source={images.GreenNewCircleImage} size={numbers.marker} />
        <View style={styles.stepLine} />
        {hasProducts ? (
          <Picture source={images.GreenNewCircleImage} size={numbers.marker} />
        ) : (
          <View style={styles.step}>
            <CustomText size={14} weight="SemiBold" color={tones.stepOrange}>
              2
            </CustomText>
          </View>
        )}
      </View>
      {hasProducts ? (
        <StatutoryDetails handleSellerRegistration={handleSellerRegistration} />
      ) : (
        <AddProductComponent setIsLoding={setIsLoding} setShowAddProduct={setShowAddProduct} />
      )}
      <Loader loading={isLoading || isPending} />
    </ScreenFrame>
  );
}
