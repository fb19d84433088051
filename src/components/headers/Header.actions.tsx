import type { LucideIcon } from 'lucide-react-native';
import Bell from 'lucide-react-native/icons/bell';
import Heart from 'lucide-react-native/icons/heart';
import Search from 'lucide-react-native/icons/search';
import Cart from 'lucide-react-native/icons/shopping-cart';
import Sliders from 'lucide-react-native/icons/sliders-horizontal';
import type { ReactElement } from 'react';
import type { ViewStyle } from 'react-native';

import { images } from '@/constants/images';
import { CallSvg, ThreeDotSvg } from '@/resources/icons';
import { colors } from '@/theme/colors';
import { CustomText } from '../base/CustomText';
import { Picture, type PictureSource } from '../base/Picture';
import { HeaderstaticNumber as numbers, Headerstyles as styles } from './Header.styles';

type ActionHandler =
  | 'onSearchPress'
  | 'onNotificationPress'
  | 'onCartPress'
  | 'onCallPress'
  | 'onBuyLeadPlanPress'
  | 'onOptionDotPress'
  | 'onFilterPress'
  | 'onFeatureProductFilterPress'
  | 'onAddBulkProductPress'
  | 'onWishListPress';

export interface HeaderActions extends Partial<Record<ActionHandler, () => void>> {
  filterTitle?: string;
  addBulkTitle?: string;
  isHomeTab?: boolean;
}

interface Action {
  on: ActionHandler;
  label: string;
  style?: ViewStyle;
  content: (header: HeaderActions) => ReactElement | false;
}

const icon = (source: PictureSource, FallbackIcon: LucideIcon) => (
  <Picture
    source={source}
    style={styles.icon}
    drawing={<FallbackIcon size={numbers.headerOptionSize} color={colors.darkBlue} />}
  />
);
const pillLabel = (text?: string) => !!text && <CustomText style={styles.productPillText}>{text}</CustomText>;

/** The header's buttons, in order. Each is rendered if its handler is passed. */
export const headerActions: Action[] = [
  { on: 'onSearchPress', label: 'Search', content: () => icon(images.BoldSearch, Search) },
  {
    on: 'onNotificationPress',
    label: 'Notifications',
    content: ({ isHomeTab }) => icon(isHomeTab ? images.BoldNotification : images.notification, Bell),
  },
  { on: 'onCartPress', label: 'Cart', content: () => icon(images.cart, Cart) },
  {
    on: 'onCallPress',
    label: 'Call',
    style: styles.callStyle,
    content: () => <CallSvg height={numbers.callHeight} width={numbers.callWidth} />,
  },
  {
    on: 'onBuyLeadPlanPress',
    label: 'Current Plan : Free',
    style: styles.planPill,
    content: () => (
      <>
        <CustomText style={styles.planText}>Current Plan :</CustomText>
        <CustomText style={styles.planName}>Free</CustomText>
      </>
    ),
  },
  {
    on: 'onOptionDotPress',
    label: 'More options',
    style: styles.dotStyle,
    content: () => <ThreeDotSvg height={numbers.dotHeight} width={numbers.dotWidth} />,
  },
  { on: 'onFilterPress', label: 'Filter', content: () => icon(images.filterNew, Sliders) },
  {
    on: 'onFeatureProductFilterPress',
    label: 'Product type',
    style: styles.productPill,
    content: ({ filterTitle }) => (
      <>
        <Picture source={images.FeaturProductImages} style={styles.productPillImage} />
        {pillLabel(filterTitle)}
      </>
    ),
  },
  {
    on: 'onAddBulkProductPress',
    label: 'Add bulk products',
    style: styles.productPill,
    content: ({ addBulkTitle }) => pillLabel(addBulkTitle),
  },
  {
    on: 'onWishListPress',
    label: 'Wishlist',
    content: ({ isHomeTab }) => icon(isHomeTab ? images.BoldHeart : images.HeartImageHome, Heart),
  },
];
