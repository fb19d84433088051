import { type DimensionValue, StyleSheet, View } from 'react-native';

import { ErrorText } from '@/components/inputs/CustomTextInput';
import { CustomTextInputWithTitle } from '@/components/inputs/CustomTextInputWithTitle';
import { DropDown, type DropDownProps } from '@/components/inputs/DropDown';
import { spelledOutUnits } from '@/constants/units';
import { heightPixels, scaledFont } from '@/theme/scaling';
import { type BulkProductRow, currencies, type RowErrors } from '../bulkRows';

interface LineProps {
  row: BulkProductRow;
  errors: RowErrors;
  onChange: (changes: Partial<BulkProductRow>) => void;
}

export const QuantityDropDown = ({ row, errors, onChange }: LineProps) => (
  <AmountLine
    title="Quantity"
    amount={row.quantity}
    onAmount={quantity => onChange({ quantity })}
    choice={{
      placeholder: 'Select Unit',
      data: spelledOutUnits,
      value: row.unit,
      onChange: unit => onChange({ unit }),
    }}
    errors={[errors.quantity, errors.unit]}
    widths={['45%', '48%']}
    isLocked={row.isAdded}
  />
);

export const PriceDropDown = ({ row, errors, onChange }: LineProps) => (
  <AmountLine
    title={currencies.find(({ value }) => value === row.currencyName)?.label ?? 'Price'}
    amount={row.price}
    onAmount={price => onChange({ price })}
    choice={{
      placeholder: 'Select Currency',
      data: currencies,
      value: row.currencyName,
      onChange: ({ value }) => onChange({ currencyName: value }),
    }}
    errors={[errors.price, errors.currency]}
    widths={['40%', '55%']}
    isLocked={row.isAdded}
  />
);

interface AmountLineProps<Option extends object | string> {
  title: string;
  amount: string;
  onAmount: (amount: string) => void;
  choice: DropDownProps<Option>;
  errors: [amount?: string | false, choice?: string | false];
  widths: [amount: DimensionValue, choice: DimensionValue];
  isLocked?: boolean;
}

function AmountLine<Option extends object | string>(props: AmountLineProps<Option>) {
  const { title, amount, onAmount, choice, errors, widths, isLocked } = props;
  return (
    <View style={styles.line}>
      <View style={{ width: widths[0] }}>
        <CustomTextInputWithTitle
          title={title}
          multiline={false}
          keyboardType="numeric"
          maxLength={7}
          editable={!isLocked}
          value={amount}
          onChangeText={onAmount}
          containerStyle={styles.box}
          style={styles.input}
        />
        {errors[0] && <ErrorText>{errors[0]}</ErrorText>}
      </View>
      <View style={{ width: widths[1] }}>
        <DropDown {...choice} disabled={isLocked} maxHeight={300} boxStyles={styles.box} textStyles={styles.choice} />
        {errors[1] && <ErrorText>{errors[1]}</ErrorText>}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  box: { minHeight: heightPixels(56) },
  input: { minHeight: heightPixels(30), paddingVertical: 0 },
  choice: { fontSize: scaledFont(13) },
});
