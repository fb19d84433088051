import { Animated, StyleSheet, View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import { useSlide } from '@/hooks/useSlide';
import type { Target } from '@/navigation';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, screenHeight, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { services } from './services';

interface ServicesSheetProps {
  isOpen: boolean;
  onSelect: (target: Target) => void;
}

/** Rendered behind the tab bar, whose centre button toggles it. */
export function ServicesSheet({ isOpen, onSelect }: ServicesSheetProps) {
  const { progress, isMounted } = useSlide(isOpen, 300);
  if (!isMounted) return null;
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [screenHeight, 0] });

  return (
    <View style={styles.cover}>
      <Animated.View style={[styles.backdrop, { opacity: progress }]} />
      <Animated.View role="dialog" aria-label="OV Services" style={[styles.panel, { transform: [{ translateY }] }]}>
        <CustomScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          <CustomText role="heading" size={16} weight="Medium" color={colors.darkBlue} style={styles.title}>
            <CustomText size={16} weight="Medium" color={colors.starRed}>
              Orv
            </CustomText>
            <CustomText size={16} weight="Medium" color={tones.brandAmber}>
              anta
            </CustomText>{' '}
            One Stop Solution
          </CustomText>
          {services.map(({ heading, gap, width, height, tiles }) => (
            <View key={tiles[0].image}>
              {heading && (
                <CustomText role="heading" size={14} weight="Medium" color={colors.darkBlue} style={styles.heading}>
                  {heading}
                </CustomText>
              )}
              <View style={[styles.row, { marginTop: gap }]}>
                {tiles.map(tile => (
                  <Touch key={tile.image} label={tile.name} onPress={() => onSelect(tile.target)}>
                    <Picture source={images[tile.image]} style={{ width, height: tile.height ?? height }} />
                  </Touch>
                ))}
              </View>
            </View>
          ))}
        </CustomScrollView>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { position: 'absolute', inset: 0 },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: `${colors.black}50` },
  panel: {
    position: 'absolute',
    top: 80,
    bottom: 0,
    width: '100%',
    minWidth: widthPixels(360),
    minHeight: 400,
    overflow: 'hidden',
    borderTopLeftRadius: 26,
    borderTopRightRadius: 26,
    backgroundColor: colors.white,
  },
  content: {
    paddingTop: heightPixels(46),
    paddingHorizontal: commonLayouts.sideMargin,
    paddingBottom: heightPixels(30) + commonLayouts.tabBarHeight,
  },
  title: { textAlign: 'center' },
  heading: { marginTop: heightPixels(22) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
