import { useCoachMark } from '@/components/coachMarks/useCoachMark';
import { useScreenEvents } from '@/hooks/useScreenEvents';
import { catalogParams, useSellerCatalog } from '@/hooks/useSellerCatalog';
import { appVersion } from '@/platform/device';
import { useAppSelector, useAppStore } from '@/state';
import { isSellerView } from '@/state/role';
import { accountMenu, type AccountMenuEntry, logMenuEntry, runMenuEntry } from './accountMenu';

export function useAccountMenu() {
  const { dispatch, getState } = useAppStore();
  const sellerView = useAppSelector(isSellerView);
  const profileId = useAppSelector(state => String(state.authReducer.profileData?.profile_id ?? ''));
  const hasDeletedAccount = useAppSelector(state => state.accountReducer.hasDeletedAccount);
  const { introduce, coachMark } = useCoachMark();
  const track = useScreenEvents('AccountSettingScreen');
  useSellerCatalog();

  const productForm = () => catalogParams(getState());
  const sections = accountMenu({ sellerView, hasDeletedAccount, version: appVersion, profileId, productForm });

  const onAccountSettingOptionsPress = (entry: AccountMenuEntry) => {
    const userid = getState().authReducer.profileData?.userid;
    const afterFirstCheck = () => runMenuEntry(entry, dispatch);

    if (!entry.logsLast) logMenuEntry(entry, userid);
    if (entry.recordingEvent) track(entry.recordingEvent);
    if (entry.mark) void introduce(entry.mark, afterFirstCheck);
    else afterFirstCheck();
    if (entry.logsLast) logMenuEntry(entry, userid);
  };

  return { sellerView, sections, coachMark, onAccountSettingOptionsPress };
}
