import { useState } from 'react';
import { View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { SubmitButton } from '@/components/buttons/SubmitButton';
import { CheckBox } from '@/components/inputs/CheckBox';
import type { PlanOption } from '@/constants/plans';
import { colors } from '@/theme/colors';
import { planLabel } from '@/utils/planLabel';
import { PlanDetailstyles as styles } from '../styles/PlanDetail';
import { PlanName, PlanPrice } from './PlanLines';

const benefits = [
  '. Get instant access to buyers requirements',
  '. Genuine leads with a high conversion rate',
  '. Cost-effective and time-saving',
];

const heading = { role: 'heading', size: 14, weight: 'SemiBold', color: colors.darkBlue } as const;
const line = { size: 12, weight: 'Regular', color: colors.darkBlue } as const;
const smallPrint = { size: 10, weight: 'Regular', color: colors.cyanBlue, style: styles.centred } as const;

export function PlanSummary({ plan, onActivate }: { plan: PlanOption; onActivate: () => void }) {
  const [hasAgreed, setHasAgreed] = useState(false);

  return (
    <CustomScrollView contentContainerStyle={styles.content}>
      <CustomText size={14} weight="Medium" color={colors.darkBlue} style={styles.centred}>
        You Are Just One Step Away From Growing Your Business By 20X With Verified Buy Trade Leads
      </CustomText>
      <ZobranePlanData planData={plan} />
      <CustomText {...smallPrint}>
        {
          '*The plan will expire if buy trade leads are consumed before the plan expiration date. Plan validity will not accumulate when multiple buy trade leads plans are purchased.'
        }
      </CustomText>
      <BuyLeadBenfit />
      <View style={styles.consent}>
        <CheckBox
          label="Agree to the Terms & Conditions"
          color={colors.containsBlue}
          checked={hasAgreed}
          onChange={setHasAgreed}
        />
        <View>
          <CustomText {...line}>I Have Read And Agree To The Website</CustomText>
          <CustomText {...line} style={styles.underlined}>
            Terms & Conditions
          </CustomText>
        </View>
      </View>
      <CustomText {...smallPrint}>
        {
          'Your personal information will be used to complete your order, enhance your website experience and for additional purposes outlined in our privacy policy.'
        }
      </CustomText>
      {hasAgreed ? (
        <SubmitButton title="Activate Plan" style={styles.button} onPress={onActivate} />
      ) : (
        <View accessible role="button" aria-disabled style={styles.disabledButton}>
          <CustomText size={16} weight="Regular" color={colors.textBlackLight} style={styles.disabledCaption}>
            Activate Plan
          </CustomText>
        </View>
      )}
    </CustomScrollView>
  );
}

const ZobranePlanData = ({ planData }: { planData: PlanOption }) => (
  <View style={styles.plan}>
    <CustomText {...heading}>Included In {planLabel(planData)}</CustomText>
    <PlanName name={planData.planName} detail={planData.planBuyLead} />
    {!!planData.autoAlertText && <CustomText {...line}>{planData.autoAlertText}</CustomText>}
    <CustomText {...line}>Plan Validity : {planData.planMonth}</CustomText>
    <PlanPrice plan={planData} />
  </View>
);

const BuyLeadBenfit = () => (
  <View style={styles.benefits}>
    <CustomText {...heading}>Benefits of Buy Trade Leads</CustomText>
    {benefits.map(benefit => (
      <CustomText key={benefit} {...line}>
        {benefit}
      </CustomText>
    ))}
  </View>
);
