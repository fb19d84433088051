import { StyleSheet } from 'react-native';

import { images } from '@/constants/images';
import { type PickedPicture, pickPicture } from '@/platform/picture';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, scaledFont, screenHeight, widthPixels } from '@/theme/scaling';
import { CustomText } from '../base/CustomText';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { Sheet } from './Sheet';

const sources = [
  { from: 'camera', name: 'Camera', icon: images.Camera },
  { from: 'library', name: 'Gallery', icon: images.gallery },
] as const;

type PictureSourceName = (typeof sources)[number]['name'];

export interface PictureSheetProps {
  visible: boolean;
  onClose: () => void;
  /** The sheet closes by itself, unless the user came back without a picture. */
  onPick: (picture: PickedPicture) => void;
  onFailure?: (error: Error, source: PictureSourceName) => void;
  /** What the picture is cut to. */
  size?: { width: number; height: number };
  libraryTitle?: string;
}

/** Asks where a picture comes from, and gets it there. */
export function PictureSheet({ visible, onClose, onPick, onFailure, size, libraryTitle }: PictureSheetProps) {
  const choose = async ({ from, name }: (typeof sources)[number]) => {
    try {
      const picture = await pickPicture(from, size);
      if (!picture) return;
      onPick(picture);
      onClose();
    } catch (error) {
      onFailure?.(error as Error, name);
    }
  };

  return (
    <Sheet visible={visible} height={screenHeight / 4} hasGrip style={styles.sources} onClose={onClose}>
      {sources.map(source => (
        <Touch key={source.from} style={styles.source} onPress={() => choose(source)}>
          <Picture source={source.icon} size={iconSize} />
          <CustomText style={styles.name}>{(source.from === 'library' && libraryTitle) || source.name}</CustomText>
        </Touch>
      ))}
    </Sheet>
  );
}

const iconSize = widthPixels(56);

const styles = StyleSheet.create({
  sources: { flexDirection: 'row', justifyContent: 'space-evenly', alignItems: 'center' },
  source: { alignItems: 'center', gap: heightPixels(8), minWidth: widthPixels(96) },
  name: { fontFamily: fonts.Medium, fontSize: scaledFont(14), color: colors.darkBlue },
});
