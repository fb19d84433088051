import { StyleSheet } from 'react-native';

import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import { LinearGradient } from '@/platform/gradient';
import { RisingArrows } from '@/resources/RisingArrows';
import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';

interface CentreButtonProps {
  isSheetOpen: boolean;
  onPress: () => void;
}

export const CentreButton = ({ isSheetOpen, onPress }: CentreButtonProps) => (
  <Touch label="OV Services" aria-expanded={isSheetOpen} activeOpacity={1} style={styles.circle} onPress={onPress}>
    <LinearGradient
      colors={[colors.white, tones.centreButton]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.face}
    >
      {isSheetOpen ? <Picture source={images.GreyCrossImage} size={widthPixels(32)} /> : <RisingArrows />}
    </LinearGradient>
  </Touch>
);

const size = widthPixels(52);

const styles = StyleSheet.create({
  circle: {
    position: 'absolute',
    bottom: widthPixels(34),
    alignSelf: 'center',
    width: size,
    height: size,
    borderRadius: size / 2,
    boxShadow: `0 2px 6px ${colors.black}33`,
  },
  face: {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: size / 2,
  },
});
