import { CustomScrollView } from '@/components/base/containers';
import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Touch } from '@/components/base/Touch';
import { Header } from '@/components/headers/Header';
import { AnalyticsEvents } from '@/constants/events';
import { images } from '@/constants/images';
import { useFocus } from '@/hooks/useFocus';
import type { ScreenProps } from '@/navigation';
import { useAppDispatch } from '@/state';
import { logUiEvent } from '@/state/account/slice';
import {
  InquiriesSettingsstaticNumbers as numbers,
  InquiriesSettingsstyles as styles,
} from './styles/InquiriesSettings';
import { useProfileTracker } from './useProfileTracker';

const banners = [
  {
    button: 'Manage Keyword',
    image: images.KeyWordsBanar,
    event: AnalyticsEvents.Manage_Keyword_clicked,
    route: 'ManageKeywordsScreen',
  },
  {
    button: 'Manage MOQ',
    image: images.MoqsBanar,
    event: AnalyticsEvents.Manage_MOQs_clicked,
    route: 'ManageMoqsScreen',
  },
  {
    button: 'Manage Location',
    image: images.LocationBanar,
    event: AnalyticsEvents.Manage_location_clicked,
    route: 'ManageLocationScreen',
  },
] as const;

const logName = 'Inquiry setting';
const hubEvent = (button: string) => logUiEvent({ event_type: logName, screen: logName, button });

export function InquiriesSettingsScreen({ navigation }: ScreenProps<'InquiriesSettingsScreen'>) {
  const dispatch = useAppDispatch();
  const track = useProfileTracker();

  useFocus(() => {
    track(AnalyticsEvents.Inquiry_setting_clicked);
    dispatch(hubEvent(logName));
  });

  const openBanner = ({ button, event, route }: (typeof banners)[number]) => {
    dispatch(hubEvent(button));
    track(event);
    navigation.navigate(route);
  };

  return (
    <ScreenFrame header={<Header title="Inquiries Settings" onBackPress={() => navigation.goBack()} />}>
      <CustomScrollView contentContainerStyle={styles.banners}>
        {banners.map(banner => (
          <Touch
            key={banner.route}
            label={banner.button}
            activeOpacity={numbers.activeOpacityOne}
            onPress={() => openBanner(banner)}
          >
            <Picture source={banner.image} style={styles.banner} />
          </Touch>
        ))}
      </CustomScrollView>
    </ScreenFrame>
  );
}
