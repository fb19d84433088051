import Plus from 'lucide-react-native/icons/plus';
import { useRef, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { IconButton } from '@/components/buttons/IconButton';
import { ModalPopup } from '@/components/overlays/ModalPopup';
import type { SheetHandle } from '@/components/overlays/Sheet';
import { images } from '@/constants/images';
import { useBlur } from '@/hooks/useFocus';
import type { LocalFile } from '@/platform/filePart';
import type { CatalogUrlRecord } from '@/services/inquiry';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import type { ChatKey, NewerChatKind } from '../kinds';
import { chatInquirystyles } from '../styles/ChatInquiry';
import { AudioRecord } from './AudioRecord';
import { LabelSheet } from './LabelSheet';
import { MessageInput } from './MessageInput';
import { NewCatalogModalPopup } from './NewCatalogModalPopup';
import { NewBuyleadChatPluseIconModalPopup, NewChatPluseIconModalPopup } from './PlusMenu';
import { QuickReplies } from './QuickReplies';
import { type FileSource, pickFile, useChatPosts } from './useChatPosts';

interface FotterComponentProps {
  kind: NewerChatKind;
  currentKey: () => ChatKey;
  /** Hidden rather than unmounted during a reload, which keeps the typed text and a running recording. */
  isHidden: boolean;
  dispatchMessage: (text: string) => Promise<boolean>;
  onLabelled: () => void;
  /** Missing if the other party has no WhatsApp number. */
  onWhatappReply?: () => void;
  onNewCatalogPress?: (catalog: CatalogUrlRecord) => void;
}

/** The composer of the newer chats. */
export function FotterComponent(props: FotterComponentProps) {
  const { kind, currentKey, isHidden, dispatchMessage, onLabelled, onWhatappReply, onNewCatalogPress } = props;
  const catalogUrl = useAppSelector(state => state.inquiryReducer.catalogUrl);
  const posts = useChatPosts(kind, currentKey, onLabelled);
  const labelSheet = useRef<SheetHandle>(null);
  const [popup, setPopup] = useState<'menu' | 'catalog' | 'recorder'>();
  const [showsReplies, setShowsReplies] = useState(false);
  const closePopup = () => setPopup(undefined);
  useBlur(() => {
    closePopup();
    setShowsReplies(false);
  });

  const uploadAttachment = (file: LocalFile) => {
    closePopup();
    posts.upload(file);
  };
  const attach = async (source: FileSource) => {
    const file = await pickFile(source);
    if (file) uploadAttachment(file);
  };
  const pickFromCamera = () => void attach('Camera');
  const onSellectImage = () => void attach('Gallery');

  const openMenu = () => {
    Keyboard.dismiss();
    setPopup('menu');
  };
  const onQuickReplyPress = () => {
    closePopup();
    setShowsReplies(true);
  };
  const onAddLabelPress = () => {
    closePopup();
    labelSheet.current?.open();
  };
  const sendReply = async (text: string) => {
    setShowsReplies(false);
    if (!(await dispatchMessage(text))) setShowsReplies(true);
  };

  const Menu = onNewCatalogPress ? NewChatPluseIconModalPopup : NewBuyleadChatPluseIconModalPopup;

  return (
    <>
      <View style={[styles.bar, isHidden && chatInquirystyles.hidden]}>
        {onWhatappReply && <WhatsappPill onPress={onWhatappReply} />}
        <View style={[styles.row, onWhatappReply && styles.underPill]}>
          <IconButton
            label="Attach"
            source={images.AddNewImage}
            FallbackIcon={Plus}
            size={widthPixels(28)}
            onPress={openMenu}
          />
          <MessageInput
            dispatchMessage={dispatchMessage}
            isUploading={posts.isUploading}
            onEditingChange={() => setShowsReplies(false)}
            onCameraPress={pickFromCamera}
            onMicrophonePress={() => setPopup('recorder')}
          />
        </View>
        {showsReplies && <QuickReplies onChoose={text => void sendReply(text)} />}
      </View>

      <ModalPopup visible={popup === 'menu'}>
        <Menu
          isUploading={posts.isUploading}
          onQuickPress={onQuickReplyPress}
          onCatalogPress={() => setPopup('catalog')}
          onAddLabelPress={onAddLabelPress}
          onDocumentPress={() => void attach('Document')}
          onPhotoGallaryPress={onSellectImage}
          onCameraPress={pickFromCamera}
          onCancelPress={closePopup}
        />
      </ModalPopup>
      <ModalPopup visible={popup === 'catalog'} onRequestClose={closePopup}>
        <NewCatalogModalPopup
          catalogUrl={catalogUrl}
          onCatalogUrlOpenPress={catalog => {
            closePopup();
            onNewCatalogPress?.(catalog);
          }}
          onClose={closePopup}
        />
      </ModalPopup>
      <ModalPopup visible={popup === 'recorder'}>
        <AudioRecord onRecorded={uploadAttachment} onClose={closePopup} />
      </ModalPopup>
      <LabelSheet ref={labelSheet} onApply={posts.label} />
    </>
  );
}

const WhatsappPill = ({ onPress }: { onPress: () => void }) => (
  <Touch hitSlop={6} style={styles.pill} onPress={onPress}>
    <Picture source={images.NewWhatsaapIcon} size={widthPixels(16)} />
    <CustomText size={11} weight="Medium" color={tones.whatsappEnd}>
      Reply on whatsapp
    </CustomText>
  </Touch>
);

const pillHeight = 28;

const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, borderColor: colors.borderGrey, backgroundColor: colors.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(12),
    paddingHorizontal: widthPixels(12),
    paddingVertical: heightPixels(10),
  },
  underPill: { paddingTop: heightPixels(6) },
  pill: {
    alignSelf: 'center',
    height: pillHeight,
    marginTop: -pillHeight / 2,
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(6),
    paddingHorizontal: widthPixels(12),
    borderWidth: 1,
    borderRadius: pillHeight / 2,
    borderColor: tones.whatsappEnd,
    backgroundColor: colors.white,
  },
});
