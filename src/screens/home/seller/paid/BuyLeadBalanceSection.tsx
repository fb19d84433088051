import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { HomeSection } from '../HomeSection';
import { sellerHomeStyles as shared } from '../styles';

const figures = [
  { field: 'daily_bonus', period: 'Daily', caption: 'Bonus Left' },
  { field: 'weekly_balance', period: 'Weekly', caption: 'Balance Left' },
  { field: 'monthly', period: 'Monthly', caption: 'Balance Left' },
] as const;

export function BuyLeadBalanceSection() {
  const balance = useAppSelector(state => state.homeReducer.buyleadBalance);
  if (!balance || balance.hide_lead_balance) return null;

  return (
    <HomeSection title="Buy Trade Leads Balance" count={balance.total_sum} look="card" style={styles.section}>
      <View style={styles.figures}>
        {figures.map(({ field, period, caption }, index) => (
          <View key={field} style={[shared.fill, shared.centred, index > 0 && styles.divided]}>
            <CustomText size={22} weight="SemiBold" color={colors.textBlue}>
              {balance[field]}
            </CustomText>
            <CustomText size={12} weight="Medium" color={colors.darkBlue}>
              {period}
            </CustomText>
            <CustomText size={11} weight="Regular" color={colors.cyanBlue}>
              {caption}
            </CustomText>
          </View>
        ))}
      </View>
      {!!balance.additional_buyleads && (
        <View style={[shared.card, shared.row, styles.additional]}>
          <CustomText size={12} weight="Regular" color={colors.darkBlue} style={shared.fill}>
            Additional Buy Trade Leads(Weekly)
          </CustomText>
          <CustomText size={16} weight="SemiBold" color={colors.textBlue}>
            {balance.additional_buyleads}
          </CustomText>
        </View>
      )}
    </HomeSection>
  );
}

const styles = StyleSheet.create({
  section: { backgroundColor: tones.suggestionEnd },
  figures: { flexDirection: 'row', marginTop: heightPixels(14), marginHorizontal: commonLayouts.sideMargin / 2 },
  divided: { borderLeftWidth: 1, borderColor: colors.inputBorderColor },
  additional: {
    marginTop: heightPixels(16),
    paddingHorizontal: widthPixels(14),
    paddingVertical: heightPixels(10),
    borderRadius: 12,
  },
});
