import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { images } from '@/constants/images';
import type { BuyLeadCard } from '@/services/buyLead';
import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';

/** Pin, country and flag. A lead without a flag shows none of them. */
export const LeadCountry = ({ lead }: { lead: Pick<BuyLeadCard, 'country' | 'country_flag'> }) =>
  lead.country_flag ? (
    <View style={styles.row}>
      <Picture source={images.Location} size={widthPixels(13)} />
      <CustomText size={12} weight="Regular" color={colors.darkBlue} numberOfLines={1} style={styles.name}>
        {lead.country}
      </CustomText>
      <Picture source={{ uri: lead.country_flag }} style={styles.flag} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: widthPixels(5) },
  name: { flexShrink: 1 },
  flag: { width: widthPixels(18), height: widthPixels(12) },
});
