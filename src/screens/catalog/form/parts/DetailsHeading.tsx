import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { colors } from '@/theme/colors';

/** A section's heading or, with `isField`, a field's title. */
export const DetailsHeading = ({ heading, isField }: { heading: string; isField?: boolean }) =>
  isField ? (
    <CustomText size={13} weight="Medium" color={colors.darkBlue}>
      {heading}
    </CustomText>
  ) : (
    <Heading>{heading}</Heading>
  );
