import { StyleSheet, View } from 'react-native';

import { CustomGradientButton } from '@/components/buttons/CustomGradientButton';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';

interface FooterButtonsProps {
  showWhiteButton?: boolean;
  titleIsWhite?: string;
  onIsWhitePress?: () => void;
  showGradientButton?: boolean;
  titleGradient?: string;
  onGradientPress?: () => void;
}

export function FooterButtonsComponent(props: FooterButtonsProps) {
  const { showWhiteButton, titleIsWhite, onIsWhitePress, showGradientButton, titleGradient, onGradientPress } = props;
  if (!showWhiteButton && !showGradientButton) return null;
  return (
    <View style={styles.row}>
      {showWhiteButton && (
        <CustomGradientButton
          isWhite
          title={titleIsWhite}
          style={styles.button}
          textStyle={styles.whiteText}
          onPress={onIsWhitePress}
        />
      )}
      {showGradientButton && (
        <CustomGradientButton
          title={titleGradient}
          style={styles.button}
          textStyle={styles.gradientText}
          onPress={onGradientPress}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: widthPixels(16),
    marginTop: heightPixels(19),
    marginBottom: heightPixels(30),
    marginHorizontal: widthPixels(16),
  },
  button: { flex: 1 },
  whiteText: { fontSize: scaledFont(14), letterSpacing: 0 },
  gradientText: { fontSize: scaledFont(16), letterSpacing: 0 },
});
