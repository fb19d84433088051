import { useState } from 'react';
import { View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Tag } from '@/components/base/Tag';
import { Touch } from '@/components/base/Touch';
import { CoachMark } from '@/components/coachMarks/CoachMark';
import { images } from '@/constants/images';
import { open, type ScreenProps, targets } from '@/navigation';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { base64Image } from '@/utils/text';
import { ProfileSummary } from '../parts/ProfileSummary';
import { AccountSettingstaticNumber as numbers, AccountSettingstyles as styles } from '../styles/AccountSetting';
import { SettingOptions } from './SettingOptions';
import { useAccountMenu } from './useAccountMenu';

/** The buyers' account tab. In the seller view it is a screen of the account stack instead. */
export function AccountSettingScreen({ navigation }: ScreenProps<'AccountSettingScreen'>) {
  const { sellerView, sections, coachMark, onAccountSettingOptionsPress } = useAccountMenu();
  const [openHeading, setOpenHeading] = useState('');

  const heading = (
    <CustomText role="heading" size={16} weight="Bold" color={colors.darkBlue}>
      Account
    </CustomText>
  );

  return (
    <ScreenFrame>
      <CustomScrollView contentContainerStyle={styles.content}>
        {sellerView ? (
          <Touch label="Back" style={styles.heading} onPress={() => navigation.goBack()}>
            <Picture source={images.backArrowOutline} size={numbers.backArrow} />
            {heading}
          </Touch>
        ) : (
          <View style={styles.heading}>{heading}</View>
        )}
        <ProfileBlock />
        {sections.map(section => (
          <SettingOptions
            key={section.heading}
            section={section}
            isOpen={section.heading === openHeading}
            onOpen={setOpenHeading}
            onSelect={onAccountSettingOptionsPress}
          />
        ))}
      </CustomScrollView>
      <CoachMark {...coachMark} />
    </ScreenFrame>
  );
}

function ProfileBlock() {
  const photo = useAppSelector(state => state.authReducer.profileData?.user_image);
  return (
    <View style={styles.profile}>
      <Picture source={base64Image(photo)} fallback={images.UserBlankCircle} contentFit="cover" style={styles.photo} />
      <Touch style={styles.summary} onPress={() => open(targets.profile)}>
        <ProfileSummary>
          <Tag title="Active" tagColor={colors.white} tagStyle={styles.activeTag} />
        </ProfileSummary>
      </Touch>
    </View>
  );
}
