import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import { open } from '@/navigation';
import { leadSearch } from '@/navigation/targets';
import type { LeadSubCategory } from '@/services/buyLead';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { LeadText } from '../parts/LeadText';

interface Props {
  name: string;
  subCategories?: LeadSubCategory[];
  index: number;
  isOpen: boolean;
  onToggle: (index: number) => void;
}

/** One parent category of the accordion. */
export const NewBuyLeadCategorySuggestionComponent = ({ name, subCategories, index, isOpen, onToggle }: Props) => (
  <View style={styles.section}>
    <Touch aria-expanded={isOpen} style={styles.header} onPress={() => onToggle(index)}>
      <LeadText size={14} weight="Medium" color={colors.darkBlue} style={styles.fill}>
        {name || '-'}
      </LeadText>
      <Picture source={images.ArrowBlack} size={widthPixels(14)} style={isOpen && styles.turned} />
    </Touch>
    {isOpen && subCategories?.map((category, position) => <Tile key={position} category={category} />)}
  </View>
);

const Tile = ({ category: { sub_cat_id, sub_cat, sub_cat_count, sub_cat_img } }: { category: LeadSubCategory }) => (
  <Touch
    style={styles.tile}
    onPress={() => open(leadSearch({ show: false, categoryId: sub_cat_id, subCat: sub_cat, from: 'category' }))}
  >
    <Picture source={{ uri: sub_cat_img }} size={widthPixels(40)} style={styles.image} />
    <LeadText size={13} color={colors.darkBlue} numberOfLines={1} style={styles.fill}>
      {sub_cat_count === undefined ? sub_cat : `${sub_cat}(${sub_cat_count})`}
    </LeadText>
  </Touch>
);

const styles = StyleSheet.create({
  section: { marginHorizontal: commonLayouts.sideMargin, borderBottomWidth: 1, borderColor: colors.borderGrey },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: heightPixels(50) },
  fill: { flex: 1 },
  turned: { transform: [{ rotate: '-90deg' }] },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(12),
    marginBottom: heightPixels(8),
    padding: widthPixels(6),
    borderRadius: 8,
    backgroundColor: colors.lightgrey,
  },
  image: { borderRadius: 6 },
});
