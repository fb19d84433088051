import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { images } from '@/constants/images';
import type { BuyLeadListItem } from '@/services/buyLead';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { timeAgo } from '@/utils/time';
import { CustomText } from '../base/CustomText';
import { Line } from '../base/Line';
import { Picture } from '../base/Picture';
import { Tag } from '../base/Tag';
import { Touch } from '../base/Touch';
import { CustomGradientButton } from '../buttons/CustomGradientButton';
import { cardShape } from '../cards/cardShapes';

interface LeadCardProps {
  lead: BuyLeadListItem;
  /** "Chat with Buyer". Both handlers come from `useLeadActions`. */
  onLeadPress: (lead: BuyLeadListItem) => void;
  onWhatappReply: (lead: BuyLeadListItem) => void;
  isHighlighted?: boolean;
  /** Keeps the flag's space also for a lead without one. */
  reservesFlag?: boolean;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<ViewStyle>;
}

const contactMarks = [
  { field: 'hasMobile', name: 'Mobile', color: colors.tagHexGreen, tint: undefined },
  { field: 'hasEmail', name: 'Email', color: colors.cyanBlue, tint: colors.cyanBlue },
  { field: 'hasAddress', name: 'Address', color: colors.tagHexGreen, tint: undefined },
] as const;

const details = [
  { field: 'purpose', name: 'Purpose' },
  { field: 'want_to_buy', name: 'Want to Buy' },
  { field: 'quantity', name: 'Quantity Required' },
  { field: 'location', name: 'Delivery Place' },
] as const;

/** A buy lead in the lead inbox and on the seller homes. */
export function LeadCard({
  lead,
  onLeadPress,
  onWhatappReply,
  isHighlighted,
  reservesFlag,
  style,
  labelStyle,
}: LeadCardProps) {
  return (
    <View role="article" style={[styles.card, isHighlighted && styles.highlighted, style]}>
      <CustomText role="heading" size={16} weight="SemiBold" color={colors.textBlue}>
        {lead.product_name}
      </CustomText>
      <View style={styles.row}>
        {(!!lead.country_url || reservesFlag) && <Picture source={{ uri: lead.country_url }} style={styles.flag} />}
        <CustomText size={11} weight="Regular" color={colors.darkBlue} style={styles.fill}>
          {lead.location}
        </CustomText>
        {!!lead.generated_epoch && (
          <CustomText size={11} weight="Regular" color={colors.cyanBlue}>
            Date posted : {timeAgo(lead.generated_epoch)}
          </CustomText>
        )}
      </View>
      {!!lead.label && (
        <Tag title={lead.label} tagStyle={styles.label} tagContainerStyle={[styles.labelBox, labelStyle]} />
      )}
      <Line />
      <ContactMarks lead={lead} />
      <Details lead={lead} />
      {!!lead.subject && (
        <CustomText size={12} weight="Regular" color={colors.cyanBlue}>
          {lead.subject}
        </CustomText>
      )}
      <View style={styles.buttons}>
        <CustomGradientButton
          title="Chat with Buyer"
          style={styles.button}
          textStyle={styles.buttonText}
          onPress={() => onLeadPress(lead)}
        />
        <Touch label="Reply on WhatsApp" hitSlop={4} onPress={() => onWhatappReply(lead)}>
          <Picture source={images.ReplyWhatsapImg} size={commonLayouts.buttonHeight.medium} />
        </Touch>
      </View>
    </View>
  );
}

function ContactMarks({ lead }: { lead: BuyLeadListItem }) {
  const marks = contactMarks.filter(({ field }) => lead[field]);
  if (marks.length === 0 && !lead.gst) return null;
  return (
    <View style={styles.marks}>
      {marks.map(({ name, color, tint }) => (
        <View key={name} style={styles.row}>
          <Picture source={images.GreenCheckNewImg} size={widthPixels(12)} tintColor={tint} />
          <CustomText size={11} weight="Medium" color={color}>
            {name}
          </CustomText>
        </View>
      ))}
      {!!lead.gst && <Picture source={images.GstVerifyImg} alt="GST verified" style={styles.gst} />}
    </View>
  );
}

const Details = ({ lead }: { lead: BuyLeadListItem }) => (
  <View style={styles.details}>
    {details
      .filter(({ field }) => lead[field])
      .map(({ field, name }) => (
        <View key={name} style={styles.detail}>
          <CustomText size={12} weight="Regular" color={colors.cyanBlue} style={styles.detailName}>
            {name}
          </CustomText>
          <CustomText size={12} weight="Medium" color={colors.darkBlue} style={styles.fill}>
            {':  '}
            {lead[field]}
          </CustomText>
        </View>
      ))}
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...cardShape,
    gap: heightPixels(8),
    marginHorizontal: commonLayouts.sideMargin,
    marginTop: heightPixels(12),
    padding: widthPixels(12),
  },
  highlighted: { backgroundColor: tones.unreadLead },
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(5) },
  flag: { width: widthPixels(18), height: widthPixels(12) },
  label: { color: colors.white, backgroundColor: tones.leadLabel },
  labelBox: { alignSelf: 'flex-start', margin: 0 },
  marks: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(12) },
  gst: { width: widthPixels(72), height: heightPixels(20), marginLeft: 'auto' },
  details: { gap: heightPixels(3) },
  detail: { flexDirection: 'row' },
  detailName: { width: widthPixels(120) },
  buttons: { flexDirection: 'row', gap: widthPixels(10), marginTop: heightPixels(4) },
  button: { flex: 1, width: 'auto', height: commonLayouts.buttonHeight.medium },
  buttonText: { fontSize: scaledFont(13), letterSpacing: 0 },
});
