import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { colors } from '@/theme/colors';
import { Sellerdtailstyles as styles } from '../styles';

interface FactProps {
  label: string;
  icon?: ReactNode;
  value?: ReactNode;
  afterValue?: ReactNode;
}

/** A label over its value, as one of a row's equal columns. */
export const Fact = ({ label, icon, value, afterValue }: FactProps) => (
  <View style={styles.column}>
    <View style={styles.inline}>
      {icon}
      <CustomText size={12} weight="Medium" color={colors.darkBlue}>
        {label}
      </CustomText>
    </View>
    {!!value && (
      <View style={styles.inline}>
        <CustomText size={12} weight="Regular" color={colors.cyanBlue} style={styles.value}>
          {value}
        </CustomText>
        {afterValue}
      </View>
    )}
  </View>
);
