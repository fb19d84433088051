import { StyleSheet, View } from 'react-native';

import type { LabelledValue } from '@/services/inquiry';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { CustomText } from '../base/CustomText';
import { Touch } from '../base/Touch';

interface RadioListProps {
  options: LabelledValue[];
  chosen: string;
  onChoose: (value: string) => void;
  /** Colour of the filled ring. */
  color: string;
  /** In design units. */
  rowHeight?: number;
  horizontal?: boolean;
}

export const RadioList = ({ options, chosen, onChoose, color, rowHeight = 44, horizontal }: RadioListProps) => (
  <View role="radiogroup" style={horizontal && styles.horizontal}>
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
  horizontal: { flexDirection: 'row', gap: widthPixels(32) },
  row: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(12), paddingVertical: heightPixels(4) },
  ring: { width: 20, height: 20, padding: 3, borderWidth: 2, borderRadius: 10, borderColor: colors.textBlackLight },
  dot: { flex: 1, borderRadius: 5 },
  label: { flexShrink: 1 },
});
