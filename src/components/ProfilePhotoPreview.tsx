import X from 'lucide-react-native/icons/x';
import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

import type { AppState } from '../state/store';
import { colors } from '../theme/colors';
import { commonLayouts, heightPixels, screenHeight, screenWidth, widthPixels } from '../theme/scaling';
import { Picture } from './Picture';
import { Touch } from './Touch';

export interface ProfilePhotoPreviewProps {
  isShow?: boolean;
  setIsShow: (isShow: boolean) => void;
}

/** The user's own photo over the whole screen, from a host that is inset by the side margin. */
export function ProfilePhotoPreview({ isShow, setIsShow }: ProfilePhotoPreviewProps) {
  const photo = useSelector((state: AppState) => state.authReducer.profileData?.user_image);
  const [isDrawn, setIsDrawn] = useState(false);
  const [progress] = useState(() => new Animated.Value(0));
  if (isShow && !isDrawn) setIsDrawn(true);

  useEffect(() => {
    const change = Animated.timing(progress, {
      toValue: isShow ? 1 : 0,
      duration: 300,
      useNativeDriver: Platform.OS !== 'web',
    });
    change.start(({ finished }) => finished && !isShow && setIsDrawn(false));
    return () => change.stop();
  }, [isShow, progress]);

  if (!isDrawn) return null;
  return (
    <Animated.View role="dialog" aria-label="Profile photo" style={[styles.layer, { opacity: progress }]}>
      <Animated.View style={[styles.column, { transform: [{ scale: progress }] }]}>
        <Touch label="Close" dimmed={0} reach={10} style={styles.close} onPress={() => setIsShow(false)}>
          <X size={heightPixels(24)} color={colors.black} />
        </Touch>
        <Picture source={photo ? { uri: `data:image/png;base64,${photo}` } : null} style={styles.photo} />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: -commonLayouts.sideMargin,
    left: -commonLayouts.sideMargin,
    zIndex: 1000,
    width: screenWidth,
    height: screenHeight,
    justifyContent: 'center',
    backgroundColor: colors.black,
  },
  column: { width: '100%', alignItems: 'flex-end', marginBottom: heightPixels(250) },
  close: {
    width: heightPixels(24),
    height: heightPixels(24),
    margin: widthPixels(10),
    backgroundColor: colors.white,
  },
  photo: { width: '100%', aspectRatio: 1 },
});
