import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';

import { CustomScrollView } from '../../../components/containers';
import { CustomText } from '../../../components/CustomText';
import { IconButton } from '../../../components/IconButton';
import { Loader } from '../../../components/Loader';
import { Picture } from '../../../components/Picture';
import { images } from '../../../constants/images';
import { useKeyboard } from '../../../hooks/useKeyboard';
import { appVersion } from '../../../platform/device';
import { useAppSelector } from '../../../state';
import { colors } from '../../../theme/colors';
import { fonts } from '../../../theme/fonts';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '../../../theme/scaling';

interface AuthFrameProps {
  logo?: 'OvLogoNewUpdated' | 'OnBordingOvLogo';
  title: string;
  /** Stands under the title; parts of it may be texts of their own. */
  text: ReactNode;
  /** The app's version at the bottom: always, or only while nothing is typed. */
  version?: 'always' | 'idle';
  /** Covers the screen; by default while the store waits for the service. */
  loading?: boolean;
  onBack?: () => void;
  children: ReactNode;
}

/** The page on which everything before the home stands: logo, heading, form. */
export function AuthFrame(props: AuthFrameProps) {
  const { logo = 'OvLogoNewUpdated', title, text, version, loading, onBack, children } = props;
  const isWaiting = useAppSelector(state => state.apiReducer.loading);
  const isTyping = useKeyboard();

  return (
    <View style={styles.page}>
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <CustomScrollView contentContainerStyle={styles.content}>
          {onBack && (
            <View style={styles.back}>
              <IconButton label="Back" source={images.NewBackArrow} onPress={onBack} />
            </View>
          )}
          <Picture source={images[logo]} size={widthPixels(102)} aria-label="Orvanta" />
          <CustomText role="heading" style={styles.title}>
            {title}
          </CustomText>
          <CustomText style={styles.text}>{text}</CustomText>
          <View style={styles.form}>{children}</View>
        </CustomScrollView>
        {version && !(version === 'idle' && isTyping) && (
          <CustomText style={styles.version}>Version : {appVersion}</CustomText>
        )}
      </KeyboardAvoidingView>
      <Loader loading={loading ?? isWaiting} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.backgraundColorCateogry },
  content: { alignItems: 'center', paddingTop: heightPixels(45), paddingBottom: heightPixels(24) },
  back: { position: 'absolute', top: heightPixels(16), left: commonLayouts.sideMargin },
  title: {
    marginTop: heightPixels(20),
    fontFamily: fonts.SemiBold,
    fontSize: scaledFont(18),
    textAlign: 'center',
    color: colors.darkBlue,
  },
  text: {
    maxWidth: widthPixels(296),
    marginTop: heightPixels(6),
    fontFamily: fonts.Regular,
    fontSize: scaledFont(14),
    lineHeight: scaledFont(21),
    textAlign: 'center',
    color: colors.cyanBlue,
  },
  form: { width: widthPixels(328), marginTop: heightPixels(28) },
  version: {
    paddingVertical: heightPixels(14),
    fontFamily: fonts.Regular,
    fontSize: scaledFont(14),
    textAlign: 'center',
    color: colors.cyanBlue,
  },
});
