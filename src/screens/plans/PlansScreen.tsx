import { useState } from 'react';
import { View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { SubmitButton } from '@/components/buttons/SubmitButton';
import { Header } from '@/components/headers/Header';
import { images } from '@/constants/images';
import { plans } from '@/constants/plans';
import type { ScreenProps } from '@/navigation';
import { useScreenEvents } from '@/hooks/useScreenEvents';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';
import { PlanChoose } from './parts/PlanChoose';
import { Planscreenstyles as styles } from './styles/Planscreen';

const benefits = [
  '5.8 Mn+ Active Buyers',
  'Pre-verified Leads',
  'Buy Trade Leads Posted/Day',
  'Active Buy Trade Leads',
];

const noAction = () => {};

export function PlansScreen({ navigation }: ScreenProps<'PlansScreen'>) {
  const ifpaid = useAppSelector(state => state.authReducer.profileData?.ifpaid);
  const [selected, setSelected] = useState(plans[0]);
  const log = useScreenEvents('PlanScreen');

  const onBackPress = () => {
    log('buyleads_buyplan_back_Account');
    navigation.goBack();
  };

  const onOrderSummaryPress = () => {
    log('buyleads_buyplan_Account');
    navigation.navigate('PlanDetailscreen', { planData: selected });
  };

  const header = (
    <Header
      title="Upgrade Plan"
      onBackPress={onBackPress}
      // The pill can only read "Free", so paid users don't get it.
      onBuyLeadPlanPress={ifpaid ? undefined : noAction}
      onOptionDotPress={noAction}
    />
  );

  return (
    <ScreenFrame header={header}>
      <CustomScrollView contentContainerStyle={styles.content}>
        <BuyerSelectServices />
        <Heading size={18}>Choose Your Plan</Heading>
        <View role="radiogroup" style={styles.plans}>
          {plans.map(plan => (
            <PlanChoose key={plan.planName} item={plan} isSelected={plan === selected} onSelect={setSelected} />
          ))}
        </View>
      </CustomScrollView>
      <SubmitButton title="Buy Plan" onPress={onOrderSummaryPress} />
    </ScreenFrame>
  );
}

const BuyerSelectServices = () => (
  <View style={styles.benefits}>
    {benefits.map(benefit => (
      <BuyerSelect key={benefit} item={benefit} />
    ))}
  </View>
);

const BuyerSelect = ({ item }: { item: string }) => (
  <View style={styles.row}>
    <Picture source={images.HafCheck} size={widthPixels(18)} />
    <CustomText size={14} weight="Regular" color={colors.darkBlue}>
      {item}
    </CustomText>
  </View>
);
