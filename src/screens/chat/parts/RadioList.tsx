import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import type { LabelledValue } from '@/services/inquiry';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';

interface RadioListProps {
  options: LabelledValue[];
  chosen: string;
  onChoose: (value: string) => void;
  /** Colour of the filled ring. */
  color: string;
  /** In design units. */
  rowHeight?: number;
}

export const RadioList = ({ options, chosen, onChoose, color, rowHeight = 44 }: RadioListProps) => (
  <View role="radiogroup">
    {options.map(({ label, value }) => (
      <Touch
        key={value}
        role="radio"
        aria-checked={value === chosen}
        style={[styles.row, { minHeight: heightPixels(rowHeight) }]}
        onPress={() => onChoose(value)}
      >
        <View style={[styles.ring, value === chosen && { borderColor: color }]}>
          {value === chosen && <View style={[styles.dot, { backgroundColor: color }]} />}
        </View>
        <CustomText size={14} weight="Regular" color={colors.darkBlue} style={styles.label}>
          {label}
        </CustomText>
      </Touch>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(12), paddingVertical: heightPixels(4) },
  ring: { width: 20, height: 20, padding: 3, borderWidth: 2, borderRadius: 10, borderColor: colors.textBlackLight },
  dot: { flex: 1, borderRadius: 5 },
  label: { flex: 1 },
});
