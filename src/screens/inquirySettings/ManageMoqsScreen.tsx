import { ScreenFrame } from '@/components/base/ScreenFrame';
import { SubmitButton } from '@/components/buttons/SubmitButton';
import { Header } from '@/components/headers/Header';
import { Loader } from '@/components/placeholders/Loader';
import { LoadView } from '@/components/placeholders/LoadView';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { AnalyticsEvents } from '@/constants/events';
import { useForm } from '@/hooks/useForm';
import { useLoad } from '@/hooks/useLoad';
import { useRequest } from '@/hooks/useRequest';
import { closeScreen, type ScreenProps } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/state';
import * as account from '@/state/account/slice';
import { showToast } from '@/utils/handOff';
import { type MoqEdits, moqError, moqUpdate } from './moqEdits';
import { MoqList, MoqPlaceholders } from './parts/MoqList';
import { useProfileTracker } from './useProfileTracker';

export function ManageMoqsScreen({ navigation, route }: ScreenProps<'ManageMoqsScreen'>) {
  const dispatch = useAppDispatch();
  const track = useProfileTracker();
  const products = useAppSelector(state => state.accountReducer.getManageMoqResponseData) ?? [];
  const load = useLoad({
    request: () => account.requestGetManageMoq({}),
    clear: account.clearGetManageMoq,
    isEmpty: products.length === 0,
  });
  // Kept apart from the list, so that they survive its reload after a token refresh.
  const edits = useForm<MoqEdits>({});
  const update = useRequest();

  const onUpdate = async () => {
    const error = moqError(products, edits.getValues());
    if (error) return showToast(error);
    track(AnalyticsEvents.Manage_MOQs_updated);
    const { status, response } = await update.send(
      account.requestPostManageMoq(moqUpdate(products, edits.getValues())),
    );
    dispatch(account.clearPostManageMoq());
    if (status !== 'success') return;
    if (response.msg) showToast(response.msg);
    closeScreen(navigation, route);
  };

  return (
    <ScreenFrame header={<Header title="Manage MOQs" onBackPress={() => navigation.goBack()} />}>
      <LoadView
        load={load}
        placeholder={<MoqPlaceholders />}
        empty={<NoDataFoundComponent screenName="ManageMoqScreen" />}
      >
        <MoqList products={products} edits={edits} />
        <SubmitButton title="Update MOQs" disabled={update.isPending} onPress={() => void onUpdate()} />
      </LoadView>
      <Loader loading={update.isPending} />
    </ScreenFrame>
  );
}
