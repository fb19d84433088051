import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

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
  /** Replaces the ring. */
  radio?: (isChosen: boolean) => ReactNode;
  /** In design units. */
  rowHeight?: number;
  rowStyle?: StyleProp<ViewStyle>;
  horizontal?: boolean;
}

export const RadioList = ({ options, chosen, onChoose, rowHeight = 44, ...look }: RadioListProps) => (
  <View role="radiogroup" style={look.horizontal && styles.horizontal}>
    {options.map(({ label, value }) => (
      <Touch
        key={value}
        role="radio"
        aria-checked={value === chosen}
        style={[styles.row, { minHeight: heightPixels(rowHeight) }, look.rowStyle]}
        onPress={() => onChoose(value)}
      >
        {look.radio?.(value === chosen) ?? (
          <View style={[styles.ring, value === chosen && { borderColor: look.color }]}>
            {value === chosen && <View style={[styles.dot, { backgroundColor: look.color }]} />}
          </View>
        )}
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
