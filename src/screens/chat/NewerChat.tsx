import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';

import { ScreenFrame } from '@/components/base/ScreenFrame';
import type { SheetHandle } from '@/components/overlays/Sheet';
import { LoadView } from '@/components/placeholders/LoadView';
import type { CatalogUrlRecord, ChatHeaderRecord, ChatPartyRecord } from '@/services/inquiry';
import { onShare, openWhatsapp } from '@/utils/handOff';
import { FotterComponent } from './composer/FotterComponent';
import type { CardContent } from './conversation/cardContent';
import { ChatConversation } from './conversation/ChatConversation';
import { ChatHeader } from './header/ChatHeader';
import { DropdownMenuModal } from './header/DropdownMenuModal';
import { SaveContactRBSheet } from './header/SaveContactRBSheet';
import { shareText } from './header/shareText';
import type { NewerChatKind } from './kinds';
import { chatInquirystyles as styles } from './styles/ChatInquiry';
import type { Conversation } from './useConversation';

interface NewerChatProps {
  kind: NewerChatKind;
  chat: Conversation;
  /** Replaces the other party from the header. */
  party?: Partial<ChatPartyRecord>;
  cardOf: (header: ChatHeaderRecord) => CardContent;
  /** Missing if the other party's contact details are unknown; they can't be saved then either. */
  onCallPress?: () => void;
  /** Adds "Catalog" to the plus menu. */
  onNewCatalogPress?: (catalog: CatalogUrlRecord) => void;
  underCard?: ReactNode;
  /** The screen's own sheets and popups. */
  children?: ReactNode;
}

/** The layout of the inquiry chat and the lead chat. */
export function NewerChat(props: NewerChatProps) {
  const { kind, chat, cardOf, onCallPress, onNewCatalogPress, underCard, children } = props;
  const { header } = chat;
  const party = props.party ?? chat.party;
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const [isSharing, setIsSharing] = useState(false);
  const contactSheet = useRef<SheetHandle>(null);

  const handleSharePress = () => header && void onShare(shareText(header), null, isSharing, setIsSharing);
  const onWhatappReply = party?.whatsapp_number?.trim()
    ? () => openWhatsapp(party.whatsapp_number, header?.product_data?.whatsapp_message)
    : undefined;

  return (
    <ScreenFrame
      header={
        <ChatHeader
          headerData={party}
          avatar="user"
          onBackPress={chat.close}
          onCallPress={header && onCallPress}
          onThreeDotPress={header && (() => setIsMenuOpen(true))}
        />
      }
    >
      <View style={styles.conversation}>
        <LoadView load={chat.load} empty={null}>
          {header && (
            <ChatConversation
              kind={kind}
              card={cardOf(header)}
              onCallPress={onCallPress}
              onWhatappReply={onWhatappReply}
            >
              {underCard}
            </ChatConversation>
          )}
        </LoadView>
      </View>
      <FotterComponent
        isHidden={!header}
        kind={kind}
        currentKey={chat.currentKey}
        dispatchMessage={chat.dispatchMessage}
        onLabelled={chat.close}
        onWhatappReply={onWhatappReply}
        onNewCatalogPress={onNewCatalogPress}
      />
      <DropdownMenuModal
        visible={isMenuOpen}
        onClose={() => setIsMenuOpen(false)}
        onShare={handleSharePress}
        onSaveContact={onCallPress && (() => contactSheet.current?.open())}
      />
      <SaveContactRBSheet sheetRef={contactSheet} headerData={chat.lastParty} />
      {children}
    </ScreenFrame>
  );
}
