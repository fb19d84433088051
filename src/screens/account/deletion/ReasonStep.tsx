import { Fragment } from 'react';

import { CustomText } from '@/components/base/CustomText';
import { Line } from '@/components/base/Line';
import { Touch } from '@/components/base/Touch';
import { TickBox } from '@/components/inputs/CheckBox';
import { CustomTextInputWithTitle } from '@/components/inputs/CustomTextInputWithTitle';
import { useFormValue } from '@/hooks/useForm';
import { colors } from '@/theme/colors';
import { toggled } from '@/utils/records';
import { DeleteAccountstaticNumbers as numbers, DeleteAccountstyles as styles } from '../styles/DeleteAccount';
import { otherReason, type Reason, reasons } from './reasons';
import type { DeletionForm } from './useAccountDeletion';

export function ReasonStep({ form }: { form: DeletionForm }) {
  const ticked = useFormValue(form, 'ticked');

  const toggle = (reason: Reason) => {
    form.set({ ticked: toggled(ticked, reason) });
    if (reason === otherReason) form.set({ extra_details: '' });
  };

  return reasons.map(reason => {
    const isTicked = ticked.includes(reason);
    return (
      <Fragment key={reason._id}>
        <Touch role="checkbox" aria-checked={isTicked} style={styles.reason} onPress={() => toggle(reason)}>
          <CustomText
            size={14}
            weight="Regular"
            color={colors.darkBlue}
            numberOfLines={numbers.numberLineTwo}
            style={styles.reasonLabel}
          >
            {reason.label}
          </CustomText>
          <TickBox checked={isTicked} color={colors.blue} />
        </Touch>
        {isTicked && reason === otherReason && <Details form={form} />}
        <Line />
      </Fragment>
    );
  });
}

function Details({ form }: { form: DeletionForm }) {
  return (
    <CustomTextInputWithTitle
      title="Please Specify"
      value={useFormValue(form, 'extra_details')}
      maxLength={numbers.maxLenght}
      containerStyle={styles.details}
      onChangeText={extra_details => form.set({ extra_details })}
    />
  );
}
