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
  disabled?: boolean;
  onPress: () => void;
}

interface FilterButtonsProps {
  reset: FilterButton;
  apply: FilterButton;
  isResetFilled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The reset and apply buttons of a filter form. */
export const FilterButtons = ({ reset, apply, isResetFilled, style }: FilterButtonsProps) => (
  <View style={[styles.row, style]}>
    {[reset, apply].map(({ title, icon, disabled, onPress }) => {
      const isWhite = title === reset.title && !isResetFilled;
      const color = isWhite ? colors.containsBlue : colors.white;
      return disabled ? (
        <Touch
          key={title}
          disabled
          activeOpacity={0.5}
          style={[styles.button, styles.disabled, !isWhite && styles.disabledFilled]}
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
  disabled: { alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderColor: colors.OvGrey },
  disabledFilled: { backgroundColor: colors.OvGrey },
  text: { fontFamily: fonts.Medium, fontSize: scaledFont(15), letterSpacing: 0, color: colors.darkBlue },
});
