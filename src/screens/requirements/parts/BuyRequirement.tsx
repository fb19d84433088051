import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Tag } from '@/components/base/Tag';
import { Touch } from '@/components/base/Touch';
import { IconButton } from '@/components/buttons/IconButton';
import { open, type ScreenProps } from '@/navigation';
import { buyerChat } from '@/navigation/targets';
import { ThreeDotSvg } from '@/resources/icons';
import type { RequirementRecord } from '@/services/account';
import { colors } from '@/theme/colors';
import { getStatus } from '@/utils/status';
import { capitalize } from '@/utils/text';
import { AccountEnquirystaticNumber as numbers, AccountEnquirestyles as styles } from '../styles';
import { FactBand } from './FactBand';

interface BuyRequirementProps {
  requirement: RequirementRecord;
  onMenuPress: (requirement: RequirementRecord, trigger: View | null) => void;
  onFeedbackPress: (quickInqId: number) => void;
}

export function BuyRequirement({ requirement, onMenuPress, onFeedbackPress }: BuyRequirementProps) {
  const { quick_inq_id, rfi_id, city = '', requirement_decoded = {} } = requirement;
  const {
    product_name: title = '',
    quantity_required: quantity = '',
    max_order_value: price = '',
  } = requirement_decoded;
  const navigation = useNavigation<ScreenProps<'AccountEnquireScreen'>['navigation']>();
  const trigger = useRef<View>(null);
  const status = getStatus(requirement.status);

  const onPress = () => {
    if (status !== 'SENT') return;
    if (quick_inq_id) navigation.navigate('PbrBySellerScreen', { title, quick_inq_id, quantity, price, city });
    else if (rfi_id) open(buyerChat(rfi_id));
  };

  return (
    // The row holds buttons, so for screen readers the title is the link.
    <Touch accessible={false} role="none" tabIndex={-1} style={styles.row} onPress={onPress}>
      <View style={styles.titleLine}>
        <Touch role="link" style={styles.title} onPress={onPress}>
          <CustomText numberOfLines={numbers.numberLine} size={16} weight="Medium" color={colors.darkBlue}>
            {capitalize(title)}
          </CustomText>
        </Touch>
        {requirement.status !== 'DELETED' && (
          <IconButton
            ref={trigger}
            label={`Options for ${title}`}
            size={numbers.dotsSize}
            onPress={() => onMenuPress(requirement, trigger.current)}
          >
            <ThreeDotSvg width={numbers.dotsSize} height={numbers.dotsSize} />
          </IconButton>
        )}
      </View>
      <FactBand quantity={quantity} city={city} price={price} />
      <View style={styles.statusLine}>
        <Tag title={status} tagColor={colors.tagBlue} />
        {typeof quick_inq_id === 'number' && (
          <Touch hitSlop={8} style={styles.feedback} onPress={() => quick_inq_id && onFeedbackPress(quick_inq_id)}>
            <CustomText size={10} weight="Regular" color={colors.white}>
              {' Give Feedback '}
            </CustomText>
          </Touch>
        )}
      </View>
    </Touch>
  );
}
