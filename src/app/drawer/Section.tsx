import { Animated, Pressable, StyleSheet, View } from 'react-native';
import Svg, { Circle, Line } from 'react-native-svg';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import { useSlide } from '@/hooks/useSlide';
import type { AccountMenuEntry, AccountMenuSection } from '@/screens/account/menu/accountMenu';
import { colors } from '@/theme/colors';
import { heightPixels, hp, widthPixels } from '@/theme/scaling';

interface SectionProps extends AccountMenuSection {
  /** The expanded section, if any. */
  openHeading: string;
  selectedLabel: string;
  onToggle: () => void;
  onSelect: (entry: AccountMenuEntry) => void;
}

export function Section(props: SectionProps) {
  const { heading, image, entries, isEntry, openHeading, selectedLabel, onToggle, onSelect } = props;
  const isOpen = openHeading === heading;
  // Collapses faster when another section is opening.
  const { progress, isMounted } = useSlide(isOpen, isOpen || !openHeading ? 400 : 300, true);
  const isHighlighted = isOpen || (isMounted && !openHeading);
  const height = progress.interpolate({ inputRange: [0, 1], outputRange: [0, entries.length * rowHeight] });

  return (
    <View style={[styles.card, isHighlighted && styles.litCard]}>
      <Touch
        aria-expanded={isEntry ? undefined : isOpen}
        style={[styles.heading, isHighlighted && styles.litHeading]}
        onPress={isEntry ? () => onSelect(entries[0]) : onToggle}
      >
        <Picture source={images[image]} size={widthPixels(20)} />
        <CustomText
          size={14}
          weight="Medium"
          color={isHighlighted ? colors.black : colors.headingtext}
          style={styles.headingText}
        >
          {heading}
        </CustomText>
        <Picture
          source={images.BlackRectangleArrow}
          size={widthPixels(14)}
          tintColor={isHighlighted ? colors.tagOrange : colors.black}
          style={!isHighlighted && styles.closedArrow}
        />
      </Touch>
      {isMounted && (
        <Animated.View style={[styles.entries, { height }]}>
          {entries.map((entry, index) => (
            <Pressable
              key={entry.label}
              role="button"
              style={({ pressed }) => [styles.entry, pressed && styles.pressedEntry]}
              onPress={() => onSelect(entry)}
            >
              <Mark isFirst={index === 0} isLast={index === entries.length - 1} />
              <CustomText
                numberOfLines={1}
                size={13}
                weight="Regular"
                color={entry.label === selectedLabel ? colors.tagOrange : colors.black}
                style={styles.label}
              >
                {entry.label}
              </CustomText>
            </Pressable>
          ))}
        </Animated.View>
      )}
    </View>
  );
}

const rowHeight = hp(5);
const middle = rowHeight / 2;
const markWidth = 10;

/** A dot, with the dashes that join it to its neighbours. */
const Mark = ({ isFirst, isLast }: { isFirst: boolean; isLast: boolean }) => (
  <Svg width={markWidth} height={rowHeight}>
    <Line
      x1={markWidth / 2}
      x2={markWidth / 2}
      y1={isFirst ? middle : 0}
      y2={isLast ? middle : rowHeight}
      stroke={colors.lightGrey}
      strokeWidth={1.5}
      strokeDasharray="3 3"
    />
    <Circle cx={markWidth / 2} cy={middle} r={3.5} fill={colors.tagOrange} />
  </Svg>
);

const styles = StyleSheet.create({
  card: {
    marginTop: heightPixels(12),
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.borderGrey,
    borderRadius: widthPixels(10),
  },
  litCard: { borderColor: colors.tagOrange },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(12),
    minHeight: Math.max(44, heightPixels(48)),
    paddingHorizontal: widthPixels(14),
  },
  litHeading: { backgroundColor: colors.backGroundOrange },
  headingText: { flex: 1 },
  closedArrow: { transform: [{ rotate: '-90deg' }] },
  entries: { overflow: 'hidden' },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(17),
    height: rowHeight,
    paddingHorizontal: widthPixels(19),
  },
  pressedEntry: { backgroundColor: colors.screenBackground },
  label: { flex: 1 },
});
