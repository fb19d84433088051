import { StyleSheet } from 'react-native';

import { images } from '@/constants/images';
import type { PickedPicture } from '@/platform/picture';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, screenHeight, widthPixels } from '@/theme/scaling';
import { type PhotoOptions, type PhotoSource, pickPhoto } from '@/utils/photo';
import { CustomText } from '../base/CustomText';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { Sheet } from './Sheet';

const sources = [
  { name: 'Camera', icon: images.Camera },
  { name: 'Gallery', icon: images.gallery },
] as const;

interface PictureSheetProps extends PhotoOptions {
  visible: boolean;
  onClose: () => void;
  /** The sheet closes after a pick, and stays open when the picker is cancelled or fails. */
  onPick: (picture: PickedPicture) => void;
  libraryTitle?: string;
}

/** Offers the camera and the gallery. */
export function PictureSheet({ visible, onClose, onPick, libraryTitle, ...options }: PictureSheetProps) {
  const choose = async (source: PhotoSource) => {
    const picture = await pickPhoto(source, options);
    if (!picture) return;
    onPick(picture);
    onClose();
  };

  return (
    <Sheet
      label="Choose a photo"
      visible={visible}
      height={screenHeight / 4}
      hasGrip
      style={styles.sources}
      onClose={onClose}
    >
      {sources.map(source => (
        <Touch key={source.name} style={styles.source} onPress={() => void choose(source.name)}>
          <Picture source={source.icon} size={iconSize} />
          <CustomText size={14} weight="Medium" color={colors.darkBlue}>
            {(source.name === 'Gallery' && libraryTitle) || source.name}
          </CustomText>
        </Touch>
      ))}
    </Sheet>
  );
}

const iconSize = widthPixels(44);

const styles = StyleSheet.create({
  sources: { justifyContent: 'center', paddingHorizontal: commonLayouts.sideMargin },
  source: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(16), minHeight: heightPixels(64) },
});
