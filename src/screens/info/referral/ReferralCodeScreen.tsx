import { useState } from 'react';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { CustomGradientButton } from '@/components/buttons/CustomGradientButton';
import { Header } from '@/components/headers/Header';
import { CustomTextInput } from '@/components/inputs/CustomTextInput';
import { ModalPopup } from '@/components/overlays/ModalPopup';
import { PopupCard } from '@/components/overlays/PopupCard';
import { images } from '@/constants/images';
import type { ScreenProps } from '@/navigation';
import { colors } from '@/theme/colors';
import { ReferralCodestyles as styles } from '../styles/Referral';

const label = 'Enter your referral code below';

/** A preview of the feature: no service checks the code, and no screen leads here. */
export function ReferralCodeScreen({ navigation }: ScreenProps<'ReferralCodeScreen'>) {
  const [code, setCode] = useState('');
  const [showsReward, setShowsReward] = useState(false);
  const onModalPopupShow = () => setShowsReward(true);
  const onModalPopupHide = () => setShowsReward(false);

  return (
    <ScreenFrame header={<Header title="Referral Code" onBackPress={() => navigation.goBack()} />}>
      <CustomScrollView contentContainerStyle={styles.content}>
        <Picture source={images.RewardMainImage} style={styles.picture} />
        <CustomText size={14} weight="Medium" color={colors.darkBlue}>
          {label}
        </CustomText>
        <CustomTextInput aria-label={label} value={code} onChangeText={setCode} />
        <CustomGradientButton
          title="Apply"
          style={styles.apply}
          textStyle={styles.applyText}
          onPress={onModalPopupShow}
        />
      </CustomScrollView>
      <ModalPopup visible={showsReward}>
        <RewardsModalPopup onOkPress={onModalPopupHide} />
      </ModalPopup>
    </ScreenFrame>
  );
}

const bold = { weight: 'Bold', color: colors.darkBlue } as const;

const RewardsModalPopup = ({ onOkPress }: { onOkPress: () => void }) => (
  <PopupCard
    drawing={<Picture source={images.RewardsModalPopupImage} style={styles.rewardPicture} />}
    style={styles.reward}
    title="Congratulations!"
    text={
      <>
        {'You have earned '}
        <CustomText {...bold}>1000 points</CustomText>
        {'  and '}
        <CustomText {...bold}>2 Buy Trade Leads</CustomText>
      </>
    }
    buttons={[{ title: 'OK', onPress: onOkPress }]}
  />
);
