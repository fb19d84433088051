import CircleCheck from 'lucide-react-native/icons/circle-check';
import Lightbulb from 'lucide-react-native/icons/lightbulb';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Heading } from '@/components/base/Heading';
import { CheckBox } from '@/components/inputs/CheckBox';
import { CustomTextInput, ErrorText } from '@/components/inputs/CustomTextInput';
import { settings } from '@/constants/settings';
import { useRequest } from '@/hooks/useRequest';
import { requestBuyLeadPopup } from '@/state/inquiry/slice';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { LeadButton } from '../parts/LeadButton';
import { LeadText } from '../parts/LeadText';
import { LeadPopup, ThanksPopup } from './LeadPopup';

const shortestMessage = 50;
const siteDomain = settings.siteHost.replace(/^\w+:\/\//, '').split('/')[0];

interface OfferFormProps {
  /** The signed-in seller's. */
  email?: string;
  mobile?: string;
  username?: string;
  leadId: string | number;
  /** The buyer's. */
  companyName?: string;
  /** Called once the service has accepted the offer. */
  onSubmit: () => void;
  onCrossPress: () => void;
}

/** Sends an offer to a buyer who doesn't use the app. */
export function BuyLeadInquiryFormModalPopup(props: OfferFormProps) {
  const { email, mobile, username, leadId, companyName, onSubmit, onCrossPress } = props;
  const { send, isPending } = useRequest();
  const [message, setMessage] = useState('');
  const [hasAgreed, setHasAgreed] = useState(false);
  const [showsError, setShowsError] = useState(false);

  const onValidation = () => {
    const isValid = message.length >= shortestMessage;
    setShowsError(!isValid);
    return isValid;
  };

  const onSendInquiryNowPress = async () => {
    if (!onValidation()) return;
    const { status } = await send(requestBuyLeadPopup({ email, lead_id: leadId, message, mobile, username }));
    if (status === 'success') onSubmit();
  };

  return (
    <LeadPopup onCrossPress={() => isPending || onCrossPress()}>
      <Heading size={18}>Send Product Details</Heading>
      <View>
        <LeadText>{'Receiver’s Company Name : '}</LeadText>
        <LeadText size={14} weight="SemiBold" color={colors.darkBlue}>
          {companyName}
        </LeadText>
      </View>
      <View style={[styles.row, styles.tip]}>
        <Lightbulb size={widthPixels(20)} color={colors.tagOrange} />
        <LeadText size={11} style={styles.fill}>
          Tips on getting buyer response. Please include product information, product cost, certification and company
          profile in your inquiry
        </LeadText>
      </View>
      <CustomTextInput
        multiline
        placeholder="Describe product / service you offer"
        value={message}
        onChangeText={text => {
          setMessage(text);
          setShowsError(false);
        }}
        style={styles.message}
      />
      {showsError && <ErrorText>Please Describe product/min char 50 word</ErrorText>}
      <View style={styles.row}>
        <CheckBox label="I agree to Orvanta terms and conditions" checked={hasAgreed} onChange={setHasAgreed} />
        <LeadText style={styles.fill}>
          I agree to <LeadText color={tones.linkBlue}>Orvanta terms and conditions</LeadText>
        </LeadText>
      </View>
      <LeadButton
        title="SEND DETAILS NOW"
        disabled={!hasAgreed || isPending}
        aria-busy={isPending}
        RightImage={isPending ? <ActivityIndicator color={colors.white} /> : undefined}
        onPress={() => void onSendInquiryNowPress()}
      />
    </LeadPopup>
  );
}

interface OfferThanksProps {
  onCrossPress: () => void;
  onBackHomePress: () => void;
}

export const BuyLeadInquirySuccessfullPopup = ({ onCrossPress, onBackHomePress }: OfferThanksProps) => (
  <ThanksPopup
    image={<CircleCheck size={widthPixels(64)} color={colors.tagHexGreen} />}
    text={`Thank you for sharing your details with ${siteDomain}`}
    onCrossPress={onCrossPress}
  >
    <LeadButton title="BACK TO HOME" onPress={onBackHomePress} />
  </ThanksPopup>
);

const messageHeight = heightPixels(120);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(10) },
  fill: { flex: 1 },
  tip: { padding: widthPixels(10), borderRadius: 8, backgroundColor: colors.lightPink },
  message: {
    minHeight: messageHeight,
    maxHeight: messageHeight,
    paddingVertical: heightPixels(10),
    textAlignVertical: 'top',
  },
});
