import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { SubmitButton } from '@/components/buttons/SubmitButton';
import { LocationFields } from '@/components/forms/LocationFields';
import { useLocationChoice } from '@/components/forms/useLocationChoice';
import { Header } from '@/components/headers/Header';
import { Loader } from '@/components/placeholders/Loader';
import { AnalyticsEvents } from '@/constants/events';
import { useRequest } from '@/hooks/useRequest';
import { closeScreen, type ScreenProps } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/state';
import { clearBusinessLocation, requestUpdateBusinessLocation } from '@/state/account/slice';
import { clearSearchCities } from '@/state/product/slice';
import { colors } from '@/theme/colors';
import { showToast } from '@/utils/handOff';
import { ManageLocationstyles as styles } from './styles/ManageLocation';
import { useProfileTracker } from './useProfileTracker';

const placeholders = { states: 'Business State', include: 'Include City Name', exclude: 'Exclude City Name' };

const hints = {
  include: 'You can enter those business cities from where you want inquiries based on your selected preferred states',
  exclude: 'You can enter those cities from where you don’t want inquiries based on your selected preferred states',
};

export function ManageLocationScreen({ navigation, route }: ScreenProps<'ManageLocationScreen'>) {
  const dispatch = useAppDispatch();
  const track = useProfileTracker();
  const profile_id = useAppSelector(state => state.authReducer.profileData?.profile_id ?? 0);
  const choice = useLocationChoice();
  const update = useRequest();

  const onSubmitLocationIssue = async () => {
    dispatch(clearSearchCities());
    const result = update.send(requestUpdateBusinessLocation({ ...choice.request, profile_id }));
    track(AnalyticsEvents.Manage_location_updated);
    const { status, response } = await result;
    if (status !== 'success') return;
    if (response.msg) showToast(response.msg);
    dispatch(clearBusinessLocation());
    closeScreen(navigation, route);
  };

  return (
    <ScreenFrame header={<Header title="Manage Location" onBackPress={() => navigation.goBack()} />}>
      <CustomText size={14} weight="Medium" color={colors.darkBlue} style={styles.intro}>
        Please update your location preferences
      </CustomText>
      <CustomScrollView contentContainerStyle={styles.content}>
        <LocationFields choice={choice} placeholders={placeholders} hints={hints} />
        <SubmitButton
          title="Update Location"
          disabled={update.isPending}
          onPress={() => void onSubmitLocationIssue()}
        />
      </CustomScrollView>
      <Loader loading={update.isPending} />
    </ScreenFrame>
  );
}
