import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Picture } from '@/components/base/Picture';
import { CustomGradientButton } from '@/components/buttons/CustomGradientButton';
import { ErrorText } from '@/components/inputs/CustomTextInput';
import { CustomTextInputWithTitle } from '@/components/inputs/CustomTextInputWithTitle';
import { RadioList } from '@/components/inputs/RadioList';
import { Sheet } from '@/components/overlays/Sheet';
import {
  IrrelevantComponentstaticNumber,
  IrrelevantComponentstyles as shared,
} from '@/components/styles/IrrelevantComponent.styles';
import { images } from '@/constants/images';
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
  <Sheet visible={props.visible} label="Mark Irrelevant" hasGrip height={heightPixels(470)} onClose={props.onClose}>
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
    <View style={isNewer ? styles.newer : [shared.paddingView, styles.older]}>
      <CustomScrollView
        ref={scrollView}
        onContentSizeChange={revealEnd}
        onLayout={revealEnd}
        style={!isNewer && styles.olderList}
        contentContainerStyle={[styles.form, isNewer && styles.newerForm]}
      >
        {isNewer ? (
          <Heading size={18} style={styles.heading}>
            Is this Inquiry relevant?
          </Heading>
        ) : (
          <CustomText style={shared.relevancyTitleStyle}>Reasons for Irrelevancy</CustomText>
        )}
        <RadioList
          options={options}
          chosen={reason}
          onChoose={choose}
          color={colors.blue}
          radio={isNewer ? undefined : filledRadio}
          rowHeight={isNewer ? 38 : 34}
          rowStyle={[shared.reasonRenderItemStyle, isNewer && styles.newerRow]}
        />
        {error?.errorOnTitle === 'Reason' && <ErrorText style={shared.errrStyle}>{error.errorDesc}</ErrorText>}
        {isOther && (
          <View style={shared.customInputContainerStyle}>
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
      {isNewer ? (
        <SheetButtons
          buttons={[
            { title: 'Close', onPress: onClose },
            { title: 'Mark Irrelevant', onPress: submit },
          ]}
        />
      ) : (
        <CustomGradientButton
          title="Submit"
          style={shared.submitButtonStyle}
          textStyle={styles.submitText}
          RightImage={<Picture source={images.LeftArrowWhite} style={shared.submitButtonImageStyle} />}
          onPress={submit}
        />
      )}
    </View>
  );
}

const filledRadio = (isChosen: boolean) => (
  <View style={shared.reasonRenderItemTouchableStyle}>
    <View style={isChosen ? shared.reasonRadioBlueStyle : shared.reasonRadioWhiteStyle} />
  </View>
);

const styles = StyleSheet.create({
  newer: { flex: 1 },
  older: { flexShrink: 1, paddingTop: 0 }, // the title row has its own padding
  olderList: { flexGrow: 0 },
  form: { gap: heightPixels(4) },
  submitText: { letterSpacing: 0 },
  newerForm: { paddingHorizontal: commonLayouts.sideMargin },
  newerRow: { marginBottom: heightPixels(10) },
  heading: { marginVertical: heightPixels(8) },
});
