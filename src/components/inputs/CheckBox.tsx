import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';
import { Touch } from '../base/Touch';

interface CheckBoxProps {
  /** Accessible name; the parent renders the visible label. */
  label: string;
  checked: boolean;
  onChange: (checked: boolean) => void;
  /** Fill colour when checked. */
  color?: string;
}

export const CheckBox = ({ label, checked, onChange, color }: CheckBoxProps) => (
  <Touch
    role="checkbox"
    label={label}
    aria-checked={checked}
    hitSlop={(44 - size) / 2}
    onPress={() => onChange(!checked)}
  >
    <TickBox checked={checked} color={color} />
  </Touch>
);

/** Just the box, for rows that are pressable as a whole. */
export const TickBox = ({ checked, color = colors.tagOrange }: Pick<CheckBoxProps, 'checked' | 'color'>) => (
  <View style={[styles.box, checked && { borderColor: color, backgroundColor: color }]}>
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
});
