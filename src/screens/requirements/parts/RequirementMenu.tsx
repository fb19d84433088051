import { Pressable, StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { AppModal } from '@/components/overlays/AppModal';
import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, screenHeight, widthPixels } from '@/theme/scaling';

const entries = [
  { change: 'fulfil', title: 'Mark as Fulfilled' },
  { change: 'delete', title: 'Delete' },
] as const;

export type RequirementChange = (typeof entries)[number]['change'];

interface RequirementMenuProps {
  /** The lower edge of the trigger, in window coordinates. */
  top: number;
  onChoose: (change: RequirementChange) => void;
  onClose: () => void;
}

export const RequirementMenu = ({ top, onChoose, onClose }: RequirementMenuProps) => (
  <AppModal onRequestClose={onClose}>
    <Pressable role="button" aria-label="Close menu" style={StyleSheet.absoluteFill} onPress={onClose} />
    <View role="menu" style={[styles.menu, { top: Math.min(top, lowestTop) }]}>
      {entries.map(({ change, title }) => (
        <Touch key={change} role="menuitem" style={styles.entry} onPress={() => onChoose(change)}>
          <Picture source={images.TooltipCorrectImage} size={widthPixels(14)} />
          <CustomText size={13} weight="Regular" color={colors.darkBlue}>
            {title}
          </CustomText>
        </Touch>
      ))}
    </View>
  </AppModal>
);

const entryHeight = heightPixels(44);
const lowestTop = screenHeight - (entries.length + 1) * entryHeight;

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    right: commonLayouts.sideMargin,
    borderRadius: 8,
    backgroundColor: colors.white,
    boxShadow: `0 2px 10px ${colors.black}33`,
  },
  entry: {
    height: entryHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(10),
    paddingHorizontal: widthPixels(14),
  },
});
