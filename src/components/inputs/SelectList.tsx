import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { Picture } from '../base/Picture';
import { DropDown, type DropDownProps } from './DropDown';

type SelectOption = string | { key?: string | number; value?: string };

interface SelectListProps extends Omit<
  DropDownProps<SelectOption>,
  'labelField' | 'valueField' | 'value' | 'onChange' | 'onNoData' | 'search' | 'searchIcon'
> {
  /** Called with the selected option's key, or its text if it has none. */
  setSelected: (key: string | number) => void;
  onSelect?: () => void;
  search?: boolean;
  searchicon?: DropDownProps<SelectOption>['searchIcon'];
}

const textOf = (option: SelectOption) => (typeof option === 'string' ? option : (option.value ?? ''));

/** An uncontrolled drop-down. */
function SelectList({ data, setSelected, onSelect, search = true, searchicon, ...look }: SelectListProps) {
  const [chosen, setChosen] = useState<string>();
  return (
    <DropDown
      icon={<Picture source={images.search} size={heightPixels(20)} />}
      boxStyles={styles.box}
      textStyles={styles.text}
      {...look}
      data={data}
      labelField="value"
      value={chosen}
      search={search ? 'Search' : undefined}
      searchIcon={searchicon}
      onNoData={() => setChosen(undefined)}
      onChange={option => {
        setSelected((typeof option === 'string' ? undefined : option.key) ?? textOf(option));
        setChosen(textOf(option));
        onSelect?.();
      }}
    />
  );
}
export default SelectList;

export const NoSearchDropdown = (props: SelectListProps) => <SelectList {...props} search={false} />;
export const GradientDropDown = (props: SelectListProps) => (
  <SelectList
    hasGradient
    icon={null}
    boxStyles={GradientDropDownstyles.box}
    textStyles={GradientDropDownstyles.text}
    {...props}
    search={false}
  />
);

/** @public */
export const GradientDropDownstaticNumbers = {
  radius: heightPixels(5),
  fontSize: scaledFont(12),
  letterSpacing: widthPixels(1),
};

/** @public */
export const GradientDropDownstyles = StyleSheet.create({
  box: { borderRadius: GradientDropDownstaticNumbers.radius },
  text: {
    fontFamily: fonts.SemiBold,
    fontSize: GradientDropDownstaticNumbers.fontSize,
    letterSpacing: GradientDropDownstaticNumbers.letterSpacing,
  },
});

const styles = StyleSheet.create({
  box: { borderColor: colors.pbrGrey, borderRadius: widthPixels(10) },
  text: { fontFamily: fonts.SemiBold, fontSize: scaledFont(13), letterSpacing: widthPixels(1) },
});
