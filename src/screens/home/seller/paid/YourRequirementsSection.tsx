import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import { TimeDisplay } from '@/components/inbox/TimeDisplay';
import { useLeadActions } from '@/components/leads/useLeadActions';
import { Loader } from '@/components/placeholders/Loader';
import { images } from '@/constants/images';
import { useFocusLoad } from '@/hooks/useFocusLoad';
import { open, targets } from '@/navigation';
import { buyerChat } from '@/navigation/targets';
import type { MessageListItem } from '@/services/inquiry';
import { useAppSelector } from '@/state';
import { requestMyRequirment } from '@/state/inquiry/slice';
import { colors } from '@/theme/colors';
import { useIsPending } from '../HomeRequests';
import { HomeSection } from '../HomeSection';
import { sellerHomeStyles as shared } from '../styles';

const detail = { size: 11, weight: 'Regular', color: colors.cyanBlue, numberOfLines: 1 } as const;

export function YourRequirementsSection({ screenTag }: { screenTag: string }) {
  const requirements = useAppSelector(state => state.inquiryReducer.myRequirmentData);
  const noData = useAppSelector(state => state.inquiryReducer.myRequirmentNoData);
  const loading = useIsPending(requestMyRequirment) && requirements.length === 0 && !noData;
  const { onLeadPress, isPending: isChecking, closeBuyLeadModal } = useLeadActions({ screenTag });
  useFocusLoad(() => {}, closeBuyLeadModal);

  const onMsgItemPress = (item: MessageListItem) => {
    if (item.type === 'LEAD') onLeadPress(item);
    else if (item.rfi_id) open(buyerChat(item.rfi_id, item.subject ?? ''));
  };

  return (
    <HomeSection
      title="Your Requirements"
      icon={images.CarbonImage}
      look="card"
      loading={loading}
      onViewAll={() => open(targets.myRequirements)}
    >
      <View>
        {requirements.map((item, index) => (
          <Touch key={index} style={shared.listRow} onPress={() => onMsgItemPress(item)}>
            <CustomText size={13} weight="Medium" color={colors.darkBlue} numberOfLines={1}>
              {item.name}
            </CustomText>
            <View style={shared.row}>
              <CustomText {...detail} style={shared.fill}>
                {item.co_name}
              </CustomText>
              {!!item.generated_epoch && <TimeDisplay {...detail} timestamp={item.generated_epoch * 1000} />}
            </View>
          </Touch>
        ))}
        <Loader loading={isChecking} />
      </View>
    </HomeSection>
  );
}
