import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { CustomText } from '../base/CustomText';
import { Picture, type PictureSource } from '../base/Picture';
import { Touch } from '../base/Touch';

interface IconTabsProps<Tab> {
  tabs: readonly Tab[];
  selected: Tab;
  onSelect: (tab: Tab) => void;
  labelOf: (tab: Tab) => string;
  iconOf: (tab: Tab) => PictureSource;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
}

/** Tabs with an icon above the label. */
export function IconTabs<Tab>({ tabs, selected, onSelect, labelOf, iconOf, iconSize = 24, style }: IconTabsProps<Tab>) {
  return (
    <View role="tablist" style={[styles.bar, style]}>
      {tabs.map(tab => {
        const isSelected = tab === selected;
        const color = isSelected ? tones.inboxAccent : colors.darkBlue;
        return (
          <Touch
            key={labelOf(tab)}
            role="tab"
            aria-selected={isSelected}
            style={styles.tab}
            onPress={() => onSelect(tab)}
          >
            <Picture source={iconOf(tab)} size={widthPixels(iconSize)} tintColor={color} />
            <CustomText size={11} weight={isSelected ? 'SemiBold' : 'Regular'} color={color} numberOfLines={1}>
              {labelOf(tab)}
            </CustomText>
          </Touch>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: heightPixels(70), borderBottomWidth: 1, borderColor: colors.searchBackGround },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: heightPixels(4) },
});
