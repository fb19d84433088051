import { NavigationRouteContext, useIsFocused } from '@react-navigation/native';
import { use } from 'react';

import { openSeller } from '@/navigation';
import { useAppDispatch, useAppSelector } from '@/state';
import { clearSendInquiryResponse } from '@/state/product/slice';
import type { Id } from '../cards/records';
import { ModalPopup } from '../overlays/ModalPopup';
import { ModalPopupItemOne } from '../overlays/ModalPopupItemOne';

interface InquirySubmittedPopupProps {
  /** Set on the product page. */
  productId?: Id;
  source?: string;
  /** Replaces opening the seller's page. */
  onExplore?: () => void;
}

/** Confirms an inquiry on the screen that sent it, and links to the seller's other products. */
export function InquirySubmittedPopup({ productId = '', source = '', onExplore }: InquirySubmittedPopupProps) {
  const dispatch = useAppDispatch();
  const response = useAppSelector(state => state.productReducer.sendInqResponse);
  const isFocused = useIsFocused();
  const route = use(NavigationRouteContext);
  if (!response || response.msg === '' || !isFocused || response.routeKey !== route?.key) return null;

  const explore = () => {
    const seller = response.data?.seller_profile_id;
    dispatch(clearSendInquiryResponse());
    if (onExplore) onExplore();
    else if (seller) openSeller(seller, { productId, source, from: 0 });
  };

  return (
    <ModalPopup visible>
      <ModalPopupItemOne
        title="Inquiry Submitted successfully!"
        desc={response.msg}
        showBanner
        OK="Explore more products from this seller"
        onOkPress={explore}
      />
    </ModalPopup>
  );
}
