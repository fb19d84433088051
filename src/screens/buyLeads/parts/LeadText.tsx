import type { ComponentProps } from 'react';

import { CustomText } from '@/components/base/CustomText';
import { colors } from '@/theme/colors';

type TextProps = ComponentProps<typeof CustomText>;

export const LeadHeading = (props: TextProps) => (
  <CustomText role="heading" size={16} weight="SemiBold" color={colors.darkBlue} {...props} />
);

export const LeadText = (props: TextProps) => (
  <CustomText size={12} weight="Regular" color={colors.cyanBlue} {...props} />
);

export const DatePosted = ({ date }: { date?: string }) => <LeadText>Date posted : {date}</LeadText>;
