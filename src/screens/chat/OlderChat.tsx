import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';

import { ScreenFrame } from '@/components/base/ScreenFrame';
import type { SheetHandle } from '@/components/overlays/Sheet';
import { LoadView } from '@/components/placeholders/LoadView';
import { FixedPhoneInquiryId } from '@/constants/options';
import { useAppDispatch } from '@/state';
import { addCallLogsRequest } from '@/state/product/slice';
import { colors } from '@/theme/colors';
import { openWhatsapp } from '@/utils/handOff';
import { sameId } from '@/utils/records';
import { dial } from './calls';
import { TypeButton } from './composer/TypeButton';
import { ChatMsgService } from './conversation/ChatMsgService';
import { FullRequirementWithinChat } from './conversation/FullRequirementWithinChat';
import { CallingRefSheetComponent } from './header/CallingRefSheetComponent';
import { ChatHeader } from './header/ChatHeader';
import type { ChatKind } from './kinds';
import { chatInquirystyles as styles } from './styles/ChatInquiry';
import type { Conversation } from './useConversation';

export type HeaderAction = 'back' | 'call' | 'whatsapp';

interface OlderChatProps {
  kind: ChatKind;
  chat: Conversation;
  /** For analytics. `call` is reported only for a party's single number. */
  onHeaderAction?: (action: HeaderAction, number?: string) => void;
  underHeader?: ReactNode;
  /** The screen's own sheets and popups. */
  children?: ReactNode;
}

/** The layout of the two text-only chats. */
export function OlderChat({ kind, chat, onHeaderAction, underHeader, children }: OlderChatProps) {
  const dispatch = useAppDispatch();
  const numberSheet = useRef<SheetHandle>(null);
  const { party } = chat;
  const product = chat.header?.product_data;
  const allMobile = party?.all_mobile ?? [];
  const whatsappNumber = party?.whatsapp_number || allMobile.at(0);
  const canWrite = party && !sameId(party.user_id, FixedPhoneInquiryId);

  const onBackPress = () => {
    onHeaderAction?.('back');
    chat.close();
  };

  const onCallPress = () => {
    if (allMobile.length > 1) return numberSheet.current?.open();
    onHeaderAction?.('call', allMobile[0]);
    dial(chat.userid, allMobile[0]);
  };

  const onHeaderCall = (number: string) => {
    dispatch(addCallLogsRequest({ product_id: String(product?.product_id || ''), source: product?.prod_source }));
    dial(chat.userid, number);
  };

  const onWhatsappPress = () => {
    onHeaderAction?.('whatsapp', whatsappNumber);
    openWhatsapp(whatsappNumber, product?.whatsapp_message);
  };

  return (
    <ScreenFrame
      background={colors.screenBackground}
      header={
        <ChatHeader
          headerData={party}
          avatar={kind.isLead ? 'initial' : 'blank'}
          showsCompany={kind.isLead}
          onBackPress={onBackPress}
          onCallPress={allMobile.length > 0 ? onCallPress : undefined}
          onOptionPress={whatsappNumber ? onWhatsappPress : undefined}
        />
      }
    >
      {underHeader}
      <View style={styles.conversation}>
        <LoadView load={chat.load}>
          <ChatMsgService kind={kind} top={<FullRequirementWithinChat message={product?.message} />} />
        </LoadView>
      </View>
      {/* Stays mounted through a reload, which keeps the typed text. */}
      <View style={!canWrite && styles.hidden}>
        <TypeButton multiline={!kind.isLead} dispatchMessage={chat.dispatchMessage} />
      </View>
      <CallingRefSheetComponent
        refRBSheet={numberSheet}
        title="Select Number"
        numberData={allMobile}
        handleCall={onHeaderCall}
      />
      {children}
    </ScreenFrame>
  );
}
