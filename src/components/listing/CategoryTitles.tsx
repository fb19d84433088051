import { View } from 'react-native';

import { colors } from '@/theme/colors';
import { CustomText } from '../base/CustomText';
import { Touch } from '../base/Touch';
import { Productlistingstyles as styles } from './Productlisting.styles';

export const listingTabs = ['Products', 'Suppliers'] as const;
export type ListingTab = (typeof listingTabs)[number];

interface CategoryTitlesProps {
  titles: readonly ListingTab[];
  selected: ListingTab;
  onSelect: (tab: ListingTab) => void;
}

/** Switches a listing between products and suppliers. */
export const CategoryTitles = ({ titles, selected, onSelect }: CategoryTitlesProps) => (
  <View role="tablist" style={styles.tabs}>
    {titles.map(title => (
      <Touch
        key={title}
        role="tab"
        aria-selected={title === selected}
        hitSlop={8}
        style={[styles.tab, title === selected && styles.selectedTab]}
        onPress={() => onSelect(title)}
      >
        <CustomText
          size={13}
          weight={title === selected ? 'Medium' : 'Regular'}
          color={title === selected ? colors.darkBlue : colors.headingtext}
        >
          {title}
        </CustomText>
      </Touch>
    ))}
  </View>
);
