import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';

/** The numbers of products and collections. A figure is blank until its response has arrived. */
export function ProductCollectionList({ hasList }: { hasList: boolean }) {
  // Until the list has loaded, this field can hold the seller home's count.
  const products = useAppSelector(state => state.productReducer.appproductData?.product_count);
  const collections = useAppSelector(state => state.productReducer.productCount.total_category);
  return (
    <View style={styles.card}>
      <Figure title="Products" count={hasList ? products : undefined} />
      <View style={styles.divider} />
      <Figure title="Collections" count={collections} />
    </View>
  );
}

const Figure = ({ title, count }: { title: string; count?: number }) => (
  <View role="group" aria-label={title} style={styles.figure}>
    <CustomText size={20} weight="SemiBold" color={colors.darkBlue} style={styles.count}>
      {count}
    </CustomText>
    <CustomText size={12} weight="Regular" color={colors.cyanBlue}>
      {title}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: widthPixels(328),
    marginTop: widthPixels(180) - heightPixels(30 + 56 + 60),
    marginBottom: heightPixels(10),
    paddingVertical: heightPixels(14),
    borderRadius: 8,
    backgroundColor: colors.white,
    boxShadow: `0 1px 4px ${colors.black}26`,
  },
  figure: { flex: 1, alignItems: 'center' },
  count: { height: heightPixels(30) },
  divider: { width: 1, backgroundColor: colors.borderGrey },
});
