import { StyleSheet, View } from 'react-native';

import { CustomGradientButton, type CustomGradientButtonProps } from '@/components/buttons/CustomGradientButton';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';

/** The row at the bottom of a sheet. Of two buttons, the first is the outlined one. */
export const SheetButtons = ({ buttons }: { buttons: CustomGradientButtonProps[] }) => (
  <View style={styles.row}>
    {buttons.map((button, index) => (
      <CustomGradientButton
        key={button.title}
        {...button}
        isWhite={index < buttons.length - 1}
        style={styles.button}
        textStyle={styles.text}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: widthPixels(12),
    paddingHorizontal: commonLayouts.sideMargin,
    paddingVertical: heightPixels(12),
  },
  button: { flex: 1, width: 'auto', height: heightPixels(46) },
  text: { fontSize: scaledFont(14), letterSpacing: 0 },
});
