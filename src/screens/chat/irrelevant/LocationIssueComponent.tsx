import { CustomText } from '@/components/base/CustomText';
import { LocationFields } from '@/components/forms/LocationFields';
import { useLocationChoice } from '@/components/forms/useLocationChoice';
import type { BusinessLocationUpdate } from '@/services/inquiry';
import { colors } from '@/theme/colors';
import { heightPixels } from '@/theme/scaling';
import { FeedbackSheet, type FeedbackSheetState } from './FeedbackSheet';

const LocationFieldTitles = {
  BusinessState: 'Business State',
  IncludeBusinessCities: 'Include Business Cities',
  ExcluedBusinessCities: 'Exclude Business Cities',
};

const placeholders = {
  states: LocationFieldTitles.BusinessState,
  include: LocationFieldTitles.IncludeBusinessCities,
  exclude: LocationFieldTitles.ExcluedBusinessCities,
};

interface LocationIssueComponentProps extends FeedbackSheetState {
  onSubmitLocationIssue: (update: BusinessLocationUpdate) => void;
  onCloseLocationIssue: () => void;
}

export function LocationIssueComponent({
  onSubmitLocationIssue,
  onCloseLocationIssue,
  ...sheet
}: LocationIssueComponentProps) {
  const choice = useLocationChoice();
  return (
    <FeedbackSheet
      {...sheet}
      title="Location Issue"
      height={heightPixels(520)}
      cancel={{ title: 'Close', onPress: onCloseLocationIssue }}
      submit={{ title: 'Submit', onPress: () => onSubmitLocationIssue(choice.request) }}
    >
      <CustomText size={14} weight="Regular" color={colors.darkBlue}>
        Please Update Your Location Preferences
      </CustomText>
      <LocationFields choice={choice} placeholders={placeholders} toggles clearsOnBlur />
    </FeedbackSheet>
  );
}
