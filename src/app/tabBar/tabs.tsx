import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import type { CoachMarkId } from '@/components/coachMarks/marks';
import { images } from '@/constants/images';
import { catalogParams } from '@/hooks/useSellerCatalog';
import { type Target, targets } from '@/navigation';
import type { NavigatorParams } from '@/navigation/routes';
import { Account, Community, Home, Inquiry } from '@/resources/icons';
import type { AppState } from '@/state';
import { colors } from '@/theme/colors';
import { scaledFont, widthPixels } from '@/theme/scaling';

type TabName = keyof NavigatorParams['HomeNavigation'];
type IconProps = { fill: string; width: number; height: number };

interface Tab {
  Icon?: ComponentType<IconProps>;
  /** What a press opens, after the tab's coach mark. */
  opens?: { mark: CoachMarkId; target: (state: AppState) => Target };
}

const leadSize = widthPixels(22);
const Lead = ({ fill }: IconProps) => <Picture source={images.HomeLeadImage} size={leadSize} tintColor={fill} />;

const tabs: Record<TabName, Tab> = {
  HomeScreen: { Icon: Home },
  SellFreeSellerHomeScreen: { Icon: Home },
  SellPaidSellerHomeScreen: { Icon: Home },
  MyRequirementScreen: {
    Icon: Inquiry,
    opens: { mark: 'LearningMessagePopup', target: () => targets.myRequirements },
  },
  InquiryScreen: {
    Icon: Inquiry,
    opens: { mark: 'LearningMsgInquiryPopup', target: () => targets.inquiryTab },
  },
  AddScreen: {},
  CommunityScreen: {
    Icon: Community,
    opens: { mark: 'LearningCategoryPopup', target: () => targets.categories },
  },
  NewBuyLeadListingScreen: {
    Icon: Lead,
    opens: { mark: 'LearningNewBuyLeadPopup', target: () => targets.buyLeads },
  },
  AccountScreen: {
    Icon: Account,
    opens: { mark: 'LearningAccountPopup', target: () => targets.accountTab },
  },
  AddNewProductScreen: {
    Icon: Community,
    opens: {
      mark: 'LearningAccountAddProductPopup',
      target: state => ({ ...targets.addProduct, params: catalogParams(state) }),
    },
  },
};

export const tabOf = (routeName: string) => tabs[routeName as TabName];

const tint = (isActive: boolean) => (isActive ? colors.tagOrange : colors.textBlackLight);
const iconSize = widthPixels(24);

export function getIcon(isFocused: boolean, routeName: string, isSheetOpen: boolean) {
  const { Icon } = tabOf(routeName);
  return (
    <View style={styles.icon}>
      {Icon && <Icon fill={tint(isFocused && !isSheetOpen)} width={iconSize} height={iconSize} />}
    </View>
  );
}

export function getLabel(isFocused: boolean, routeName: string, label: string, isSheetOpen: boolean) {
  const isServices = routeName === 'AddScreen';
  const isActive = isServices ? isSheetOpen : isFocused && !isSheetOpen;
  return (
    <CustomText
      numberOfLines={2}
      size={10}
      weight={isActive ? 'SemiBold' : 'Regular'}
      color={tint(isActive)}
      style={styles.label}
    >
      {isServices ? 'OV Services' : label}
    </CustomText>
  );
}

const styles = StyleSheet.create({
  icon: { width: iconSize, height: iconSize, alignItems: 'center', justifyContent: 'center' },
  label: {
    lineHeight: scaledFont(12),
    paddingBottom: 2, // room for descenders
    textAlign: 'center',
  },
});
