import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { CustomCarousel } from '@/components/lists/CustomCarousel';
import { open, targets, webPage } from '@/navigation';
import type { HomeBannerRecord } from '@/services/home';
import { useAppSelector } from '@/state';
import { safeWebUrl } from '@/utils/safeWebUrl';
import { HomeScreenstaticNumbers as numbers, HomeScreenstyles as styles } from '../styles';

function onBannerPress({ action, filename }: HomeBannerRecord) {
  if (filename === 'buy-lead') open(targets.plans);
  else if (safeWebUrl(action)) open(webPage(action!, 'Ov Lending'));
}

export function BannerCarousel() {
  const banners = useAppSelector(state => state.homeReducer.bannerData);
  if (!banners?.length) return null;

  return (
    <CustomCarousel
      data={banners.map(banner => ({ ...banner, _id: banner.id }))}
      autoPlay
      autoPlayInterval={numbers.autoPlayIntervalBaner}
      width={numbers.carouselWidth}
      height={numbers.carouselHeight}
      renderItem={({ item, index }) => (
        <Touch
          label={`Banner ${index + 1}`}
          activeOpacity={1}
          style={styles.carouselRenderItemStyle}
          onPress={() => onBannerPress(item)}
        >
          <Picture source={{ uri: item.Image_path }} style={styles.carouselBackgroundContainer} />
        </Touch>
      )}
    />
  );
}
