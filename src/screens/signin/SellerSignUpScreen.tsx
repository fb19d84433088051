import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { CustomGradientButton } from '@/components/buttons/CustomGradientButton';
import { Header } from '@/components/headers/Header';
import { ProfileWithGradientBackground } from '@/components/headers/ProfileWithGradientBackground';
import { ModalPopup } from '@/components/overlays/ModalPopup';
import { Loader } from '@/components/placeholders/Loader';
import { textPlaceholder } from '@/constants/formTexts';
import { images } from '@/constants/images';
import { useRequest } from '@/hooks/useRequest';
import type { ScreenProps } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/state';
import { clearSellerRegistration, requestSellerRgistration } from '@/state/seller/slice';
import { colors } from '@/theme/colors';
import { buisnessTypeList } from '@/utils/business';
import { toggled } from '@/utils/records';
import type { FieldError } from '@/utils/validation';
import { BusinessDetails, BusinessType, CompanyDetails } from './parts/SellerSteps';
import { companyError, knownTypes, numbersError, type SellerForm, startingForm } from './sellerForm';
import { staticNumber, SelleSignupstyles as styles } from './styles/SelleSignup';

const lastStep = 3;

/** Registers the user's business in three steps. */
export function SellerSignUpScreen({ navigation }: ScreenProps<'SellerSignUpScreen'>) {
  const dispatch = useAppDispatch();
  const { send, isPending } = useRequest();
  const profile = useAppSelector(state => state.authReducer.profileData);
  const [step, setStep] = useState(1);
  const [types, setTypes] = useState(() => knownTypes(profile));
  const [form, setForm] = useState(() => startingForm(profile));
  const [error, setError] = useState<FieldError | null>(null);
  const [isRegistered, setIsRegistered] = useState(false);

  useEffect(() => () => void dispatch(clearSellerRegistration()), [dispatch]);

  const onCategoryPress = (type: string) => setTypes(toggled(types, type));

  const onChange = (changes: Partial<SellerForm>, title?: string) => {
    setForm({ ...form, ...changes });
    if (title && error?.errorOnTitle === title) setError(null);
  };

  const hanleonpress = async () => {
    const fieldError = [undefined, companyError(form), numbersError(form)][step - 1];
    setError(fieldError ?? null);
    if (fieldError) return;
    if (step < lastStep) return setStep(step + 1);
    const { secondLine: _unsent, ...fields } = form;
    const details = { mobile: profile?.default_mobile ?? '', ...fields, ...buisnessTypeList(types) };
    const { status } = await send(requestSellerRgistration(details));
    if (status === 'success') setIsRegistered(true);
    dispatch(clearSellerRegistration()); // also due when the screen was left before the response
  };

  return (
    <ScreenFrame
      header={
        <Header
          title={textPlaceholder.registerheader}
          onBackPress={() => (step > 1 ? setStep(step - 1) : navigation.goBack())}
        />
      }
    >
      <CustomScrollView contentContainerStyle={styles.content}>
        <ProfileWithGradientBackground profileImage={images.profile} negativeImageMargin={staticNumber.overlap} />
        <Heading size={18} style={styles.title}>
          {textPlaceholder.setuptext}
        </Heading>
        <CustomText size={14} weight="Regular" color={colors.cyanBlue} style={[styles.text, styles.centred]}>
          {textPlaceholder.buyerstext}
        </CustomText>

        <View style={styles.progressTexts}>
          <CustomText size={12} weight="Medium" color={colors.cyanBlue}>{`${step * 25}%`}</CustomText>
          <CustomText
            size={12}
            weight="Medium"
            color={colors.cyanBlue}
          >{`${step} of ${lastStep} Completed`}</CustomText>
        </View>
        <View style={styles.track}>
          <View style={[styles.progress, { width: `${step * 25}%` }]} />
        </View>

        <View style={styles.step}>
          {step === 1 && (
            <BusinessType
              types={types}
              onCategoryPress={onCategoryPress}
              hasLogistics={form.logistic}
              setHasLogistics={logistic => onChange({ logistic })}
            />
          )}
          {step === 2 && <CompanyDetails form={form} onChange={onChange} error={error} />}
          {step === lastStep && <BusinessDetails form={form} onChange={onChange} error={error} />}
        </View>
        {types.length > 0 && (
          <CustomGradientButton
            title={step < lastStep ? 'CONTINUE' : 'FINISH'}
            style={styles.button}
            textStyle={styles.buttonText}
            onPress={() => void hanleonpress()}
          />
        )}
      </CustomScrollView>
      <Loader loading={isPending} />
      <ModalPopup visible={isRegistered}>
        <View style={styles.popup}>
          <Picture source={images.check} size={staticNumber.check} />
          <CustomText size={16} weight="Medium" color={colors.darkBlue} style={styles.popupText}>
            {'Congratulations registration was successfully '}
          </CustomText>
          <CustomGradientButton
            title="OK"
            style={styles.popupButton}
            onPress={() => {
              setIsRegistered(false);
              navigation.goBack();
            }}
          />
        </View>
      </ModalPopup>
    </ScreenFrame>
  );
}
