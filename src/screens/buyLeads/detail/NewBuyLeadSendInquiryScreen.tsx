import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { type NativeScrollEvent, StyleSheet, View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { Heading } from '@/components/base/Heading';
import { Line } from '@/components/base/Line';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Header } from '@/components/headers/Header';
import { useLeadAccess } from '@/components/leads/useLeadAccess';
import { LoadView } from '@/components/placeholders/LoadView';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { open, type ScreenProps } from '@/navigation';
import { leadChat } from '@/navigation/targets';
import { alert } from '@/platform/dialogs';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { type Block, BlockPlaceholders } from '../parts/BlockPlaceholders';
import { LeadButton } from '../parts/LeadButton';
import { LeadCountry } from '../parts/LeadCountry';
import { LeadText } from '../parts/LeadText';
import { BuyerDetails } from './BuyerDetails';
import { type DetailPopup, DetailPopups } from './DetailPopups';
import { useLeadDetail } from './useLeadDetail';

const placeholders = Array<Block>(4).fill([328, 200]);

/** One buy lead. Its buyer stays masked until the seller's package is known to cover it. */
export function NewBuyLeadSendInquiryScreen({ navigation, route }: ScreenProps<'NewBuyLeadSendInquiryScreen'>) {
  const leadId = route.params?.leadId ?? '';
  return (
    <ScreenFrame header={<Header title="Buy Trade Leads Details" onBackPress={() => navigation.goBack()} />}>
      <LeadDetail key={leadId} leadId={leadId} />
    </ScreenFrame>
  );
}

function LeadDetail({ leadId }: { leadId: string | number }) {
  const { lead, load, buyerHasApp, isCheckingApp, onLoadMorePress } = useLeadDetail(leadId);
  const navigation = useNavigation();
  const { checkBuylead, isPending } = useLeadAccess({ keepsBalance: true, onError: text => alert('Error', text) });
  const [isMasked, setIsMasked] = useState(true);
  const [popup, setPopup] = useState<DetailPopup>();

  const onOpenInquiryFormPopup = async () => {
    if ((await checkBuylead(leadId)) !== 'purchased') return;
    const hasApp = await buyerHasApp();
    if (!navigation.isFocused()) return;
    if (hasApp) open(leadChat(leadId));
    else setPopup('offer');
  };

  const toggleVisibility = async () => {
    if (!isMasked) setIsMasked(true);
    else if ((await checkBuylead(leadId, true)) === 'purchased') setIsMasked(false);
  };

  const handleScroll = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    if (contentOffset.y >= contentSize.height - layoutMeasurement.height - 20) onLoadMorePress();
  };

  return (
    <LoadView
      load={load}
      placeholder={<BlockPlaceholders blocks={placeholders} />}
      empty={<NoDataFoundComponent screenName="NewBuyLeadSearchScreen" />}
    >
      <CustomScrollView
        contentContainerStyle={styles.content}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => handleScroll(nativeEvent)}
      >
        <View style={styles.row}>
          <Heading style={styles.fill}>{lead.title}</Heading>
          <LeadText>Date Posted :</LeadText>
        </View>
        <View style={[styles.row, styles.origin]}>
          <LeadCountry lead={lead} />
          <LeadText weight="Medium" color={colors.darkBlue} style={styles.date}>
            {lead.date}
          </LeadText>
        </View>
        <LeadText size={13}>{lead.description}</LeadText>
        <Line />
        <LeadText size={14} weight="Medium" color={colors.darkBlue}>
          Contact buyer with your best offer:
        </LeadText>
        <LeadButton
          title="CONTACT BUYER"
          disabled={isPending || isCheckingApp}
          onPress={() => void onOpenInquiryFormPopup()}
        />
        <BuyerDetails lead={lead} isMasked={isMasked} />
        <LeadButton
          title={isMasked ? 'VIEW DETAILS' : 'HIDE DETAILS'}
          isWhite={!isMasked}
          disabled={isPending}
          style={styles.toggle}
          onPress={() => void toggleVisibility()}
        />
      </CustomScrollView>
      <DetailPopups popup={popup} setPopup={setPopup} leadId={leadId} companyName={lead.co_name} />
    </LoadView>
  );
}

const styles = StyleSheet.create({
  content: { gap: heightPixels(12), padding: commonLayouts.sideMargin },
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: widthPixels(12) },
  origin: { marginTop: -heightPixels(8) },
  fill: { flex: 1 },
  date: { marginLeft: 'auto' },
  toggle: { alignSelf: 'center', width: widthPixels(180), marginTop: heightPixels(8) },
});
