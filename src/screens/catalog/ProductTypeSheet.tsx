import { StyleSheet } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Touch } from '@/components/base/Touch';
import { Sheet } from '@/components/overlays/Sheet';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, screenHeight, widthPixels } from '@/theme/scaling';

interface ProductTypeSheetProps {
  visible: boolean;
  onClose: () => void;
  /** Called without an id for "Featured Products". */
  onChoose: (catalogId?: number) => void;
  /** Where the "Featured Products" card goes. */
  featured: 'first' | 'last' | 'none';
  catalogTitle: string;
  /** Precedes each catalogue's URL. */
  urlLabel: string;
}

/** Chooses between the featured products and one of the seller's catalogues. */
export function ProductTypeSheet({
  visible,
  onClose,
  onChoose,
  featured,
  catalogTitle,
  urlLabel,
}: ProductTypeSheetProps) {
  const catalogs = useAppSelector(state => state.productReducer.sellerCatalog);
  const choose = (catalogId?: number) => {
    onClose();
    onChoose(catalogId);
  };
  const featuredCard = <FeatureProductHeader title="Featured Products" onPress={() => choose()} />;

  return (
    <Sheet label="Select Product Type" visible={visible} height={screenHeight / 2.8} onClose={onClose}>
      <Heading style={styles.heading}>Select Product Type</Heading>
      <CustomScrollView contentContainerStyle={styles.cards}>
        {featured === 'first' && featuredCard}
        {catalogs.map(({ catalog_id, catalog_url }) => (
          <FeatureProductHeader
            key={catalog_id}
            title={catalogTitle}
            urlLabel={urlLabel}
            url={catalog_url}
            onPress={() => choose(catalog_id)}
          />
        ))}
        {featured === 'last' && featuredCard}
      </CustomScrollView>
    </Sheet>
  );
}

interface FeatureProductHeaderProps {
  title: string;
  urlLabel?: string;
  url?: string;
  onPress: () => void;
}

const FeatureProductHeader = ({ title, urlLabel, url, onPress }: FeatureProductHeaderProps) => (
  <Touch style={styles.card} onPress={onPress}>
    <CustomText size={14} weight="Medium" color={colors.darkBlue}>
      {title}
    </CustomText>
    {!!urlLabel && (
      <CustomText numberOfLines={2} size={11} weight="Regular" color={colors.cyanBlue}>
        {urlLabel}
        <CustomText weight="Regular" color={colors.tagHexBlueColor} style={styles.url}>
          {url}
        </CustomText>
      </CustomText>
    )}
  </Touch>
);

const styles = StyleSheet.create({
  heading: { marginHorizontal: commonLayouts.sideMargin, marginTop: heightPixels(16), marginBottom: heightPixels(10) },
  cards: { gap: heightPixels(8), paddingHorizontal: commonLayouts.sideMargin, paddingBottom: heightPixels(12) },
  card: {
    justifyContent: 'center',
    minHeight: heightPixels(46),
    paddingVertical: heightPixels(8),
    paddingHorizontal: widthPixels(12),
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderGrey,
  },
  url: { textDecorationLine: 'underline' },
});
