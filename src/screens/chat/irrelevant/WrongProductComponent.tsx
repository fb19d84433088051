import { StyleSheet, View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { CustomGradientButton } from '@/components/buttons/CustomGradientButton';
import { Sheet } from '@/components/overlays/Sheet';
import {
  WrongProductComponentstaticNumber as numbers,
  WrongProductComponentstyles as shared,
} from '@/components/styles/WrongProductComponent.styles';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import type { FeedbackSheetState } from './FeedbackSheet';

interface WrongProductComponentProps extends FeedbackSheetState {
  onSubmitWrongKeyword: () => void;
  onCloseWrongKeywordReason: () => void;
}

const description =
  'It seems like you have received an inquiry that is irrelevant to your product line.\n\nClick below to mark as incorrect.';
const note =
  'Note: Once you mark this keyword as incorrect, you will no longer receive any inquiries matching this keyword.';

export const WrongProductComponent = (props: WrongProductComponentProps) => (
  <Sheet
    visible={props.visible}
    title="Wrong Product"
    height={numbers.rbSheetHeight}
    onClose={props.onDismiss}
    onCross={props.onCloseWrongKeywordReason}
  >
    <CustomScrollView contentContainerStyle={styles.content}>
      <CustomText style={[shared.wrongKeywordDescription, styles.description]}>{description}</CustomText>
      <CustomText style={shared.noteStyle}>{note}</CustomText>
      <View style={[shared.flexRow, styles.buttons]}>
        <CustomGradientButton
          isWhite
          title="Close"
          style={shared.buttonStyle}
          textStyle={shared.closeTextStyle}
          onPress={props.onCloseWrongKeywordReason}
        />
        <CustomGradientButton
          title="Mark as Incorrect"
          style={shared.buttonStyle}
          textStyle={shared.markIncorrectTextStyle}
          onPress={props.onSubmitWrongKeyword}
        />
      </View>
    </CustomScrollView>
  </Sheet>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: commonLayouts.sideMargin, paddingBottom: heightPixels(12) },
  description: { marginBottom: heightPixels(12) },
  buttons: { gap: widthPixels(12) },
});
