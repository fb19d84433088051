import { StyleSheet, View } from 'react-native';

import { SellerImage } from '@/resources/SellerImage';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { Picture, type PictureSource } from '../base/Picture';

interface ProfileWithGradientBackgroundProps {
  /** An image source or URL. */
  profileImage?: PictureSource | string | null;
  /** How far the image overlaps the artwork, in points. */
  negativeImageMargin: number;
  isLive?: boolean;
}

/** A screen header: artwork with the seller's image on its lower edge. */
export function ProfileWithGradientBackground(props: ProfileWithGradientBackgroundProps) {
  const { profileImage, negativeImageMargin, isLive } = props;
  const source = typeof profileImage === 'string' ? { uri: profileImage } : profileImage;
  return (
    <>
      <View style={styles.artwork}>
        <SellerImage width={artworkWidth} height={artworkHeight} />
      </View>
      <View style={[styles.profile, { marginTop: artworkHeight - artworkShift - negativeImageMargin }]}>
        <Picture source={source} size={pictureSize} />
        {isLive && <View role="img" aria-label="Online" style={styles.live} />}
      </View>
    </>
  );
}

const artworkWidth = widthPixels(360);
const artworkHeight = widthPixels(180);
const artworkShift = heightPixels(56);
const pictureSize = widthPixels(127);

const styles = StyleSheet.create({
  artwork: { position: 'absolute', top: -artworkShift, right: 0, left: 0, zIndex: 1 },
  profile: { zIndex: 2 },
  live: {
    position: 'absolute',
    top: widthPixels(99),
    left: widthPixels(99),
    width: widthPixels(20),
    height: widthPixels(20),
    borderWidth: widthPixels(1.5),
    borderColor: colors.white,
    borderRadius: widthPixels(10),
    backgroundColor: tones.liveGreen,
  },
});
