import { StyleSheet } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { AnalyticsEvents } from '@/constants/events';
import { images } from '@/constants/images';
import { open, targets } from '@/navigation';
import { LinearGradient } from '@/platform/gradient';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { analyticsTracker } from '@/utils/analytics';

export function AddProductButton({ isCatalog }: { isCatalog: boolean }) {
  const userId = useAppSelector(state => state.authReducer.profileData?.userid);
  const onPress = () => {
    analyticsTracker(AnalyticsEvents.ClickedOnAddNewProduct, { userid: String(userId ?? '') });
    open({ ...targets.addProduct, params: { source: '', isCatalog } });
  };

  return (
    <Touch style={styles.button} onPress={onPress}>
      <LinearGradient
        colors={[colors.containsBlue, colors.lightNessBlue]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.bar}
      >
        <Picture source={images.AddWhiteImage} size={widthPixels(18)} />
        <CustomText size={14} weight="Medium" color={colors.white}>
          ADD NEW PRODUCT
        </CustomText>
      </LinearGradient>
    </Touch>
  );
}

const styles = StyleSheet.create({
  button: { marginHorizontal: commonLayouts.sideMargin, marginVertical: heightPixels(12) },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: widthPixels(10),
    height: commonLayouts.buttonHeight.large,
    borderRadius: heightPixels(5),
  },
});
