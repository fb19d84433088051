import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { DropDown } from '@/components/inputs/DropDown';
import { images } from '@/constants/images';
import { open, targets } from '@/navigation';
import { colors } from '@/theme/colors';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { CollapsingHeader, type CollapsingHeaderProps } from '../../parts/CollapsingHeader';
import { sellerHomeStyles as shared } from '../styles';

const dropdwonData = [
  { label: 'Buy Trade Leads', value: 'buy_lead' },
  { label: 'Product', value: 'product' },
];

/** The header of both seller homes. */
export const SellFreeSellerHeader = (props: Omit<CollapsingHeaderProps, 'children'>) => (
  <CollapsingHeader {...props}>
    <SearchRow />
  </CollapsingHeader>
);

function SearchRow() {
  const [target, setTarget] = useState('buy_lead');
  const isLeads = target === 'buy_lead';

  return (
    <View style={shared.row}>
      <DropDown
        label="Search in"
        placeholder="Buy Trade Leads"
        data={dropdwonData}
        value={target}
        lines={2}
        onChange={({ value }) => setTarget(value)}
        boxStyles={[styles.box, styles.target]}
        textStyles={styles.targetText}
        dropdownItemStyles={styles.option}
        dropdownTextStyles={[styles.targetText, shared.centredText]}
      />
      <Touch
        activeOpacity={1}
        style={[shared.row, styles.box, styles.search]}
        onPress={() => open(isLeads ? targets.buyLeadsLanding : targets.search)}
      >
        <Picture source={images.NewSearch} size={widthPixels(18)} />
        <CustomText size={13} weight="Regular" color={tones.searchHint} numberOfLines={1} style={shared.fill}>
          {isLeads ? 'Search Buy Trade Leads' : 'Search Product'}
        </CustomText>
        {!isLeads && <Picture source={images.BoldMic} size={widthPixels(20)} />}
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: heightPixels(48),
    borderWidth: 1,
    borderColor: colors.OvGrey,
    borderRadius: heightPixels(12),
    backgroundColor: colors.white,
  },
  target: { width: widthPixels(98), gap: 0, paddingLeft: widthPixels(10), paddingRight: widthPixels(5) },
  targetText: { fontSize: scaledFont(11), lineHeight: scaledFont(15), color: colors.darkBlue },
  option: { paddingVertical: 8, paddingHorizontal: widthPixels(4) },
  search: { width: widthPixels(222), paddingHorizontal: widthPixels(12) },
});
