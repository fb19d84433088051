import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import { CustomTextInput, ErrorText } from '@/components/inputs/CustomTextInput';
import { DropDown } from '@/components/inputs/DropDown';
import { quantityChips, units } from '@/constants/units';
import type { Id } from '@/services/inquiry';
import type { CustomFieldValues } from '@/services/product';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { quantityError } from '@/utils/validation';
import { FeedbackSheet, type FeedbackSheetState } from './FeedbackSheet';

interface Entries {
  quantity: string;
  unit: string;
}

interface MoqMismatchComponentProps extends FeedbackSheetState {
  /** The product's name. */
  keyword: string;
  onSubmitMoqMismatch: (categoryId: Id, values: CustomFieldValues) => void;
  /** The entries are valid, but the record that names their keys hasn't arrived. */
  onRecordMissing: () => void;
  onCloseMoqMismatch: () => void;
}

export function MoqMismatchComponent(props: MoqMismatchComponentProps) {
  const { keyword, onSubmitMoqMismatch, onRecordMissing, onCloseMoqMismatch, ...sheet } = props;
  const record = useAppSelector(state => state.inquiryReducer.moqMismatch);
  const [edits, setEdits] = useState<Partial<Entries>>({});
  const [errors, setErrors] = useState<Partial<Entries>>();
  const quantity = edits.quantity ?? record?.value ?? '';
  const unit = edits.unit ?? record?.unit ?? '';
  const unitOptions = record?.possible_values?.length ? record.possible_values : units.map(({ value }) => value);

  const edit = (field: keyof Entries, text: string) => {
    setEdits({ ...edits, [field]: text });
    setErrors({ ...errors, [field]: undefined });
  };

  const submit = () => {
    const found = quantityError(String(quantity), unit);
    setErrors(found);
    if (found) return;
    if (!record?.name || !record.unit_name || !record.category_id) return onRecordMissing();
    onSubmitMoqMismatch(record.category_id, { custom_fields: { [record.name]: quantity, [record.unit_name]: unit } });
  };

  return (
    <FeedbackSheet
      {...sheet}
      title="MOQ Mismatch"
      height={heightPixels(500)}
      cancel={{ title: 'Back', onPress: onCloseMoqMismatch }}
      submit={{ title: 'Submit', onPress: submit }}
    >
      <View>
        <CustomText size={13} weight="Regular" color={colors.cyanBlue}>
          Please update the MOQ for the below mentioned product
        </CustomText>
        <CustomText size={15} weight="Bold" color={colors.darkBlue}>
          {keyword}
        </CustomText>
      </View>
      <RequiredField title="Quantity" error={errors?.quantity}>
        <CustomTextInput
          aria-label="Quantity"
          placeholder="Select or Enter Quantity"
          keyboardType="numeric"
          value={String(quantity)}
          onChangeText={text => edit('quantity', text)}
          style={styles.input}
        />
      </RequiredField>
      <View style={styles.tags}>
        {quantityChips.map(pick => (
          <Touch
            key={pick}
            style={[styles.tag, pick === quantity && styles.chosenTag]}
            onPress={() => edit('quantity', pick)}
          >
            <CustomText size={13} weight="Regular" color={colors.darkBlue}>
              {pick}
            </CustomText>
          </Touch>
        ))}
      </View>
      <RequiredField title="Select the most applicable unit" error={errors?.unit}>
        {/* The product's unit may be none of the options. */}
        <DropDown
          label="Unit"
          placeholder={unit || 'Unit'}
          data={unitOptions}
          value={unit}
          onChange={option => edit('unit', option)}
        />
      </RequiredField>
    </FeedbackSheet>
  );
}

const RequiredField = ({ title, error, children }: { title: string; error?: string; children: ReactNode }) => (
  <View style={styles.field}>
    <CustomText size={13} weight="Medium" color={colors.darkBlue}>
      {title} <CustomText color={colors.textError}>*</CustomText>
    </CustomText>
    {children}
    {!!error && <ErrorText>{error}</ErrorText>}
  </View>
);

const styles = StyleSheet.create({
  field: { gap: heightPixels(6) },
  input: { minHeight: heightPixels(50) },
  tags: { flexDirection: 'row', gap: widthPixels(8) },
  tag: {
    flex: 1,
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 18,
    borderColor: colors.inputBorderGrey,
  },
  chosenTag: { borderColor: colors.tagOrange, backgroundColor: colors.backGroundOrange },
});
