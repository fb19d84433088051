import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { BackButton } from '@/components/buttons/BackButton';
import { Loader } from '@/components/placeholders/Loader';
import { images } from '@/constants/images';
import { useKeyboard } from '@/hooks/useKeyboard';
import { appVersion } from '@/platform/device';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { NewLoginstaticNumbers as numbers, NewLoginstyles as styles } from '../styles';

interface AuthFrameProps {
  logo?: 'OvLogoNewUpdated' | 'OnBordingOvLogo';
  /** An `AuthTitle`. */
  heading: ReactNode;
  /** The app's version at the bottom: always, or only while nothing is typed. */
  version?: 'always' | 'idle';
  /** Covers the screen; by default while the store waits for the service. */
  loading?: boolean;
  onBack?: () => void;
  children: ReactNode;
}

/** The layout of the sign-in screens: logo, heading, form. */
export function AuthFrame(props: AuthFrameProps) {
  const { logo = 'OvLogoNewUpdated', heading, version, loading, onBack, children } = props;
  const isWaiting = useAppSelector(state => state.apiReducer.loading);
  const isTyping = useKeyboard();

  return (
    <ScreenFrame background={colors.backgraundColorCateogry}>
      <CustomScrollView contentContainerStyle={styles.content}>
        <Picture source={images[logo]} size={numbers.logo} aria-label="Orvanta" />
        {heading}
        <View style={styles.form}>{children}</View>
        {onBack && (
          <View style={styles.back}>
            <BackButton source={images.NewBackArrow} onPress={onBack} />
          </View>
        )}
      </CustomScrollView>
      {version && !(version === 'idle' && isTyping) && (
        <CustomText style={styles.version}>{`Version : ${appVersion}`}</CustomText>
      )}
      <Loader loading={loading ?? isWaiting} />
    </ScreenFrame>
  );
}

interface AuthTitleProps {
  title: string;
  /** Parts of it may be texts of their own. */
  text: ReactNode;
}

export const AuthTitle = ({ title, text }: AuthTitleProps) => (
  <>
    <CustomText role="heading" style={styles.title}>
      {title}
    </CustomText>
    <CustomText style={styles.text}>{text}</CustomText>
  </>
);
