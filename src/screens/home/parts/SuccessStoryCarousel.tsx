import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { CustomCarousel } from '@/components/lists/CustomCarousel';
import { Shimmer } from '@/components/placeholders/Shimmer';
import { images } from '@/constants/images';
import { open } from '@/navigation';
import { LinearGradient } from '@/platform/gradient';
import { colors } from '@/theme/colors';
import { heightPixels, screenWidth, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { type CarouselTestimonial, testimonials } from '../testimonials';
import { Quote, SucessStoryHeader } from './StoryParts';

interface SuccessStoryCarouselProps {
  /** Defaults to the built-in testimonials. */
  data?: CarouselTestimonial[];
  showShimmer?: boolean;
  autoPlay?: boolean;
  /** Pause between two stories in milliseconds. */
  autoPlayInterval?: number;
}

const onViewAll = () => open({ navigator: 'HomeStackNavigations', screen: 'SuccessStoryScreen' });

/** Testimonials near the bottom of a home. */
export function SuccessStoryCarousel(props: SuccessStoryCarouselProps) {
  const { data = testimonials, showShimmer, autoPlay, autoPlayInterval } = props;
  if (showShimmer) return [1, 2, 3].map(key => <Shimmer key={key} style={styles.placeholder} />);

  return (
    <LinearGradient colors={[`${colors.lightRed}14`, `${colors.lightRed}00`]} style={styles.section}>
      <SucessStoryHeader />
      <CustomCarousel
        data={data}
        renderItem={({ item }) => <SucessDataItem item={item} />}
        width={widthPixels(360)}
        height={screenWidth}
        scale={1}
        offset={0}
        duration={1000}
        autoPlay={autoPlay}
        autoPlayInterval={autoPlayInterval}
      />
      <Touch label="View All success stories" hitSlop={4} style={styles.viewAll} onPress={onViewAll}>
        <CustomText size={14} weight="Medium" color={tones.viewAll}>
          View All
        </CustomText>
        <Picture source={images.RedArrow} size={widthPixels(18)} />
      </Touch>
    </LinearGradient>
  );
}

const SucessDataItem = ({ item }: { item: CarouselTestimonial }) => (
  <View style={styles.slide}>
    <Picture source={images.HalfCrausel} contentFit="fill" style={styles.cardTop} />
    <View style={styles.card}>
      <CustomText numberOfLines={1} size={14} weight="SemiBold" color={colors.darkBlue} style={styles.name}>
        {item.userName}
      </CustomText>
      <CustomText numberOfLines={1} size={12} weight="Regular" color={colors.headingtext} style={styles.company}>
        {item.profileCompanyName}
      </CustomText>
      <View role="img" aria-label={`${item.rating} stars`} style={styles.stars}>
        {Array.from({ length: item.rating }, (_, index) => (
          <Picture key={index} source={images.rating} size={widthPixels(16)} />
        ))}
      </View>
      <View style={styles.story}>
        <Quote text={item.desc} numberOfLines={6} style={styles.storyText} />
      </View>
    </View>
    <Picture source={{ uri: item.userImageUrl }} contentFit="cover" size={portraitSize} style={styles.portrait} />
  </View>
);

const portraitSize = widthPixels(82);

const styles = StyleSheet.create({
  placeholder: { width: screenWidth, height: heightPixels(150) },
  section: { paddingVertical: heightPixels(24) },
  slide: { flex: 1, padding: widthPixels(16), paddingTop: widthPixels(16) + portraitSize / 2 },
  portrait: { position: 'absolute', top: widthPixels(16), alignSelf: 'center', borderRadius: portraitSize / 2 },
  cardTop: { width: '100%', height: widthPixels(56) },
  card: {
    flexGrow: 1,
    padding: widthPixels(16),
    paddingTop: 0,
    borderBottomLeftRadius: widthPixels(16),
    borderBottomRightRadius: widthPixels(16),
    backgroundColor: colors.white,
  },
  name: { textAlign: 'center' },
  company: { textAlign: 'center' },
  stars: { flexDirection: 'row', justifyContent: 'center', gap: widthPixels(4), marginTop: heightPixels(8) },
  story: { marginVertical: 'auto' },
  storyText: { textAlign: 'center' },
  viewAll: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: widthPixels(8),
    marginTop: heightPixels(20),
    paddingHorizontal: widthPixels(20),
    paddingVertical: heightPixels(8),
    borderWidth: 1,
    borderRadius: widthPixels(8),
    borderColor: tones.viewAll,
  },
});
