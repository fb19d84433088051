import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { CallPill } from '@/components/buttons/CallPill';
import { images } from '@/constants/images';
import { open, targets } from '@/navigation';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { callNumber } from '@/utils/handOff';
import { HomeSection } from '../HomeSection';
import { sellerHomeStyles as shared } from '../styles';

const detail = { size: 11, weight: 'Regular', color: colors.cyanBlue } as const;

export function MissedCallsSection() {
  const calls = useAppSelector(state => state.homeReducer.misscall);
  if (calls.length === 0) return null;

  return (
    <HomeSection
      title="Missed Calls"
      icon={images.MissedImage}
      look="card"
      onViewAll={() => open(targets.hiddenInquiries)}
    >
      {calls.slice(0, 3).map((call, index) => (
        <View key={index} style={[shared.listRow, shared.row]}>
          <View style={shared.fill}>
            <CustomText size={13} weight="Medium" color={colors.darkBlue} numberOfLines={1}>
              {call.sender_name}
            </CustomText>
            <CustomText {...detail}>{call.generated_date}</CustomText>
          </View>
          <CustomText {...detail}>{call.generated_time}</CustomText>
          <CallPill style={shared.callPill} onPress={() => callNumber(call.sender_mobile_no)} />
        </View>
      ))}
    </HomeSection>
  );
}
