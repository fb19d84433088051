import { type ListRenderItemInfo, View } from 'react-native';

import { CustomFlatList } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Line } from '@/components/base/Line';
import { Picture } from '@/components/base/Picture';
import { Tag } from '@/components/base/Tag';
import { IconButton } from '@/components/buttons/IconButton';
import { PagedList } from '@/components/lists/PagedList';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { images } from '@/constants/images';
import type { PagedRows } from '@/hooks/usePagedList';
import type { CatalogProductRow } from '@/services/product';
import { colors } from '@/theme/colors';
import { productstatusColor } from '@/utils/status';
import { category_tag, Newcollectionstyles as styles } from '../../styles/NewCollection';
import { MyProductShimmer } from './MyProductShimmer';

type OnProduct = (product: CatalogProductRow) => void;

interface ReciverInquieryServiceProps {
  /** A paged list, or all the products at once. */
  list: PagedRows<CatalogProductRow> | CatalogProductRow[];
  onOptionsPress: OnProduct;
}

/** The seller's product rows. */
export function ReciverInquieryService({ list, onOptionsPress }: ReciverInquieryServiceProps) {
  const renderItem = ({ item }: ListRenderItemInfo<CatalogProductRow>) => (
    <ReciverInquiery product={item} onOptionsPress={onOptionsPress} />
  );
  const rows = { renderItem, ItemSeparatorComponent: Separator, initialNumToRender: 7, windowSize: 7 };

  if (Array.isArray(list)) return <CustomFlatList data={list} {...rows} />;
  return (
    <PagedList
      list={list}
      {...rows}
      compact
      placeholder={<MyProductShimmer />}
      empty={<NoDataFoundComponent screenName="MyProductScreen" />}
    />
  );
}

const Separator = () => <Line withCommonPadding />;

function ReciverInquiery({ product, onOptionsPress }: { product: CatalogProductRow; onOptionsPress: OnProduct }) {
  const { product_name, product_image, category_name, price, status_to_show } = product;
  return (
    <View role="article" style={styles.row}>
      <Picture source={{ uri: product_image }} fallback={images.DefaultProductImage} style={styles.picture} />
      <View style={styles.details}>
        <View style={styles.line}>
          <CustomText numberOfLines={1} size={15} weight="Medium" color={colors.darkBlue} style={styles.name}>
            {product_name}
          </CustomText>
          <IconButton
            label={`Options for ${product_name}`}
            source={images.dotsTripple}
            size={20}
            onPress={() => onOptionsPress(product)}
          />
        </View>
        {!!category_name && (
          <Tag
            title={category_name}
            tagColor={category_tag}
            numberOfLines={1}
            tagStyle={styles.tagText}
            tagContainerStyle={styles.categoryTag}
          />
        )}
        <View style={styles.line}>
          {!!price && (
            <CustomText numberOfLines={1} size={14} weight="Regular" color={colors.cyanBlue} style={styles.price}>
              {price}
            </CustomText>
          )}
          <Tag
            title={status_to_show}
            tagColor={productstatusColor(status_to_show?.toUpperCase() ?? 'PENDING')}
            tagStyle={styles.tagText}
          />
        </View>
      </View>
    </View>
  );
}
