import type { ReactElement } from 'react';
import { View } from 'react-native';

import { images } from '@/constants/images';
import { openSeller } from '@/navigation';
import type { ListingItem } from '@/services/product';
import { colors } from '@/theme/colors';
import { buisnessTypeString } from '@/utils/business';
import { CustomFlatList } from '../base/containers';
import { CustomText } from '../base/CustomText';
import { Picture } from '../base/Picture';
import { Tag } from '../base/Tag';
import { CustomGradientButton } from '../buttons/CustomGradientButton';
import { NoDataFoundComponent } from '../placeholders/NoDataFoundComponent';
import { Productlistingstyles as styles } from './Productlisting.styles';

/** The seller fields that both kinds of listing provide. */
type SellerOfRow = Pick<
  ListingItem,
  | 'co_name'
  | 'profile_id'
  | 'city'
  | 'has_veriseal'
  | 'ifexporter'
  | 'ifmanu'
  | 'ifservice'
  | 'ifsupplier'
  | 'ifdistributor'
>;

const supplierEntry = (row: SellerOfRow) => ({
  suplierProfileUrl: images.suplierImage,
  name: row.co_name,
  profile_id: row.profile_id,
  description: buisnessTypeString(row.ifexporter, row.ifmanu, row.ifservice, row.ifsupplier, row.ifdistributor),
  cityText: row.city,
  trustedText: row.has_veriseal,
});
type SupplierEntry = ReturnType<typeof supplierEntry>;

const Supplier = ({ entry }: { entry: SupplierEntry }) => (
  <View style={styles.supplier}>
    <View style={styles.supplierTop}>
      <Picture source={entry.suplierProfileUrl} contentFit="cover" style={styles.supplierPicture} />
      <View style={styles.supplierTexts}>
        <CustomText numberOfLines={2} size={14} weight="Medium" color={colors.darkBlue} style={styles.supplierName}>
          {entry.name}
        </CustomText>
        <View style={styles.supplierPlace}>
          <Tag title={entry.cityText} tagColor={colors.tagBlue} />
          {!!entry.trustedText && (
            <CustomText size={11} weight="Medium" color={colors.tagHexGreen}>
              Trusted
            </CustomText>
          )}
        </View>
        {!!entry.description && (
          <CustomText numberOfLines={2} size={11} weight="Regular" color={colors.headingtext}>
            {` Business Type : ${entry.description}`}
          </CustomText>
        )}
      </View>
    </View>
    <CustomGradientButton
      title="View Supplier"
      style={styles.supplierButton}
      textStyle={styles.supplierButtonText}
      onPress={() => entry.profile_id && openSeller(String(entry.profile_id))}
    />
  </View>
);

/** The "Suppliers" tab of a listing: a card for the seller of each row. */
export const SupplierList = ({ rows, header }: { rows: SellerOfRow[]; header?: ReactElement }) => (
  <CustomFlatList
    data={rows.map(supplierEntry)}
    keyExtractor={(entry, index) => `${entry.profile_id} ${index}`}
    ListHeaderComponent={rows.length > 0 ? header : undefined}
    ListEmptyComponent={<NoDataFoundComponent screenName="ProductListingSuplierScreen" />}
    renderItem={({ item }) => <Supplier entry={item} />}
  />
);
