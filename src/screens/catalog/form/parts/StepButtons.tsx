import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { StyleSheet, View } from 'react-native';

import { CustomGradientButton } from '@/components/buttons/CustomGradientButton';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';

export interface StepButtonsProps {
  onPress: () => void;
  /** Adds "Previous". */
  onBackPress?: () => void;
}

const StepButtons = ({ title, onPress, onBackPress }: StepButtonsProps & { title: string }) => (
  <View style={styles.row}>
    {onBackPress && (
      <CustomGradientButton
        isWhite
        title="Previous"
        LeftImage={<ArrowLeft size={18} color={colors.containsBlue} />}
        onPress={onBackPress}
        style={styles.button}
        textStyle={styles.text}
      />
    )}
    <CustomGradientButton title={title} onPress={onPress} style={styles.button} textStyle={styles.text} />
  </View>
);

export const AvilabilityButton = (props: StepButtonsProps) => <StepButtons title="Save & Next" {...props} />;
export const AvilabilitySubmitButton = (props: StepButtonsProps) => <StepButtons title="Submit" {...props} />;
export const Button = AvilabilityButton;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: widthPixels(12), marginTop: heightPixels(8) },
  button: { flex: 1 },
  text: { letterSpacing: 0 },
});
