import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import { useKeyboard } from '@/hooks/useKeyboard';
import { appVersion } from '@/platform/device';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { CustomScrollView } from '../base/containers';
import { CustomText } from '../base/CustomText';
import { Heading } from '../base/Heading';
import { Picture } from '../base/Picture';
import { ScreenFrame } from '../base/ScreenFrame';
import { BackButton } from '../buttons/BackButton';
import { Loader } from '../placeholders/Loader';

export interface AuthFrameProps {
  logo?: 'OvLogoNewUpdated' | 'OnBordingOvLogo';
  /** An `AuthTitle`. */
  heading: ReactNode;
  /** The app's version at the bottom: always, or only while the keyboard is closed. */
  version?: 'always' | 'idle';
  /** Shows the loader. Follows the store's loading flag by default. */
  loading?: boolean;
  onBack?: () => void;
  children: ReactNode;
}

/** The layout of the sign-in and code screens: logo, heading, form. */
export function AuthFrame(props: AuthFrameProps) {
  const { logo = 'OvLogoNewUpdated', heading, version, loading, onBack, children } = props;
  const isWaiting = useAppSelector(state => state.apiReducer.loading);
  const isTyping = useKeyboard();

  return (
    <ScreenFrame background={colors.backgraundColorCateogry}>
      <CustomScrollView contentContainerStyle={styles.content}>
        <Picture source={images[logo]} size={widthPixels(102)} aria-label="Orvanta" />
        {heading}
        <View style={styles.form}>{children}</View>
        {onBack && (
          <View style={styles.back}>
            <BackButton source={images.NewBackArrow} onPress={onBack} />
          </View>
        )}
      </CustomScrollView>
      {version && !(version === 'idle' && isTyping) && (
        <CustomText
          size={14}
          weight="Regular"
          color={colors.cyanBlue}
          style={styles.version}
        >{`Version : ${appVersion}`}</CustomText>
      )}
      <Loader loading={loading ?? isWaiting} />
    </ScreenFrame>
  );
}

interface AuthTitleProps {
  title: string;
  /** May contain nested `Text` elements. */
  text: ReactNode;
}

export const AuthTitle = ({ title, text }: AuthTitleProps) => (
  <>
    <Heading size={18} style={styles.title}>
      {title}
    </Heading>
    <CustomText size={14} weight="Regular" color={colors.cyanBlue} style={styles.text}>
      {text}
    </CustomText>
  </>
);

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    minHeight: heightPixels(502),
    paddingTop: heightPixels(45),
    paddingBottom: heightPixels(24),
  },
  back: { position: 'absolute', top: heightPixels(16), left: commonLayouts.sideMargin },
  title: { marginTop: heightPixels(20), textAlign: 'center' },
  text: { maxWidth: widthPixels(296), marginTop: heightPixels(6), lineHeight: scaledFont(21), textAlign: 'center' },
  form: { width: widthPixels(328), marginTop: heightPixels(28) },
  version: { paddingVertical: heightPixels(14), textAlign: 'center' },
});
