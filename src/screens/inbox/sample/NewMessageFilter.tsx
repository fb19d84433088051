import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Line } from '@/components/base/Line';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { CustomGradientButton } from '@/components/buttons/CustomGradientButton';
import { IconButton } from '@/components/buttons/IconButton';
import { SectionTitle } from '@/components/inbox/SectionTitle';
import { MonthCalendar } from '@/components/inputs/MonthCalendar';
import { Sheet, type SheetHandle } from '@/components/overlays/Sheet';
import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, screenHeight, widthPixels } from '@/theme/scaling';
import { toggled } from '@/utils/records';
import { BusinessType, FilterBy, Label, ProductToggle } from './FilterChoices';

interface NewMessageFilterProps {
  filterRefRBSheet: Ref<SheetHandle>;
  /** Neither callback closes the sheet: that is up to the owner. */
  onCloseFilterPress: () => void;
  onApplyFilterPress?: () => void;
}

/** A mock-up of a filter sheet. The choices last while it is mounted, but never leave it. */
export function NewMessageFilter({ filterRefRBSheet, onCloseFilterPress, onApplyFilterPress }: NewMessageFilterProps) {
  const [isProductChosen, setIsProductChosen] = useState(false);
  const [date, setDate] = useState('');
  const [showsCalendar, setShowsCalendar] = useState(false);
  const [dateKind, setDateKind] = useState<string>();
  const [label, setLabel] = useState<string>();
  const [types, setTypes] = useState<string[]>([]);

  const pickDay = (day: string) => {
    setDate(day);
    setShowsCalendar(false);
  };
  const toggleType = (id: string) => setTypes(toggled(types, id));

  return (
    <Sheet ref={filterRefRBSheet} label="Filters" height={(screenHeight * 2) / 3}>
      <CustomScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.sections}>
        <View style={styles.row}>
          <Heading size={18}>Filters</Heading>
          <IconButton label="Close filters" source={images.GreyCrossImage} onPress={onCloseFilterPress} />
        </View>
        <View style={styles.row}>
          <SectionTitle>Product</SectionTitle>
          <ProductToggle isChosen={isProductChosen} onPress={() => setIsProductChosen(!isProductChosen)} />
        </View>
        <View style={styles.row}>
          <SectionTitle>Date</SectionTitle>
          <Touch style={styles.dateField} onPress={() => setShowsCalendar(true)}>
            <CustomText size={12} weight="Regular" color={colors.darkBlue}>
              {date || 'Select Date'}
            </CustomText>
          </Touch>
        </View>
        {showsCalendar && <MonthCalendar value={date} onDay={pickDay} />}
        <SectionTitle>Filter By</SectionTitle>
        <FilterBy chosen={dateKind} onChoose={setDateKind} />
        <SectionTitle>Label</SectionTitle>
        <Label chosen={label} onChoose={setLabel} />
        <Line />
        <SectionTitle>Business Type</SectionTitle>
        <BusinessType chosen={types} onToggle={toggleType} />
      </CustomScrollView>
      <FilterButton onPress={onApplyFilterPress} />
    </Sheet>
  );
}

const FilterButton = ({ onPress }: { onPress?: () => void }) => (
  <CustomGradientButton
    title="Apply"
    RightImage={<Picture source={images.LeftArrowWhite} size={widthPixels(16)} />}
    style={styles.apply}
    textStyle={styles.applyText}
    onPress={onPress}
  />
);

const styles = StyleSheet.create({
  sections: { gap: heightPixels(12), padding: commonLayouts.sideMargin },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  dateField: {
    justifyContent: 'center',
    width: '50%',
    height: heightPixels(40),
    paddingHorizontal: widthPixels(12),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.inputBorderGrey,
  },
  apply: { width: 'auto', marginHorizontal: commonLayouts.sideMargin, marginBottom: heightPixels(12) },
  applyText: { letterSpacing: 0 },
});
