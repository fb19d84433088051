import Plus from 'lucide-react-native/icons/plus';
import Trash from 'lucide-react-native/icons/trash-2';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { toggled } from '@/utils/records';
import { CustomText } from '../base/CustomText';
import { Touch } from '../base/Touch';
import { dropDownBox } from './DropDown';
import { DropDownList } from './DropDownList';

interface MultiSelectDropDownProps {
  /** The accessible name. */
  label: string;
  data: readonly string[];
  selected: readonly string[];
  onChange: (selected: string[]) => void;
}

/** A drop-down for several choices, which it lists below as removable chips. */
export function MultiSelectDropDown({ label, data, selected, onChange }: MultiSelectDropDownProps) {
  const box = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const toggle = (option?: string) => option !== undefined && onChange(toggled(selected, option));

  return (
    <View style={styles.column}>
      <Touch
        ref={box}
        role="combobox"
        label={label}
        aria-expanded={isOpen}
        style={dropDownBox}
        onPress={() => setIsOpen(true)}
      >
        <CustomText size={14} weight="Regular" color={colors.placeholder} style={styles.placeholder}>
          Select option
        </CustomText>
        <Plus size={heightPixels(18)} color={colors.textBlack} />
      </Touch>
      {selected.length > 0 && (
        <View style={styles.chips}>
          {selected.map(option => (
            <Touch key={option} label={`Remove ${option}`} style={styles.chip} onPress={() => toggle(option)}>
              <CustomText size={12} weight="Regular" color={colors.darkBlue}>
                {option}
              </CustomText>
              <Trash size={14} color={colors.cyanBlue} />
            </Touch>
          ))}
        </View>
      )}
      {isOpen && (
        <DropDownList
          options={data}
          ticked={selected}
          textOf={String}
          box={box}
          maxHeight={300}
          onChoose={toggle}
          onClosed={() => setIsOpen(false)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: heightPixels(8) },
  placeholder: { flex: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: widthPixels(8) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(8),
    minHeight: 34,
    paddingHorizontal: widthPixels(12),
    borderRadius: 17,
    backgroundColor: colors.searchBackGround,
  },
});
