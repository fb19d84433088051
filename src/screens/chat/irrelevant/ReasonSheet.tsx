import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { ErrorText } from '@/components/inputs/CustomTextInput';
import { CustomTextInputWithTitle } from '@/components/inputs/CustomTextInputWithTitle';
import { RadioList } from '@/components/inputs/RadioList';
import { Sheet } from '@/components/overlays/Sheet';
import {
  IrrelevantComponentstaticNumber,
  IrrelevantComponentstyles,
} from '@/components/styles/IrrelevantComponent.styles';
import { MarkIrrelevantReasonValues } from '@/constants/options';
import type { LabelledValue } from '@/services/inquiry';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels } from '@/theme/scaling';
import type { FieldError } from '@/utils/validation';
import { SheetButtons } from '../parts/SheetButtons';

interface ReasonSheetProps {
  visible: boolean;
  options: LabelledValue[];
  onSubmit: (reason: string, comment: string) => void;
  onClose: () => void;
}

export const IrrelevantComponent = (props: ReasonSheetProps) => (
  <Sheet
    visible={props.visible}
    title="Mark Irrelevant"
    height={IrrelevantComponentstaticNumber.rbSheetHeight}
    onClose={props.onClose}
  >
    <ReasonForm {...props} isNewer={false} />
  </Sheet>
);

export const NewIrrelevantComponent = (props: ReasonSheetProps) => (
  <Sheet visible={props.visible} hasGrip height={heightPixels(470)} onClose={props.onClose}>
    <ReasonForm {...props} isNewer />
  </Sheet>
);

/** Mounted only while its sheet is open, so each opening starts with nothing chosen. */
function ReasonForm({ visible, options, onSubmit, onClose, isNewer }: ReasonSheetProps & { isNewer: boolean }) {
  const [reason, setReason] = useState('');
  const [comment, setComment] = useState('');
  const [error, setError] = useState<FieldError>();
  const scrollView = useRef<ScrollView>(null);
  const isOther = reason === MarkIrrelevantReasonValues.Other;

  const choose = (value: string) => {
    if (value === reason) return;
    setReason(value);
    setComment('');
    setError(undefined);
  };

  const submit = () => {
    if (!reason) setError({ errorOnTitle: 'Reason', errorDesc: 'Please select a reason' });
    else if (isOther && !comment) setError({ errorOnTitle: 'Comment', errorDesc: 'Please describe a comment' });
    // A second press can land while the sheet slides out.
    else if (visible) onSubmit(reason, comment);
  };

  // The comment field and the errors appear under the list, possibly out of view.
  const revealEnd = () => (isOther || error) && scrollView.current?.scrollToEnd();

  return (
    <>
      <CustomScrollView
        ref={scrollView}
        onContentSizeChange={revealEnd}
        onLayout={revealEnd}
        contentContainerStyle={styles.form}
      >
        {isNewer ? (
          <Heading size={18} style={styles.heading}>
            Is this Inquiry relevant?
          </Heading>
        ) : (
          <CustomText style={IrrelevantComponentstyles.relevancyTitleStyle}>Reasons for Irrelevancy</CustomText>
        )}
        <RadioList options={options} chosen={reason} onChoose={choose} color={colors.blue} />
        {error?.errorOnTitle === 'Reason' && <ErrorText>{error.errorDesc}</ErrorText>}
        {isOther && (
          <View>
            <CustomTextInputWithTitle
              title="Comment"
              error={error}
              value={comment}
              onChangeText={text => {
                setComment(text);
                setError(undefined);
              }}
            />
          </View>
        )}
      </CustomScrollView>
      <SheetButtons
        buttons={
          isNewer
            ? [
                { title: 'Close', onPress: onClose },
                { title: 'Mark Irrelevant', onPress: submit },
              ]
            : [{ title: 'Submit', isForwardIcon: true, onPress: submit }]
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  form: { gap: heightPixels(4), paddingHorizontal: commonLayouts.sideMargin },
  heading: { marginVertical: heightPixels(8) },
});
