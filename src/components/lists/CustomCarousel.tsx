import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels, screenWidth, widthPixels } from '@/theme/scaling';
import { Shimmer } from '../placeholders/Shimmer';
import { Carousel, type CarouselProps } from './Carousel';

interface CustomCarouselProps<Item> extends Omit<CarouselProps<Item>, 'width' | 'height'> {
  showShimmer?: boolean;
  width?: number;
  height?: number;
}

/** A carousel with pagination dots. */
export function CustomCarousel<Item extends { _id: string | number }>(props: CustomCarouselProps<Item>) {
  const { showShimmer, data, onSettle, ...rest } = props;
  const { width = numbers.carouselWidthOnUndefined, height = numbers.carouselHeightOnUndefined } = rest;
  const [settled, setSettled] = useState({ data, id: data[0]?._id });
  const current = settled.data === data ? settled.id : data[0]?._id;

  if (showShimmer) return <Shimmer style={styles.shimmer} />;
  return (
    <View style={styles.container}>
      <Carousel
        scale={numbers.parallaxScrollingScale}
        offset={numbers.parallaxScrollingOffset}
        {...rest}
        width={width}
        height={height}
        data={data}
        style={styles.carousel}
        onSettle={index => {
          setSettled({ data, id: data[index]._id });
          onSettle?.(index);
        }}
      />
      <View aria-hidden style={styles.dots}>
        {data.map(({ _id }) => (
          <View key={_id} style={[styles.dot, _id === current && styles.currentDot]} />
        ))}
      </View>
    </View>
  );
}

const numbers = {
  carouselHeightOnUndefined: heightPixels(220),
  carouselWidthOnUndefined: screenWidth - widthPixels(20),
  parallaxScrollingScale: 0.9,
  parallaxScrollingOffset: widthPixels(45),
};

const styles = StyleSheet.create({
  shimmer: { alignSelf: 'center', height: heightPixels(157), width: widthPixels(344) },
  container: { alignItems: 'center' },
  carousel: { width: screenWidth },
  dots: { flexDirection: 'row', justifyContent: 'center', width: '100%', gap: widthPixels(4) },
  dot: { width: '5%', height: heightPixels(4), borderRadius: 5, backgroundColor: colors.lightGrey },
  currentDot: { backgroundColor: colors.textOrange },
});

/** @public */
export { numbers as CustomCarouselstaticNumbers, styles as CustomCarouselstyles };
