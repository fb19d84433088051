import { StyleSheet } from 'react-native';

import { useAppSelector } from '@/state';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { openBrowserWithLink } from '@/utils/handOff';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';

/** The advertisement above the products of a category. */
export function ListingBanner() {
  const { banner_src, banner_link = '' } = useAppSelector(state => state.productReducer.productBanerData);
  if (!banner_src) return null;
  return (
    <Touch
      label="Advertisement"
      activeOpacity={0.9}
      style={styles.banner}
      onPress={() => openBrowserWithLink(banner_link)}
    >
      <Picture source={{ uri: banner_src }} style={styles.picture} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  banner: { alignSelf: 'center', marginVertical: heightPixels(10) },
  picture: { width: widthPixels(328), aspectRatio: 970 / 90, borderRadius: 4 },
});
