import { useIsFocused } from '@react-navigation/native';

import { openSeller } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/state';
import { clearSendInquiryResponse } from '@/state/product/slice';
import type { Id } from '../cards/records';
import { ModalPopup } from '../overlays/ModalPopup';
import { ModalPopupItemOne } from '../overlays/ModalPopupItemOne';

export interface InquirySubmittedPopupProps {
  /** The product page's product. */
  productId?: Id;
  source?: string;
  /** Replaces opening the seller's page. */
  onExplore?: () => void;
}

/** Confirms an inquiry on the focused screen and leads on to the seller's products. */
export function InquirySubmittedPopup({ productId = '', source = '', onExplore }: InquirySubmittedPopupProps) {
  const dispatch = useAppDispatch();
  const answer = useAppSelector(state => state.productReducer.sendInqResponse);
  const isFocused = useIsFocused();
  if (!answer || answer.msg === '' || !isFocused) return null;

  const explore = () => {
    const seller = answer.data?.seller_profile_id;
    dispatch(clearSendInquiryResponse());
    if (onExplore) onExplore();
    else if (seller) openSeller(seller, { productId, source, from: 0 });
  };

  return (
    <ModalPopup visible>
      <ModalPopupItemOne
        title="Inquiry Submitted successfully!"
        desc={answer.msg}
        showBanner
        OK="Explore more products from this seller"
        onOkPress={explore}
      />
    </ModalPopup>
  );
}
