import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import { open } from '@/navigation';
import { LinearGradient } from '@/platform/gradient';
import { routeRecord, type RouteRow } from '@/push/notificationRoutes';
import type { SuggestedActionRecord } from '@/services/home';
import { useAppSelector, useAppStore } from '@/state';
import { clearMeetingDetail, requestMeetingDetail } from '@/state/product/slice';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { HomeSection } from '../HomeSection';
import { sellerHomeStyles as shared } from '../styles';
import { Pager } from './Pager';

const pageSize = 3;

interface SuggestedActionsProps {
  routes: RouteRow[];
  onViewAllPress: () => void;
}

export function SuggestedActionsSection(props: SuggestedActionsProps) {
  const suggestions = useAppSelector(state => state.homeReducer.suggestedAction);
  return suggestions.length > 0 && <Suggestions {...props} data={suggestions.slice(0, 6)} />;
}

function Suggestions({ data, routes, onViewAllPress }: SuggestedActionsProps & { data: SuggestedActionRecord[] }) {
  const { dispatch, getState } = useAppStore();
  const [chosenPage, setChosenPage] = useState(0);
  const pageCount = Math.ceil(data.length / pageSize);
  const page = Math.min(chosenPage, pageCount - 1);

  const goToScreen = (record: SuggestedActionRecord) => {
    const { targets, meetingToken } = routeRecord(routes, record.type, record, getState().authReducer.profileData);
    if (targets) open(...targets);
    if (meetingToken !== undefined) [clearMeetingDetail(), requestMeetingDetail(meetingToken)].forEach(dispatch);
  };

  return (
    <HomeSection title="Suggested Actions" count={data.length} viewAllIn="heading" onViewAll={onViewAllPress}>
      {data.slice(page * pageSize, (page + 1) * pageSize).map((record, index) => (
        <SuggestionCard key={index} record={record} onPress={() => goToScreen(record)} />
      ))}
      <Pager page={page} pageCount={pageCount} onChange={setChosenPage} />
    </HomeSection>
  );
}

function SuggestionCard({ record, onPress }: { record: SuggestedActionRecord; onPress: () => void }) {
  const text = record.msg_data.trim();
  return (
    <Touch label={text ? undefined : 'Suggested action'} style={styles.touch} onPress={onPress}>
      <LinearGradient
        colors={[tones.suggestionStart, tones.suggestionEnd]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={[shared.row, styles.card]}
      >
        <View style={shared.fill}>
          {!!text && (
            <CustomText size={12} weight="Medium" color={colors.darkBlue}>
              {text}
            </CustomText>
          )}
          <CustomText size={10} weight="Regular" color={colors.cyanBlue}>
            {record.dateTime}
          </CustomText>
        </View>
        <View style={[shared.centred, styles.chevron]}>
          <ChevronRight size={widthPixels(16)} color={colors.white} />
        </View>
      </LinearGradient>
    </Touch>
  );
}

const styles = StyleSheet.create({
  touch: { marginTop: heightPixels(10), marginHorizontal: commonLayouts.sideMargin },
  card: {
    minHeight: heightPixels(60),
    paddingHorizontal: widthPixels(14),
    paddingVertical: heightPixels(8),
    borderWidth: 1,
    borderRadius: 14,
    borderColor: colors.white,
  },
  chevron: {
    width: widthPixels(24),
    height: widthPixels(24),
    borderRadius: widthPixels(12),
    backgroundColor: colors.containsBlue,
  },
});
