import Share2 from 'lucide-react-native/icons/share-2';
import UserPlus from 'lucide-react-native/icons/user-plus';
import { Pressable, StyleSheet, View } from 'react-native';

import { noWebFocus } from '@/components/base/browserStyles';
import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import { AppModal } from '@/components/overlays/AppModal';
import { afterDismissal } from '@/components/overlays/QueuedModal';
import { useInsets } from '@/hooks/useInsets';
import { colors } from '@/theme/colors';
import { commonLayouts, widthPixels } from '@/theme/scaling';

interface DropdownMenuModalProps {
  visible: boolean;
  onClose: () => void;
  onShare: () => void;
  onSaveContact?: () => void;
}

export function DropdownMenuModal({ visible, onClose, onShare, onSaveContact }: DropdownMenuModalProps) {
  const { top } = useInsets();
  if (!visible) return null;

  const entries = [
    { title: 'Share', Icon: Share2, action: onShare },
    ...(onSaveContact ? [{ title: 'Save Contact', Icon: UserPlus, action: onSaveContact }] : []),
  ];
  // iOS would dismiss the share sheet together with a menu that is still closing.
  const choose = (action: () => void) => {
    onClose();
    afterDismissal('fade', action);
  };

  return (
    <AppModal animationType="fade" onRequestClose={onClose}>
      <Pressable role="button" aria-label="Close" style={[styles.backdrop, noWebFocus]} onPress={onClose} />
      <View style={[styles.card, { top: top + commonLayouts.headerHeight }]}>
        {entries.map(({ title, Icon, action }) => (
          <Touch key={title} style={styles.entry} onPress={() => choose(action)}>
            <Icon size={18} color={colors.darkBlue} />
            <CustomText size={14} weight="Regular" color={colors.darkBlue}>
              {title}
            </CustomText>
          </Touch>
        ))}
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: `${colors.black}20` },
  card: {
    position: 'absolute',
    right: commonLayouts.sideMargin,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  entry: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(10),
    paddingHorizontal: widthPixels(16),
  },
});
