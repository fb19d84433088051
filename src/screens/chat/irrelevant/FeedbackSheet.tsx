import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { Sheet } from '@/components/overlays/Sheet';
import { commonLayouts, heightPixels } from '@/theme/scaling';
import { SheetButtons } from '../parts/SheetButtons';

export interface FeedbackSheetState {
  visible: boolean;
  /** A tap outside the sheet, or the back key. */
  onDismiss: () => void;
}

interface SheetButton {
  title: string;
  onPress: () => void;
}

interface FeedbackSheetProps extends FeedbackSheetState {
  title: string;
  height: number;
  /** Also called by the close button. */
  cancel: SheetButton;
  submit: SheetButton;
  children: ReactNode;
}

/** The frame of the location and minimum order forms. */
export const FeedbackSheet = ({ visible, onDismiss, title, height, cancel, submit, children }: FeedbackSheetProps) => (
  <Sheet visible={visible} title={title} height={height} onClose={onDismiss} onCross={cancel.onPress}>
    <CustomScrollView contentContainerStyle={styles.content}>{children}</CustomScrollView>
    <SheetButtons buttons={[cancel, submit]} />
  </Sheet>
);

const styles = StyleSheet.create({
  content: { gap: heightPixels(12), paddingHorizontal: commonLayouts.sideMargin, paddingBottom: heightPixels(8) },
});
