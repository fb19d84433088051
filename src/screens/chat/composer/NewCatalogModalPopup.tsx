import X from 'lucide-react-native/icons/x';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Line } from '@/components/base/Line';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { IconButton } from '@/components/buttons/IconButton';
import { images } from '@/constants/images';
import type { CatalogUrlRecord } from '@/services/inquiry';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';

interface NewCatalogModalPopupProps {
  catalogUrl: CatalogUrlRecord[];
  onCatalogUrlOpenPress: (catalog: CatalogUrlRecord) => void;
  onClose: () => void;
}

export const NewCatalogModalPopup = ({ catalogUrl, onCatalogUrlOpenPress, onClose }: NewCatalogModalPopupProps) => (
  <View style={styles.card}>
    <CustomScrollView>
      {catalogUrl.map((catalog, index) => (
        <Fragment key={index}>
          <Touch style={styles.row} onPress={() => onCatalogUrlOpenPress(catalog)}>
            <Picture source={images.CatalogUrlImage} size={widthPixels(24)} />
            <CustomText size={14} weight="Regular" color={colors.darkBlue} style={styles.domain}>
              {catalog.show_domain}
            </CustomText>
          </Touch>
          <Line />
        </Fragment>
      ))}
    </CustomScrollView>
    <IconButton label="Close" source={images.GreyCrossImage} FallbackIcon={X} style={styles.cross} onPress={onClose} />
  </View>
);

const styles = StyleSheet.create({
  card: { width: widthPixels(328), maxHeight: '70%', borderRadius: 12, backgroundColor: colors.white },
  row: {
    minHeight: heightPixels(56),
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(14),
    paddingHorizontal: widthPixels(20),
  },
  domain: { flex: 1 },
  cross: { alignSelf: 'center', marginVertical: heightPixels(14) },
});
