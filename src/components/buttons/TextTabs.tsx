import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { CustomFlatList } from '../base/containers';
import { CustomText } from '../base/CustomText';
import { Touch } from '../base/Touch';

/** How the selected tab stands out, and the label colours. */
const looks = {
  fill: { selected: { backgroundColor: tones.selectedTab }, active: colors.darkBlue, idle: colors.darkBlue },
  underline: { selected: { borderColor: colors.darkBlue }, active: colors.darkBlue, idle: colors.cyanBlue },
  accent: { selected: { borderColor: colors.tagOrange }, active: colors.tagOrange, idle: colors.cyanBlue },
};

interface TextTabsProps<Tab> {
  tabs: readonly Tab[];
  selected: Tab;
  /** Also called for the tab that is already selected. */
  onSelect: (tab: Tab) => void;
  /** Needed where the tabs are records rather than strings. */
  labelOf?: (tab: Tab) => string;
  look?: keyof typeof looks;
  /** The tabs keep their own widths and scroll, instead of sharing the strip's width. */
  scrollable?: boolean;
  /** Puts the strip on a white card with a shadow. */
  card?: boolean;
  size?: number;
  /** How many lines a label may take. */
  lines?: number;
  idleWeight?: 'Regular' | 'Medium' | 'SemiBold';
  style?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  selectedStyle?: StyleProp<ViewStyle>;
}

export function TextTabs<Tab>(props: TextTabsProps<Tab>) {
  const { tabs, selected, onSelect, labelOf = String, look = 'accent', scrollable, card } = props;
  const { size = 12, lines = 1, idleWeight = 'Regular', style, tabStyle, selectedStyle } = props;

  const renderTab = (tab: Tab) => {
    const isSelected = tab === selected;
    return (
      <Touch
        key={labelOf(tab)}
        role="tab"
        aria-selected={isSelected}
        style={[
          styles.tab,
          scrollable ? styles.padded : styles.shared,
          look === 'fill' ? styles.filled : styles.underlined,
          isSelected && [looks[look].selected, selectedStyle],
          tabStyle,
        ]}
        onPress={() => onSelect(tab)}
      >
        <CustomText
          size={size}
          weight={isSelected ? 'SemiBold' : idleWeight}
          color={isSelected ? looks[look].active : looks[look].idle}
          numberOfLines={lines}
          style={styles.label}
        >
          {labelOf(tab)}
        </CustomText>
      </Touch>
    );
  };

  return (
    <View role="tablist" style={[styles.strip, card && styles.card, style]}>
      {scrollable ? (
        <CustomFlatList
          horizontal
          data={tabs}
          keyExtractor={tab => labelOf(tab)}
          renderItem={({ item }) => renderTab(item)}
        />
      ) : (
        tabs.map(renderTab)
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', height: heightPixels(45) },
  card: {
    alignSelf: 'center',
    width: widthPixels(328),
    paddingHorizontal: widthPixels(4),
    borderRadius: 8,
    backgroundColor: colors.white,
    boxShadow: `0 1px 4px ${colors.black}26`,
  },
  tab: { alignItems: 'center', justifyContent: 'center' },
  label: { textAlign: 'center' },
  shared: { flex: 1 },
  padded: { height: heightPixels(40), paddingHorizontal: widthPixels(9) },
  filled: { marginVertical: heightPixels(2.5), borderRadius: 8 },
  underlined: { borderBottomWidth: 2, borderColor: colors.transparent },
});
