import { CustomText } from '@/components/base/CustomText';
import { colors } from '@/theme/colors';

/** A section's heading or, with `isField`, a field's title. */
export const DetailsHeading = ({ heading, isField }: { heading: string; isField?: boolean }) => (
  <CustomText
    role={isField ? undefined : 'heading'}
    size={isField ? 13 : 16}
    weight={isField ? 'Medium' : 'SemiBold'}
    color={colors.darkBlue}
  >
    {heading}
  </CustomText>
);
