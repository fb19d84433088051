import X from 'lucide-react-native/icons/x';
import { Animated, StyleSheet } from 'react-native';

import { useSlide } from '@/hooks/useSlide';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, screenHeight, screenWidth, widthPixels } from '@/theme/scaling';
import { base64Image } from '@/utils/text';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';

interface ProfilePhotoPreviewProps {
  isShow?: boolean;
  setIsShow: (isShow: boolean) => void;
}

/** A full-screen preview of the user's photo. Assumes a parent that is inset by the side margin. */
export function ProfilePhotoPreview({ isShow, setIsShow }: ProfilePhotoPreviewProps) {
  const photo = useAppSelector(state => state.authReducer.profileData?.user_image);
  const { progress, isMounted } = useSlide(!!isShow, 300);
  if (!isMounted) return null;
  return (
    <Animated.View role="dialog" aria-label="Profile photo" style={[styles.layer, { opacity: progress }]}>
      <Animated.View style={[styles.column, { transform: [{ scale: progress }] }]}>
        <Touch label="Close" activeOpacity={0} hitSlop={10} style={styles.close} onPress={() => setIsShow(false)}>
          <X size={heightPixels(24)} color={colors.black} />
        </Touch>
        <Picture source={base64Image(photo)} style={styles.photo} />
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
