import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { type ReactNode, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type View, type ViewStyle } from 'react-native';

import { LinearGradient } from '@/platform/gradient';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { CustomText } from '../base/CustomText';
import { Touch } from '../base/Touch';
import { DropDownList, type DropDownListLook } from './DropDownList';

export interface DropDownProps<Option extends object | string> extends DropDownListLook {
  /** Objects or plain strings. */
  data: readonly Option[];
  /** The option field to display. */
  labelField?: string;
  /** The option field that is compared with `value`. */
  valueField?: string;
  value?: unknown;
  onChange: (option: Option) => void;
  onOpen?: () => void;
  /** Called when the "No data found" row is pressed. */
  onNoData?: () => void;
  placeholder?: string;
  /** Replaces the placeholder while the list is open. */
  openPlaceholder?: string;
  /** How many lines the text in the box may take. */
  lines?: number;
  /** Accessible name; defaults to the placeholder. */
  label?: string;
  isInvalid?: boolean;
  disabled?: boolean;
  hasGradient?: boolean;
  /** Rendered before the selected text. */
  icon?: ReactNode;
  boxStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
}

const read = (option: object | string, name: string) =>
  typeof option === 'string' ? option : (option as Record<string, unknown>)[name];

/** A select box that opens a list of options. */
export function DropDown<Option extends object | string>(props: DropDownProps<Option>) {
  const { data, labelField = 'label', valueField = 'value', value, onChange, onOpen, onNoData, label, icon } = props;
  const { isInvalid, disabled, hasGradient, boxStyles, textStyles, ...look } = props;
  const { openPlaceholder, lines = 1 } = props;
  const placeholder = props.placeholder || 'Select option';
  const box = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);

  const open = () => {
    setIsOpen(true);
    onOpen?.();
  };
  const textOf = (option: Option) => String(read(option, labelField) ?? '');
  const chosen = data.find(option => read(option, valueField) === value);
  const color = isInvalid ? colors.textError : hasGradient ? colors.white : colors.textBlack;
  const placeholderColor = isInvalid || hasGradient ? color : colors.placeholder;

  return (
    <>
      <Touch
        ref={box}
        role="combobox"
        label={label ?? placeholder}
        disabled={disabled}
        aria-expanded={isOpen}
        // Phones announce the label instead of the text inside. react-native-web ignores this prop.
        accessibilityValue={chosen && { text: textOf(chosen) }}
        style={[styles.box, isInvalid && styles.wrongBox, hasGradient && styles.gradientBox, boxStyles]}
        onPress={open}
      >
        {hasGradient && (
          <LinearGradient
            colors={[colors.containsBlue, colors.lightNessBlue]}
            start={{ x: 0, y: 1 }}
            end={{ x: 1, y: 0 }}
            style={styles.gradient}
          />
        )}
        {icon}
        <CustomText
          numberOfLines={lines}
          size={14}
          weight="Regular"
          color={chosen ? color : placeholderColor}
          style={[styles.text, textStyles]}
        >
          {chosen ? textOf(chosen) : (isOpen && openPlaceholder) || placeholder}
        </CustomText>
        <ChevronDown size={heightPixels(18)} color={color} />
      </Touch>
      {isOpen && (
        <DropDownList
          {...look}
          options={data}
          chosen={chosen}
          textOf={textOf}
          box={box}
          onChoose={option => (option === undefined ? onNoData?.() : onChange(option))}
          onClosed={() => setIsOpen(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: heightPixels(50),
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(8),
    paddingHorizontal: widthPixels(12),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.inputBorderGrey,
    backgroundColor: colors.white,
  },
  wrongBox: { borderColor: colors.textError },
  gradientBox: { borderWidth: 0, overflow: 'hidden' },
  gradient: { position: 'absolute', inset: 0, zIndex: -1 },
  text: { flex: 1 },
});

export const dropDownBox = styles.box;
