import { ModalPopup } from '@/components/overlays/ModalPopup';
import { openHome } from '@/navigation';
import { useAppSelector } from '@/state';
import { BuyLeadInquiryFormModalPopup, BuyLeadInquirySuccessfullPopup } from './OfferPopups';
import { BuyLeadReportContactModalPopup, BuyLeadReportContactSuccessModalPopup } from './ReportPopups';

export type DetailPopup = 'offer' | 'offerSent' | 'report' | 'reportSent';

interface DetailPopupsProps {
  popup?: DetailPopup;
  setPopup: (popup?: DetailPopup) => void;
  leadId: string | number;
  companyName?: string;
}

export function DetailPopups({ popup, setPopup, leadId, companyName }: DetailPopupsProps) {
  const profile = useAppSelector(state => state.authReducer.profileData);
  const onCloseInquiryPopup = () => setPopup(undefined);
  const onOpenSuccessfullPopup = () => setPopup('offerSent');
  const onOpenReportSuccessPopup = () => setPopup('reportSent');

  const onBackToHomePress = () => {
    onCloseInquiryPopup();
    openHome();
  };

  return (
    <ModalPopup visible={popup !== undefined}>
      {popup === 'offer' && (
        <BuyLeadInquiryFormModalPopup
          email={profile?.default_email}
          mobile={profile?.default_mobile}
          username={profile?.name}
          leadId={leadId}
          companyName={companyName}
          onSubmit={onOpenSuccessfullPopup}
          onCrossPress={onCloseInquiryPopup}
        />
      )}
      {popup === 'offerSent' && (
        <BuyLeadInquirySuccessfullPopup onCrossPress={onCloseInquiryPopup} onBackHomePress={onBackToHomePress} />
      )}
      {popup === 'report' && (
        <BuyLeadReportContactModalPopup
          onCrossPress={onCloseInquiryPopup}
          onSendInquiryNowPress={onOpenReportSuccessPopup}
        />
      )}
      {popup === 'reportSent' && <BuyLeadReportContactSuccessModalPopup onCrossPress={onCloseInquiryPopup} />}
    </ModalPopup>
  );
}
