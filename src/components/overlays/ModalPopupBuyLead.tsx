import { images } from '@/constants/images';
import { PopupCard } from './PopupCard';

interface ModalPopupBuyLeadProps {
  onOkPress?: () => void;
  onCancel?: () => void;
}

/** Tells a seller that no package covers the lead. */
export const ModalPopupBuyLead = ({ onOkPress, onCancel }: ModalPopupBuyLeadProps) => (
  <PopupCard
    picture={images.BuyLeadBuyerImage}
    title="Buy Trade Leads"
    text="Sorry, this lead cannot be accessed.Buy Trade Leads Packages are an assured way to get verified leads.Choose from our buy trade leads packages to access leads, or contact our helpdesk team for any further help."
    buttons={[
      { title: 'CANCEL', onPress: onCancel },
      { title: 'BUY NOW', onPress: onOkPress },
    ]}
  />
);
