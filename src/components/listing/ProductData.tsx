import { View } from 'react-native';

import { CrossSvg } from '@/resources/icons';
import type { ListingFilter } from '@/state/product/slice';
import { colors } from '@/theme/colors';
import { CustomScrollView } from '../base/containers';
import { CustomText } from '../base/CustomText';
import { IconButton } from '../buttons/IconButton';
import { type FilterKey, getFilterNamesArray } from './filterChips';
import { ProductstaticNumber, Productlistingstyles as styles } from './Productlisting.styles';

interface ProductDataProps {
  filters: ListingFilter;
  removeFromFilter: (key: FilterKey) => void;
}

/** A chip for each active filter. */
export const ProductData = ({ filters, removeFromFilter }: ProductDataProps) => (
  <CustomScrollView horizontal style={styles.chips} contentContainerStyle={styles.chipRow}>
    {getFilterNamesArray(filters).map(({ key, label }) => (
      <ProductNameData key={key} label={label} onRemove={() => removeFromFilter(key)} />
    ))}
  </CustomScrollView>
);

const ProductNameData = ({ label, onRemove }: { label: string; onRemove: () => void }) => (
  <View style={styles.chip}>
    <CustomText size={12} weight="Regular" color={colors.darkBlue}>
      {label}
    </CustomText>
    <IconButton label={`Remove ${label}`} size={ProductstaticNumber.crossSize} onPress={onRemove}>
      <CrossSvg width={ProductstaticNumber.crossSize} height={ProductstaticNumber.crossSize} />
    </IconButton>
  </View>
);
