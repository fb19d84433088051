import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { CollapsingHeader, type CollapsingHeaderProps } from './CollapsingHeader';

interface NewHeaderProps extends Omit<CollapsingHeaderProps, 'children'> {
  onHomeTabSearchPress: () => void;
}

/** The buyer home's header, with the search bar. */
export const NewHeader = ({ onHomeTabSearchPress, ...rest }: NewHeaderProps) => (
  <CollapsingHeader {...rest}>
    <Touch activeOpacity={1} style={styles.search} onPress={onHomeTabSearchPress}>
      <Picture source={images.NewSearch} size={widthPixels(20)} />
      <CustomText numberOfLines={1} size={14} weight="Regular" color={tones.searchHint} style={styles.hint}>
        Search Products & Suppliers
      </CustomText>
      <View style={styles.divider} />
      <Picture source={images.BoldMic} size={widthPixels(20)} />
    </Touch>
  </CollapsingHeader>
);

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(10),
    height: heightPixels(44),
    paddingHorizontal: widthPixels(14),
    borderWidth: 1,
    borderColor: colors.OvGrey,
    borderRadius: heightPixels(12),
    backgroundColor: colors.white,
  },
  hint: { flex: 1 },
  divider: { width: 1, height: heightPixels(20), backgroundColor: colors.OvGrey },
});
