import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';

import { alert } from '@/platform/dialogs';
import { isYes } from '@/services/envelope';
import type { CallRecord, InquiryRequest } from '@/services/product';
import { useAppStore } from '@/state';
import { addCallLogsRequest, clearSendInquiryResponse, sendInquiryRequest } from '@/state/product/slice';
import { whenSettled } from '@/state/requests';
import { trackCall } from '@/utils/analytics';
import { openDialScreen, showToast } from '@/utils/handOff';
import type { Id, ProductCardRecord } from '../cards/records';
import { ModalPopup } from '../overlays/ModalPopup';
import { ModalPopupInfo } from '../overlays/ModalPopupInfo';
import type { SheetHandle } from '../overlays/Sheet';
import { SendEnquieryComponent } from './SendEnquieryComponent';

/** The product or company that a call or inquiry is about. */
interface ContactTarget {
  productID?: Id | null;
  source?: string;
  /** The number to dial. */
  number?: Id | null;
  /** Heading of the inquiry sheet. */
  title: string;
  /** The minimum order. */
  mText?: ProductCardRecord['mText'];
}

export interface ContactOptions {
  /** Only sellers may call or inquire; others are prompted to complete their profile. True by default. */
  gated?: boolean;
  /** Makes `inquire` do nothing for a record without a product id. */
  needsProductId?: boolean;
  /** What `call` does without a number: nothing, show an alert, or log the call anyway. */
  withoutNumber?: 'ignore' | 'alert' | 'log';
  /** False keeps calls out of the analytics. */
  logEvent?: boolean;
  /** Set when the inquiry is about the company rather than a product. */
  company?: Pick<CallRecord & InquiryRequest, 'from_page' | 'seller_userid' | 'seller_profile_id'>;
  /** Called when the inquiry is dispatched, before its response. */
  onSent?: (request: InquiryRequest) => void;
  /** Called on "OK" in the profile prompt. */
  onInfoPopPress?: () => void;
  /** Called on "Cancel" in the profile prompt. */
  onInfoPopCancel?: () => void;
}

const inquiryDefaults: InquiryRequest = {
  Quantity: '0',
  city_id: '0',
  Quantity_unit: '',
  mobile: '0',
  product_id: '0',
  source: '',
};

/**
 * Calls a seller or sends an inquiry. Render `overlays` next to the pressable, not inside it. It is null until needed,
 * so every card of a list can use this hook.
 */
export function useSellerContact(target: ContactTarget, options: ContactOptions = {}) {
  const { gated = true, needsProductId, withoutNumber = 'ignore', logEvent = true, company, onSent } = options;
  const { dispatch, getState } = useAppStore();
  const navigation = use(NavigationContext);
  const route = use(NavigationRouteContext);
  const [shown, setShown] = useState<'prompt' | 'sheet'>();
  const sheet = useRef<SheetHandle>(null);
  useEffect(() => {
    if (shown === 'sheet') sheet.current?.open();
  }, [shown]);

  const profile = () => getState().authReducer.profileData;
  const passesGate = () => {
    const passes = !gated || isYes(profile()?.is_seller);
    if (!passes) setShown('prompt');
    return passes;
  };
  const { productID, source = '', title, mText } = target;
  const number = Number(target.number) === 0 ? '' : String(target.number ?? '');

  const call = () => {
    if (!passesGate()) return;
    if (!number && withoutNumber === 'alert') alert('Alert', 'Mobile number not available');
    if (!number && withoutNumber !== 'log') return;
    dispatch(addCallLogsRequest({ product_id: String(productID || ''), source, ...company }));
    if (logEvent) trackCall(profile()?.userid, number);
    openDialScreen(number);
  };

  const inquire = () => {
    if (needsProductId && productID == null) return;
    if (passesGate()) setShown('sheet');
  };

  const setRequestJson = (filled: InquiryRequest) => {
    const request = {
      ...filled,
      mobile: profile()?.default_mobile ?? '0',
      product_id: String(productID ?? '0'),
      source,
      ...company,
    };
    void send(request);
    onSent?.(request);
  };

  /** `InquirySubmittedPopup` confirms the inquiry, or a toast if the user has left the screen by then. */
  const send = async (inquiry: InquiryRequest) => {
    const request = sendInquiryRequest(inquiry, route?.key);
    const settled = whenSettled(request);
    dispatch(request);
    const { status, response } = await settled;
    if (status !== 'success' || navigation?.isFocused() !== false) return;
    dispatch(clearSendInquiryResponse());
    if (response.msg) showToast(response.msg);
  };

  const close = () => setShown(undefined);
  const leavePrompt = (after?: () => void) => () => {
    after?.();
    close();
  };

  return {
    call,
    inquire,
    overlays:
      shown === 'prompt' ? (
        <ModalPopup visible onRequestClose={close}>
          <ModalPopupInfo
            onOkPress={leavePrompt(options.onInfoPopPress)}
            onCancel={leavePrompt(options.onInfoPopCancel)}
          />
        </ModalPopup>
      ) : shown === 'sheet' ? (
        <SendEnquieryComponent
          refRBSheet={sheet}
          title={title}
          unit={mText}
          enquiryDetail={inquiryDefaults}
          setEnquiryDetail={setRequestJson}
          onClosed={close}
        />
      ) : null,
  };
}
