import { ScreenFrame } from '@/components/base/ScreenFrame';
import { PagedList } from '@/components/lists/PagedList';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { RowPlaceholders } from '@/components/placeholders/RowPlaceholders';
import { AnalyticsEvents } from '@/constants/events';
import { openRequirement, type ScreenProps } from '@/navigation';
import type { RequirementRecord } from '@/services/account';
import { useAppSelector } from '@/state';
import { analyticsTracker } from '@/utils/analytics';
import { useBuyerFeedback } from './feedback/useBuyerFeedback';
import { BuyRequirement } from './parts/BuyRequirement';
import { AccountEnquirystaticNumber as numbers } from './styles';
import { useRequirementSearch } from './useRequirementSearch';
import { useRequirementList } from './useRequirementList';
import { useRequirementMenu } from './useRequirementMenu';

const nameOf = (row: RequirementRecord) => row.requirement_decoded?.product_name;
const searchedFields = (row: RequirementRecord) => [row.full_requirement, nameOf(row)];

/** The older list of the user's buy requirements, where they can be marked as fulfilled, deleted and rated. */
export function AccountEnquireScreen({ navigation }: ScreenProps<'AccountEnquireScreen'>) {
  const userId = useAppSelector(state => state.authReducer.profileData?.userid);
  const list = useRequirementList();
  const named = list.rows.filter(row => nameOf(row) !== undefined);
  const { header, matching, keyOf } = useRequirementSearch(named, searchedFields, () => navigation.goBack());
  const { openMenu, overlays } = useRequirementMenu(list.reload);
  const feedback = useBuyerFeedback();

  const giveFeedback = (id: number) => {
    analyticsTracker(AnalyticsEvents.ClickedGiveFeedback, {
      quick_inq_id: String(id),
      user_id: String(userId ?? ''),
    });
    feedback.open(id);
  };

  return (
    <ScreenFrame header={header}>
      <PagedList
        list={list}
        data={matching}
        keyExtractor={keyOf}
        renderItem={({ item }) => (
          <BuyRequirement requirement={item} onMenuPress={openMenu} onFeedbackPress={giveFeedback} />
        )}
        onEndReachedThreshold={numbers.threshold}
        placeholder={<RowPlaceholders />}
        empty={
          <NoDataFoundComponent
            screenName="AccountEnquireScreen"
            noDataButton={{ title: '+ POST BUY REQUIREMENT', onPress: openRequirement }}
          />
        }
      />
      {overlays}
      {feedback.popup}
    </ScreenFrame>
  );
}
