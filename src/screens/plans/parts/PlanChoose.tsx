import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Tag } from '@/components/base/Tag';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import type { PlanOption } from '@/constants/plans';
import { colors } from '@/theme/colors';
import { scaledFont, widthPixels } from '@/theme/scaling';
import { Planscreenstyles as styles, tagcolor } from '../styles/Planscreen';
import { PlanName, PlanPrice } from './PlanLines';

interface PlanChooseProps {
  item: PlanOption;
  isSelected: boolean;
  onSelect: (plan: PlanOption) => void;
}

export const PlanChoose = ({ item, isSelected, onSelect }: PlanChooseProps) => (
  <Touch
    role="radio"
    aria-checked={isSelected}
    activeOpacity={0.85}
    style={[styles.card, isSelected && styles.selectedCard]}
    onPress={() => onSelect(item)}
  >
    <PlanName name={item.planName} detail={item.planMonth}>
      {item.bestSellingLogo && <Picture source={images[item.bestSellingLogo]} style={styles.badge} />}
    </PlanName>
    <PlanPrice plan={item} showsListPrice />
    <Tag title={item.planBuyLead} tagColor={tagcolor} tagContainerStyle={styles.pill} tagStyle={pillText} />
    <CustomText size={12} weight="Regular" color={colors.cyanBlue} numberOfLines={1}>
      {item.purchesdYear}
    </CustomText>
    {item.autoAlertImage && (
      <View style={styles.row}>
        <CustomText size={12} weight="Medium" color={colors.darkBlue}>
          {item.autoAlertText}
        </CustomText>
        <Picture source={images[item.autoAlertImage]} size={widthPixels(16)} />
      </View>
    )}
  </Touch>
);

const pillText = { fontSize: scaledFont(12), lineHeight: scaledFont(22) };
