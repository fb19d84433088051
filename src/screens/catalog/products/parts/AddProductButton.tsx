import { Picture } from '@/components/base/Picture';
import { SubmitButton } from '@/components/buttons/SubmitButton';
import { AnalyticsEvents } from '@/constants/events';
import { images } from '@/constants/images';
import { open, targets } from '@/navigation';
import { useAppSelector } from '@/state';
import { widthPixels } from '@/theme/scaling';
import { analyticsTracker } from '@/utils/analytics';

export function AddProductButton({ isCatalog }: { isCatalog: boolean }) {
  const userId = useAppSelector(state => state.authReducer.profileData?.userid);
  const onPress = () => {
    analyticsTracker(AnalyticsEvents.ClickedOnAddNewProduct, { userid: String(userId ?? '') });
    open({ ...targets.addProduct, params: { source: '', isCatalog } });
  };

  return (
    <SubmitButton
      title="ADD NEW PRODUCT"
      LeftImage={<Picture source={images.AddWhiteImage} size={widthPixels(18)} />}
      onPress={onPress}
    />
  );
}
