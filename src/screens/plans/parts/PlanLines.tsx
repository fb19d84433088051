import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import type { PlanOption } from '@/constants/plans';
import { colors } from '@/theme/colors';
import { Planscreenstyles as styles, tagcolor } from '../styles/Planscreen';

export const Bar = () => <View style={styles.bar} />;

export const PlanName = ({ name, detail, children }: { name: string; detail: string; children?: ReactNode }) => (
  <View style={styles.row}>
    <CustomText size={16} weight="SemiBold" color={colors.darkBlue}>
      {name}
    </CustomText>
    <Bar />
    <CustomText size={14} weight="Regular" color={colors.cyanBlue}>
      {detail}
    </CustomText>
    {children}
  </View>
);

export const PlanPrice = ({ plan, showsListPrice }: { plan: PlanOption; showsListPrice?: boolean }) => (
  <View style={styles.row}>
    <CustomText size={20} weight="SemiBold" color={colors.darkBlue}>
      ₹ {plan.planRupess}
    </CustomText>
    {showsListPrice && (
      <CustomText size={14} weight="Regular" color={colors.textBlackLight} style={styles.listPrice}>
        {plan.planOff}
      </CustomText>
    )}
    {!!plan.planDiscount && (
      <>
        <Bar />
        <CustomText size={14} weight="Medium" color={tagcolor}>
          {plan.planDiscount}
        </CustomText>
      </>
    )}
  </View>
);
