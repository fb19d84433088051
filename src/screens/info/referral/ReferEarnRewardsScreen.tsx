import { View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Touch } from '@/components/base/Touch';
import { SubmitButton } from '@/components/buttons/SubmitButton';
import { Header } from '@/components/headers/Header';
import { images } from '@/constants/images';
import type { ScreenProps } from '@/navigation';
import { copy } from '@/platform/clipboard';
import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';
import { shareMessage, showToast } from '@/utils/handOff';
import { ReferEarnRewardsstyles as styles } from '../styles/Referral';

/** No service issues codes yet. */
const sampleCode = 'OV48201736';

const steps = [
  { picture: images.ShareFreindImage, label: 'Share your code with friends' },
  { picture: images.RewardsCircle, label: 'Get your friends successfully registered' },
  { picture: images.RewardsCoin, label: 'Earn reward points' },
];

const text = { size: 14, weight: 'Regular', color: colors.darkBlue } as const;
const bold = { ...text, weight: 'Bold' } as const;

async function copyToClipboard() {
  showToast((await copy(sampleCode)) ? 'Referral code copied!' : 'Something went wrong!');
}

export const ReferEarnRewardsScreen = ({ navigation }: ScreenProps<'ReferEarnRewardsScreen'>) => (
  <ScreenFrame header={<Header title="Refer & Earn Rewards" onBackPress={() => navigation.goBack()} />}>
    <CustomScrollView contentContainerStyle={styles.content}>
      <RewardsBuyLeadDescp />
      <RewardsReferralCode />
      <ShareItem />
    </CustomScrollView>
    <SubmitButton title="Share Code" onPress={() => void shareMessage(sampleCode)} />
  </ScreenFrame>
);

const RewardsBuyLeadDescp = () => (
  <>
    <Picture source={images.RewardMainImage} style={styles.picture} />
    <CustomText {...text} style={styles.centred}>
      {'Share this code with a friend and become eligible for '}
      <CustomText {...bold}>1,000 points</CustomText>
      {' and '}
      <CustomText {...bold}>2 buy trade leads</CustomText>
      {' for each successful referral.'}
    </CustomText>
  </>
);

const RewardsReferralCode = () => (
  <View style={styles.codeBox}>
    <CustomText {...text} size={18} weight="SemiBold">
      {sampleCode}
    </CustomText>
    <Touch hitSlop={14} onPress={() => void copyToClipboard()}>
      <CustomText size={12} weight="Medium" color={colors.tagBlue}>
        Tap to copy
      </CustomText>
    </Touch>
  </View>
);

const ShareItem = () => (
  <>
    <Heading>How to Refer?</Heading>
    <View style={styles.steps}>
      {steps.map(({ picture, label }) => (
        <View key={label} style={styles.step}>
          <Picture source={picture} size={widthPixels(32)} />
          <CustomText {...text} style={styles.stepText}>
            {label}
          </CustomText>
        </View>
      ))}
    </View>
  </>
);
