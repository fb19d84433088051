import Building2 from 'lucide-react-native/icons/building-2';
import MapPin from 'lucide-react-native/icons/map-pin';
import Phone from 'lucide-react-native/icons/phone';
import User from 'lucide-react-native/icons/user';
import { StyleSheet, View } from 'react-native';

import { Heading } from '@/components/base/Heading';
import { cardShape } from '@/components/cards/cardShapes';
import type { BuyLeadDetailRecord } from '@/services/buyLead';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { LeadText } from '../parts/LeadText';

const masked =
  (kept: number, mask: string) =>
  (value = '') =>
    value.slice(0, kept) + mask;

const rows = [
  { label: 'owner', Icon: User, field: 'username', hide: masked(2, 'xxxxxx') },
  { label: 'Company Name', Icon: Building2, field: 'co_name', hide: masked(2, 'XXXXXXXX') },
  { label: 'Address', Icon: MapPin, field: 'address', hide: undefined },
  { label: 'Contact Details', Icon: Phone, field: 'mobile', hide: masked(3, 'XXXXXXXX') },
] as const;

export const BuyerDetails = ({ lead, isMasked }: { lead: Partial<BuyLeadDetailRecord>; isMasked: boolean }) => (
  <View style={styles.card}>
    <Heading>Buyer Details</Heading>
    {rows.map(({ label, Icon, field, hide }) => (
      <View key={label} style={styles.row}>
        <View style={styles.icon}>
          <Icon size={widthPixels(16)} color={colors.blue} />
        </View>
        <View style={styles.fill}>
          <LeadText>{label}</LeadText>
          <LeadText size={14} weight="Medium" color={colors.darkBlue} selectable={!isMasked}>
            {isMasked && hide ? hide(lead[field]) : lead[field]}
          </LeadText>
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  card: { ...cardShape, gap: heightPixels(12), marginTop: heightPixels(8), padding: widthPixels(14) },
  row: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(12) },
  icon: { padding: widthPixels(9), borderRadius: widthPixels(17), backgroundColor: colors.lightgrey },
  fill: { flex: 1 },
});
