import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import { useFocus } from '@/hooks/useFocus';
import { useRequest } from '@/hooks/useRequest';
import { LinearGradient } from '@/platform/gradient';
import { useAppSelector, useAppStore } from '@/state';
import { logUiEvent } from '@/state/account/slice';
import { clearAccountSummery, requestAccountSummery } from '@/state/home/slice';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { openBrowserWithLink } from '@/utils/handOff';
import { sellerHomeStyles as shared } from '../styles';
import { NewBadgeAnimation } from './NewBadgeAnimation';

const title = 'Monthly Business Summary';
const eventName = 'customer_performance_report_clicked';

/** The values of `hide_pdf_button` that show the bar. A missing one hides it. */
const notHidden: unknown[] = [false, 0, '0', ''];

function useBusinessSummary() {
  const { dispatch, getState } = useAppStore();
  const { send, isPending } = useRequest();
  const storedUrl = useAppSelector(state => state.homeReducer.accountSummery);

  // A URL that arrives while the home is covered waits in the store for its next focus.
  const openStoredUrl = () => {
    const url = getState().homeReducer.accountSummery;
    if (!url) return;
    dispatch(clearAccountSummery());
    void openBrowserWithLink(url);
  };
  useFocus(openStoredUrl, undefined, storedUrl);

  const download = () => {
    const profileId = getState().authReducer.profileData?.profile_id;
    if (isPending || !profileId) return;
    dispatch(logUiEvent({ event_type: eventName, screen: 'Seller paid screen', button: eventName }, { source: 'app' }));
    void send(requestAccountSummery(profileId));
  };

  return { download, isPending };
}

export function BusinessSummaryBar() {
  const isShown = useAppSelector(state => notHidden.includes(state.homeReducer.sellerBannerData?.hide_pdf_button));
  const { download, isPending } = useBusinessSummary();
  if (!isShown) return null;

  return (
    <Touch label={title} aria-busy={isPending} activeOpacity={0.8} style={styles.touch} onPress={download}>
      <LinearGradient
        colors={[colors.containsBlue, colors.lightNessBlue]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[shared.row, shared.centred, styles.bar]}
      >
        {isPending ? (
          <ActivityIndicator color={colors.white} />
        ) : (
          <>
            <Picture source={images.SolarGraphImage} size={widthPixels(36)} />
            <CustomText size={15} weight="Bold" color={colors.white} style={shared.fill}>
              {title}
            </CustomText>
            <View style={[shared.centred, styles.download]}>
              <Picture source={images.DownloadArrow} size={widthPixels(32)} tintColor={colors.white} />
            </View>
          </>
        )}
      </LinearGradient>
      <NewBadgeAnimation style={styles.badge} />
    </Touch>
  );
}

const styles = StyleSheet.create({
  // The gap above the bar holds the badge, so it is padding here in place of the previous section's margin.
  touch: { marginTop: -shared.block.marginBottom, paddingTop: heightPixels(25), marginBottom: heightPixels(15) },
  bar: {
    gap: widthPixels(5),
    height: heightPixels(65),
    marginHorizontal: commonLayouts.sideMargin,
    paddingHorizontal: widthPixels(10),
    borderRadius: 20,
  },
  download: { width: widthPixels(40), height: widthPixels(40) },
  badge: { position: 'absolute', top: 0, left: 16 },
});
