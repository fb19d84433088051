import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';
import { Touch } from '../base/Touch';

export interface CheckBoxProps {
  /** Said by screen readers; the host draws its text beside the box. */
  label: string;
  checked: boolean;
  onChange: (checked: boolean) => void;
}

export const CheckBox = ({ label, checked, onChange }: CheckBoxProps) => (
  <Touch
    role="checkbox"
    label={label}
    aria-checked={checked}
    hitSlop={(44 - size) / 2}
    onPress={() => onChange(!checked)}
  >
    <TickBox checked={checked} />
  </Touch>
);

/** The box alone, for a row that is pressed as a whole. */
export const TickBox = ({ checked }: { checked: boolean }) => (
  <View style={[styles.box, checked && styles.ticked]}>
    {checked && <Check size={size - 6} strokeWidth={3} color={colors.white} />}
  </View>
);

const size = widthPixels(20);

const styles = StyleSheet.create({
  box: {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 4,
    borderColor: colors.placeholder,
    backgroundColor: colors.white,
  },
  ticked: { borderColor: colors.tagOrange, backgroundColor: colors.tagOrange },
});
