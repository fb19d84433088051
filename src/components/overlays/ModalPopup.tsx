import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useInsets } from '@/hooks/useInsets';
import { useKeyboardHeight } from '@/hooks/useKeyboard';
import { colors } from '@/theme/colors';
import { tones } from '@/theme/tones';
import { AppModal } from './AppModal';

interface ModalPopupProps {
  visible?: boolean;
  /** Accessible name; by default the popup's text. */
  label?: string;
  /** The back key. Without it only the card's own controls close the popup. */
  onRequestClose?: () => void;
  /** Covers the parent instead of opening a modal. */
  useFakePopup?: boolean;
  backdrop?: string;
  children?: ReactNode;
}

/** Dims the screen and centres a card on it. Waits for a sibling sheet or popup to close. */
export function ModalPopup({ visible, label, onRequestClose, useFakePopup, backdrop, children }: ModalPopupProps) {
  if (!visible) return null;
  const popup = <Backdrop color={backdrop}>{children}</Backdrop>;
  if (useFakePopup) return <View style={styles.cover}>{popup}</View>;
  return (
    <AppModal label={label} onRequestClose={onRequestClose}>
      {popup}
    </AppModal>
  );
}

/** Centres the card in the space above the keyboard. */
function Backdrop({ color, children }: { color?: string; children: ReactNode }) {
  const insets = useInsets();
  const keyboardHeight = useKeyboardHeight();
  const paddingBottom = keyboardHeight && keyboardHeight + insets.bottom;
  return (
    <View style={[styles.poupContainer, { paddingBottom }, color !== undefined && { backgroundColor: color }]}>
      {children}
    </View>
  );
}

/** `ModalPopup` with a grey backdrop. */
export const ModalPopupColor = (props: ModalPopupProps) => (
  <ModalPopup {...props} backdrop={`${tones.greyBackdrop}bf`} />
);

const styles = StyleSheet.create({
  poupContainer: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${colors.black}88`,
  },
  cover: { position: 'absolute', inset: 0, zIndex: 1000 },
});
