import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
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
      <Touch style={styles.previous} onPress={onBackPress}>
        <ArrowLeft size={18} color={colors.containsBlue} />
        <CustomText size={16} weight="Regular" color={colors.containsBlue}>
          Previous
        </CustomText>
      </Touch>
    )}
    <CustomGradientButton title={title} onPress={onPress} style={styles.next} textStyle={styles.nextText} />
  </View>
);

export const AvilabilityButton = (props: StepButtonsProps) => <StepButtons title="Save & Next" {...props} />;
export const AvilabilitySubmitButton = (props: StepButtonsProps) => <StepButtons title="Submit" {...props} />;
export const Button = AvilabilityButton;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: widthPixels(12), marginTop: heightPixels(8) },
  previous: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: widthPixels(6),
    borderWidth: 1,
    borderRadius: heightPixels(5),
    borderColor: colors.containsBlue,
  },
  next: { flex: 1 },
  nextText: { letterSpacing: 0 },
});
