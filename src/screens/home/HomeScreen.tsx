import { View } from 'react-native';

import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import { BUYER_LOAN_URL } from '@/constants/links';
import { useFocus } from '@/hooks/useFocus';
import { useFocusLoad } from '@/hooks/useFocusLoad';
import { open, openRequirement, openSearch, webPage } from '@/navigation';
import { buyerHomeRows } from '@/push';
import { type AppState, useAppDispatch, useAppSelector, useAppStore } from '@/state';
import { requestGetProfileData } from '@/state/auth/slice';
import * as home from '@/state/home/slice';
import { notificationRequest, requestWishListID } from '@/state/product/slice';
import { analyticsTracker } from '@/utils/analytics';
import { BannerCarousel } from './parts/BannerCarousel';
import { CategoriesScroll } from './parts/CategoriesScroll';
import { helpItems } from './parts/HelpSpeedDial';
import { HomeFrame } from './parts/HomeFrame';
import { ListingScroll, rails } from './parts/ListingScroll';
import { NewHeader } from './parts/NewHeader';
import { SeasonDealComponent } from './parts/SeasonDealComponent';
import { HomeScreenstaticNumbers, HomeScreenstyles as styles } from './styles';
import { useHomeShell } from './useHomeShell';

/** Sent on every focus, in this order. */
function* requests({ authReducer, homeReducer }: AppState) {
  const all = { limit: 100 };
  yield home.requestgetVersion();
  yield notificationRequest({ limit: 10, page_no: 1 });
  if (!authReducer.profileData?.userid) yield requestGetProfileData();
  if (!homeReducer.categoryData?.length) yield home.requestCategoryData();
  if (!homeReducer.bannerData?.length) yield home.requestHomeBannerData({ banner_position: '', banner_type: '' });
  yield home.requestgetTheme();
  yield home.requestOVtrustedData(all);
  yield home.requestNewarriavlData(all);
  yield home.requestRecentProductData(all);
  yield home.requestRecommendedProductIdData({});
  yield requestWishListID();
  yield home.requestgetThemeinfo();
  yield home.requestFeaturedProductData(all);
  if (!homeReducer.contactAccountManager) yield home.requestContactAccountManager();
}

/** Waits for the profile, which may arrive after the screen gains focus. */
function useDashboard() {
  const dispatch = useAppDispatch();
  const userid = useAppSelector(state => state.authReducer.profileData?.userid);
  const profile_id = useAppSelector(state => state.authReducer.profileData?.profile_id);
  const load = () => {
    if (userid && profile_id) dispatch(home.requestSellerDashboradData({ profile_id, userid }));
  };
  useFocusLoad(load, undefined, `${userid} ${profile_id}`);
}

const onNotificationsOpen = () =>
  analyticsTracker('Notification_screen_viewed', { notification_screen_viewed: 'notification_screen_viewed' });

/** Logs the visit once the profile is known. */
function useTraffic() {
  const profileId = useAppSelector(state => state.authReducer.profileData?.profile_id);
  const isPaid = useAppSelector(state => state.authReducer.profileData?.ifpaid === true);
  useFocus(
    () => {
      if (!profileId) return;
      const user_type = `${isPaid ? 'Paid' : 'Free'} profile_id${profileId}`;
      analyticsTracker('Mobile_trafic', { user_type });
      analyticsTracker(isPaid ? 'Mobile_paidseller_traffic' : 'Mobile_freeseller_traffic', { user_type });
    },
    undefined,
    profileId,
  );
}

function FestivePicture() {
  const hasTheme = useAppSelector(state => Boolean(state.homeReducer.currentTheme));
  return (
    hasTheme && (
      <View style={styles.themeContainer}>
        <Picture source={images.NewGif} contentFit="cover" style={styles.themeImage} />
      </View>
    )
  );
}

const RequirementWidget = ({ onBuyPress }: { onBuyPress: () => void }) => (
  <View style={styles.getBestPriceNewImageMainContainer}>
    <Picture source={images.WidgetImage} contentFit="cover" style={styles.widgetImageStyle} />
    <Picture source={images.ThreeBox} style={styles.threeBoxImageStyle} />
    <Touch
      label="Get Best Price"
      activeOpacity={HomeScreenstaticNumbers.activeOpacityOne}
      style={styles.getBestPriceTouchableContainer}
      onPress={onBuyPress}
    >
      <Picture source={images.PbrNewDesign} style={styles.pbrNewDesignImageStyle} />
    </Touch>
  </View>
);

/** The home for buyers, and for sellers in the buyer view. */
export function HomeScreen() {
  const { dispatch, getState } = useAppStore();
  const isSeller = useAppSelector(state => Boolean(state.authReducer.profileData?.is_seller));
  const shell = useHomeShell({ onNotificationsOpen });
  const { introduce } = shell;
  useFocusLoad(() => [...requests(getState())].forEach(dispatch));
  useDashboard();
  useTraffic();

  const onHomeTabSearchPress = async () => {
    const isDirect = await introduce('LearningSearchPopup', () => openSearch('from_homeScreen'));
    if (isDirect) analyticsTracker('search_home', { page_name: 'Home Page' });
  };

  return (
    <HomeFrame
      shell={shell}
      pushRows={buyerHomeRows}
      helpItems={helpItems[isSeller ? 'seller' : 'buyer']}
      header={
        <NewHeader
          {...shell.header}
          onGetLoanPress={() => open(webPage(BUYER_LOAN_URL, 'Kredora Loan'))}
          onHomeTabSearchPress={onHomeTabSearchPress}
        />
      }
    >
      <BannerCarousel />
      <FestivePicture />
      <SeasonDealComponent />
      <RequirementWidget onBuyPress={() => introduce('LearningPBRPopup', openRequirement)} />
      <CategoriesScroll />
      {rails.map(rail => (
        <ListingScroll key={rail.title} {...rail} />
      ))}
    </HomeFrame>
  );
}
