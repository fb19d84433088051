import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import { TickBox } from '@/components/inputs/CheckBox';
import { CustomTextInput } from '@/components/inputs/CustomTextInput';
import { CustomTextInputWithTitle } from '@/components/inputs/CustomTextInputWithTitle';
import { DropDown } from '@/components/inputs/DropDown';
import { MultiSelectDropDown } from '@/components/inputs/MultiSelectDropDown';
import { RadioList } from '@/components/inputs/RadioList';
import { type Form, useFormValue } from '@/hooks/useForm';
import type { CustomFieldLabel } from '@/services/product';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { toggled } from '@/utils/records';
import { latinDigits } from '@/utils/text';
import { Addnewprductstyles, AddnewproductstaticNumbers as numbers } from '../../styles/AddNewProduct';
import { type Answers, isMandatory, unitOf } from '../customFields';
import { DetailsHeading } from './DetailsHeading';

interface CustomFieldProps {
  field: CustomFieldLabel;
  answers: Form<Answers>;
  isPricing?: boolean;
}

const yesOrNo = [
  { label: 'Yes', value: '1' },
  { label: 'No', value: '0' },
];

/** One server-defined field. It subscribes to its own answer, so typing re-renders no other field. */
export function CustomField({ field, answers, isPricing }: CustomFieldProps) {
  const { form_name: name, form_field_type: type, label, possible_values: options = [] } = field;
  const answer = useFormValue(answers, name);
  const text = typeof answer === 'string' ? answer : '';
  const list = Array.isArray(answer) ? answer : [];
  const onChange = (value: string | string[]) => answers.set({ [name]: value });
  const title = isMandatory(field) ? `${label}*` : label;
  const unit = unitOf(field);
  const chosenUnit = useFormValue(answers, unit?.name ?? '');

  if (type === 'TEXT' && !unit) {
    const keyboardType = isPricing && /minimum order/i.test(label) ? 'numeric' : 'default';
    return <CustomTextInputWithTitle title={title} value={text} keyboardType={keyboardType} onChangeText={onChange} />;
  }

  return (
    <View role="group" aria-label={label} style={Addnewprductstyles.field}>
      <DetailsHeading isField heading={title} />
      {unit && (
        <TimeDuration
          title={title}
          data={unit.options}
          durationVal={text}
          setDurationVal={onChange}
          timeStep={String(chosenUnit ?? '')}
          setTimeStep={key => answers.set({ [unit.name]: key })}
        />
      )}
      {type === 'SELECT' && (
        <DropDown
          label={title}
          // A stored answer that is no longer offered still has to show.
          placeholder={text}
          data={options}
          value={text}
          maxHeight={numbers.dropDownMaxHeight}
          onChange={onChange}
        />
      )}
      {type === 'MULTI SELECT' && (
        <MultiSelectDropDown label={title} data={options} selected={list} onChange={onChange} />
      )}
      {type === 'MULTI SELECT CHECK' && (
        <MultiSelectCheckBox data={options} selectedVal={list} setSelectedVal={onChange} />
      )}
      {type === 'RADIO' && (
        <RadioList horizontal options={yesOrNo} chosen={text} color={colors.containsBlue} onChoose={onChange} />
      )}
    </View>
  );
}

interface TimeDurationProps {
  title: string;
  data: { label: string; value: string }[];
  durationVal: string;
  setDurationVal: (text: string) => void;
  /** The chosen unit's key. */
  timeStep: string;
  setTimeStep: (key: string) => void;
}

/** A number with its unit. */
const TimeDuration = ({ title, data, durationVal, setDurationVal, timeStep, setTimeStep }: TimeDurationProps) => (
  <View style={styles.withUnit}>
    <CustomTextInput
      aria-label={title}
      keyboardType={/price/i.test(title) ? 'numeric' : 'default'}
      value={durationVal}
      onChangeText={text => setDurationVal(latinDigits(text))}
      style={styles.number}
    />
    <DropDown
      hasGradient
      placeholder="Unit"
      data={data}
      value={timeStep}
      maxHeight={numbers.dropDownMaxHeight}
      onChange={option => setTimeStep(option.value)}
      boxStyles={styles.unit}
    />
  </View>
);

interface MultiSelectCheckBoxProps {
  data: string[];
  selectedVal: string[];
  setSelectedVal: (selected: string[]) => void;
}

const MultiSelectCheckBox = ({ data, selectedVal, setSelectedVal }: MultiSelectCheckBoxProps) => (
  <View>
    {data.map(option => (
      <Touch
        key={option}
        role="checkbox"
        aria-checked={selectedVal.includes(option)}
        style={styles.option}
        onPress={() => setSelectedVal(toggled(selectedVal, option))}
      >
        <TickBox checked={selectedVal.includes(option)} color={colors.containsBlue} />
        <CustomText size={14} weight="Regular" color={colors.darkBlue} style={styles.optionText}>
          {option}
        </CustomText>
      </Touch>
    ))}
  </View>
);

const styles = StyleSheet.create({
  withUnit: { justifyContent: 'center' },
  number: { paddingRight: widthPixels(136) },
  unit: {
    position: 'absolute',
    right: widthPixels(6),
    width: widthPixels(124),
    minHeight: heightPixels(44),
    zIndex: 0,
  },
  option: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(10), minHeight: 40 },
  optionText: { flexShrink: 1 },
});
