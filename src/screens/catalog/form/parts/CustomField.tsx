import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import { TickBox } from '@/components/inputs/CheckBox';
import { CustomTextInput } from '@/components/inputs/CustomTextInput';
import { CustomTextInputWithTitle } from '@/components/inputs/CustomTextInputWithTitle';
import { DropDown } from '@/components/inputs/DropDown';
import { MultiSelectDropDown } from '@/components/inputs/MultiSelectDropDown';
import { type Form, useFormValue } from '@/hooks/useForm';
import type { CustomFieldLabel } from '@/services/product';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { toggled } from '@/utils/records';
import { Addnewprductstyles, AddnewproductstaticNumbers as numbers } from '../../styles/AddNewProduct';
import { type Answers, isMandatory, unitOf } from '../customFields';
import { DetailsHeading } from './DetailsHeading';

interface CustomFieldProps {
  field: CustomFieldLabel;
  answers: Form<Answers>;
  isPricing?: boolean;
}

/** One server-defined field. It subscribes to its own answer, so typing re-renders no other field. */
export function CustomField({ field, answers, isPricing }: CustomFieldProps) {
  const { form_name: name, form_field_type: type, label, possible_values: options = [] } = field;
  const answer = useFormValue(answers, name);
  const text = typeof answer === 'string' ? answer : '';
  const list = Array.isArray(answer) ? answer : [];
  const onChange = (value: string | string[]) => answers.set({ [name]: value });
  const title = isMandatory(field) ? `${label}*` : label;
  const unit = unitOf(field);

  if (type === 'TEXT' && !unit) {
    const keyboardType = isPricing && /minimum order/i.test(label) ? 'numeric' : 'default';
    return <CustomTextInputWithTitle title={title} value={text} keyboardType={keyboardType} onChangeText={onChange} />;
  }

  return (
    <View role="group" aria-label={label} style={Addnewprductstyles.field}>
      <DetailsHeading isField heading={title} />
      {unit && <TimeDuration title={title} value={text} onChange={onChange} unit={unit} answers={answers} />}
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
      {type === 'MULTI SELECT CHECK' && <MultiSelectCheckBox data={options} selected={list} onChange={onChange} />}
      {type === 'RADIO' && <YesOrNo value={text} onChange={onChange} />}
    </View>
  );
}

interface TextAnswerProps {
  value: string;
  onChange: (value: string) => void;
}

interface TimeDurationProps extends TextAnswerProps {
  title: string;
  unit: NonNullable<ReturnType<typeof unitOf>>;
  answers: Form<Answers>;
}

/** A number with its unit. */
function TimeDuration({ title, value, onChange, unit, answers }: TimeDurationProps) {
  const chosen = useFormValue(answers, unit.name);
  return (
    <View style={styles.withUnit}>
      <CustomTextInput
        aria-label={title}
        keyboardType={/price/i.test(title) ? 'numeric' : 'default'}
        value={value}
        onChangeText={onChange}
        style={styles.number}
      />
      <DropDown
        hasGradient
        placeholder="Unit"
        data={unit.options}
        value={chosen}
        maxHeight={numbers.dropDownMaxHeight}
        onChange={option => answers.set({ [unit.name]: option.value })}
        boxStyles={styles.unit}
      />
    </View>
  );
}

interface MultiSelectCheckBoxProps {
  data: string[];
  selected: string[];
  onChange: (selected: string[]) => void;
}

const MultiSelectCheckBox = ({ data, selected, onChange }: MultiSelectCheckBoxProps) => (
  <View>
    {data.map(option => (
      <Option
        key={option}
        role="checkbox"
        title={option}
        isChosen={selected.includes(option)}
        onPress={() => onChange(toggled(selected, option))}
      >
        <TickBox checked={selected.includes(option)} color={colors.containsBlue} />
      </Option>
    ))}
  </View>
);

const yesOrNo = [
  ['Yes', '1'],
  ['No', '0'],
];

const YesOrNo = ({ value, onChange }: TextAnswerProps) => (
  <View role="radiogroup" style={styles.radios}>
    {yesOrNo.map(([title, stored]) => (
      <Option key={title} role="radio" title={title} isChosen={value === stored} onPress={() => onChange(stored)}>
        <View style={styles.ring}>{value === stored && <View style={styles.dot} />}</View>
      </Option>
    ))}
  </View>
);

interface OptionProps {
  role: 'checkbox' | 'radio';
  title: string;
  isChosen: boolean;
  onPress: () => void;
  /** The mark. */
  children: ReactNode;
}

const Option = ({ role, title, isChosen, onPress, children }: OptionProps) => (
  <Touch role={role} aria-checked={isChosen} style={styles.option} onPress={onPress}>
    {children}
    <CustomText size={14} weight="Regular" color={colors.darkBlue} style={styles.optionText}>
      {title}
    </CustomText>
  </Touch>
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
  radios: { flexDirection: 'row', gap: widthPixels(32) },
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 10,
    borderColor: colors.placeholder,
  },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.containsBlue },
});
