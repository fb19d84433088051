import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Line } from '@/components/base/Line';
import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Touch } from '@/components/base/Touch';
import { Header } from '@/components/headers/Header';
import { PagedList } from '@/components/lists/PagedList';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { Shimmer } from '@/components/placeholders/Shimmer';
import { useFocusLoad } from '@/hooks/useFocusLoad';
import { usePagedList } from '@/hooks/usePagedList';
import type { ScreenProps } from '@/navigation';
import type { TestimonialRecord } from '@/services/home';
import { useAppSelector } from '@/state';
import { clearTestimonial, getTestimonial, getTestimonialLoadMore } from '@/state/home/slice';
import { colors } from '@/theme/colors';
import { openBrowserWithLink } from '@/utils/handOff';
import { Quote, SucessStoryHeader } from './parts/StoryParts';
import { SuccessStorystaticNumbers as numbers, SuccessStorystyles as styles } from './styles';

/** Customer testimonials. */
export function SuccessStoryScreen({ navigation }: ScreenProps<'SuccessStoryScreen'>) {
  const list = usePagedList({
    rows: useAppSelector(state => state.homeReducer.testimonialData),
    request: page => (page === 1 ? getTestimonial : getTestimonialLoadMore)(page),
    clear: clearTestimonial,
  });
  // Persisted stories don't need refetching.
  useFocusLoad(list.resume, list.clear);

  return (
    <ScreenFrame
      header={<Header title="Success Story" onBackPress={() => navigation.goBack()} />}
      background={colors.backgraundColorCateogry}
    >
      <PagedList
        list={list}
        renderItem={({ item }) => <SucessDataItem item={item} />}
        onEndReachedThreshold={numbers.reachedThresold}
        contentContainerStyle={styles.list}
        ListHeaderComponent={list.rows.length ? SucessStoryHeader : undefined}
        placeholder={<Placeholders />}
        empty={<NoDataFoundComponent screenName="SuccessStoryScreen" />}
      />
    </ScreenFrame>
  );
}

function SucessDataItem({ item }: { item: TestimonialRecord }) {
  const { catalog_homepage_url: catalogue } = item;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Picture source={{ uri: item.image_path }} contentFit="cover" style={styles.portrait} />
        <View style={styles.fill}>
          <CustomText numberOfLines={numbers.numberLineOne} size={14} weight="SemiBold" color={colors.darkBlue}>
            {item.username}
          </CustomText>
          <CustomText numberOfLines={numbers.numberLineOne} size={12} weight="Regular" color={colors.headingtext}>
            {item.co_name}
          </CustomText>
        </View>
      </View>
      <Quote text={item.message} />
      <Line />
      <View style={styles.row}>
        <CustomText
          numberOfLines={numbers.numberLineOne}
          size={12}
          weight="Regular"
          color={colors.headingtext}
          style={styles.fill}
        >
          {item.address}
        </CustomText>
        {!!catalogue && (
          <Touch hitSlop={12} onPress={() => openBrowserWithLink(catalogue)}>
            <CustomText size={12} weight="Medium" color={colors.lightNessBlue} style={styles.link}>
              View Catalog
            </CustomText>
          </Touch>
        )}
      </View>
    </View>
  );
}

const Placeholders = () => (
  <View style={styles.placeholders}>
    {Array.from({ length: 7 }, (_, index) => (
      <SucessSimmer key={index} />
    ))}
  </View>
);

const SucessSimmer = () => (
  <View style={styles.card}>
    <View style={styles.row}>
      <Shimmer style={styles.portrait} />
      <View>
        <Shimmer style={styles.nameShimmer} />
        <Shimmer style={styles.companyShimmer} />
      </View>
    </View>
    <Shimmer style={styles.markShimmer} />
    <Shimmer style={styles.messageShimmer} />
    <Shimmer style={[styles.markShimmer, styles.closingShimmer]} />
    <Line />
    <View style={styles.row}>
      <Shimmer style={styles.addressShimmer} />
      <Shimmer style={styles.linkShimmer} />
    </View>
  </View>
);
