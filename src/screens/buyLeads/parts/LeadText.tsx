import { CustomText, type CustomTextProps } from '@/components/base/CustomText';
import { colors } from '@/theme/colors';

export const LeadText = (props: CustomTextProps) => (
  <CustomText size={12} weight="Regular" color={colors.cyanBlue} {...props} />
);

export const DatePosted = ({ date }: { date?: string }) => <LeadText>Date posted : {date}</LeadText>;
