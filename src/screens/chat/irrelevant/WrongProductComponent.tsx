import { CustomText } from '@/components/base/CustomText';
import {
  WrongProductComponentstaticNumber as numbers,
  WrongProductComponentstyles as styles,
} from '@/components/styles/WrongProductComponent.styles';
import { FeedbackSheet, type FeedbackSheetState } from './FeedbackSheet';

interface WrongProductComponentProps extends FeedbackSheetState {
  onSubmitWrongKeyword: () => void;
  onCloseWrongKeywordReason: () => void;
}

const description =
  'It seems like you have received an inquiry that is irrelevant to your product line.\n\nClick below to mark as incorrect.';
const note =
  'Note: Once you mark this keyword as incorrect, you will no longer receive any inquiries matching this keyword.';

export const WrongProductComponent = ({
  onSubmitWrongKeyword,
  onCloseWrongKeywordReason,
  ...sheet
}: WrongProductComponentProps) => (
  <FeedbackSheet
    {...sheet}
    title="Wrong Product"
    height={numbers.rbSheetHeight}
    cancel={{ title: 'Close', onPress: onCloseWrongKeywordReason }}
    submit={{ title: 'Mark as Incorrect', onPress: onSubmitWrongKeyword }}
  >
    <CustomText style={styles.wrongKeywordDescription}>{description}</CustomText>
    <CustomText style={styles.noteStyle}>{note}</CustomText>
  </FeedbackSheet>
);
