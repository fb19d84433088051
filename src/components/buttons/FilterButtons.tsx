import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { CustomText } from '../base/CustomText';
import { Picture, type PictureSource } from '../base/Picture';
import { Touch } from '../base/Touch';
import { CustomGradientButton } from './CustomGradientButton';

interface FilterButton {
  title: string;
  icon?: PictureSource;
  /** Disabled and greyed out. */
  isOff?: boolean;
  onPress: () => void;
}

interface FilterButtonsProps {
  reset: FilterButton;
  apply: FilterButton;
  /** Renders the reset button filled too. */
  areAlike?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The reset and apply buttons of a filter form. */
export const FilterButtons = ({ reset, apply, areAlike, style }: FilterButtonsProps) => (
  <View style={[styles.row, style]}>
    {[reset, apply].map(({ title, icon, isOff, onPress }) => {
      const isWhite = title === reset.title && !areAlike;
      const color = isWhite ? colors.containsBlue : colors.white;
      return isOff ? (
        <Touch
          key={title}
          disabled
          activeOpacity={0.5}
          style={[styles.button, styles.off, !isWhite && styles.offFilled]}
        >
          <CustomText style={styles.text}>{title}</CustomText>
        </Touch>
      ) : (
        <CustomGradientButton
          key={title}
          title={title}
          isWhite={isWhite}
          style={styles.button}
          textStyle={[styles.text, { color }]}
          RightImage={icon && <Picture source={icon} size={widthPixels(16)} tintColor={color} />}
          onPress={onPress}
        />
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: commonLayouts.sideMargin,
    paddingHorizontal: commonLayouts.sideMargin,
    paddingVertical: heightPixels(12),
    backgroundColor: colors.white,
  },
  button: { flex: 1, width: 'auto', height: heightPixels(50), borderRadius: heightPixels(5) },
  off: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderColor: colors.OvGrey },
  offFilled: { backgroundColor: colors.OvGrey },
  text: { fontFamily: fonts.Medium, fontSize: scaledFont(15), letterSpacing: 0, color: colors.darkBlue },
});
