import X from 'lucide-react-native/icons/x';
import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { Animated, Platform, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useInsets } from '@/hooks/useInsets';
import { useKeyboardHeight } from '@/hooks/useKeyboard';
import { colors } from '@/theme/colors';
import { heightPixels, screenHeight, widthPixels } from '@/theme/scaling';
import { noWebFocus, webDrag } from '../base/browserStyles';
import { Heading } from '../base/Heading';
import { IconButton } from '../buttons/IconButton';
import { AppModal } from './AppModal';
import { useDragDown } from './useDragDown';

export interface SheetHandle {
  open(): void;
  close(): void;
}

interface SheetProps {
  /** Opens and closes the sheet, unless the parent controls it with `visible`. */
  ref?: Ref<SheetHandle>;
  visible?: boolean;
  /** The sheet starts to close; a parent that controls it should now unset `visible`. */
  onClose?: () => void;
  /** The closing animation has ended. */
  onClosed?: () => void;
  /** Without a height it is as high as its content. */
  height?: number;
  duration?: number;
  /** Adds a title row with a close button. */
  title?: string;
  /** Accessible name of a sheet without a title. */
  label?: string;
  /** The close button was pressed; the sheet closes by itself. */
  onCross?: () => void;
  /** Adds a small bar at the top. */
  hasGrip?: boolean;
  /** Dragging the sheet down closes it. */
  draggable?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Slides in from the bottom over the dimmed screen. Its content is mounted only while it is shown.
 * A popup that has to appear above the open sheet goes among its children; a sibling waits until the sheet has closed.
 */
export function Sheet({ ref, visible, onClose, onClosed, label, ...look }: SheetProps) {
  const [isOpened, setIsOpened] = useState(false);
  const isOpen = visible ?? isOpened;
  const [isMounted, setIsMounted] = useState(isOpen);
  if (isOpen && !isMounted) setIsMounted(true);

  const close = () => {
    if (!isOpen) return;
    setIsOpened(false);
    onClose?.();
  };
  useImperativeHandle(ref, () => ({ open: () => setIsOpened(true), close }));

  const unmount = () => {
    setIsMounted(false);
    onClosed?.();
  };

  if (!isMounted) return null;
  return (
    <AppModal label={look.title || label} isClosing={!isOpen} onRequestClose={close}>
      <SlidingPanel {...look} isOpen={isOpen} close={close} onHidden={unmount} />
    </AppModal>
  );
}

interface SlidingPanelProps extends Omit<SheetProps, 'ref' | 'visible' | 'onClose' | 'onClosed' | 'label'> {
  isOpen: boolean;
  close: () => void;
  onHidden: () => void;
}

function SlidingPanel(props: SlidingPanelProps) {
  const { isOpen, close, onHidden, height, duration = 250, title, onCross, hasGrip, draggable, style } = props;
  const [measured, setMeasured] = useState(screenHeight);
  const [progress] = useState(() => new Animated.Value(0));
  const insets = useInsets();
  const keyboardHeight = useKeyboardHeight();
  const bottom = insets.bottom + keyboardHeight;

  const slide = (toValue: number) =>
    Animated.timing(progress, { toValue, duration, useNativeDriver: Platform.OS !== 'web' });
  const finishClosing = useEffectEvent(onHidden);
  const animate = useEffectEvent(() => slide(isOpen ? 1 : 0));
  useEffect(() => {
    const animation = animate();
    animation.start(({ finished }) => finished && !isOpen && finishClosing());
    return () => animation.stop();
  }, [isOpen]);

  const drag = useDragDown({
    // Touching the value would interrupt the closing animation.
    onMove: distance => isOpen && progress.setValue(1 - distance / measured),
    onEnd: (distance, speed) => {
      if (!isOpen) return;
      slide(1).start();
      if (distance > measured / 4 || (distance > 0 && speed > 0.5)) close();
    },
  });

  const pressCross = () => {
    close();
    onCross?.();
  };
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [measured, 0] });

  return (
    <>
      <Animated.View style={[styles.backdrop, { opacity: progress }]}>
        <Pressable
          style={[styles.fill, noWebFocus]}
          onPress={close}
          {...(title === undefined
            ? { role: 'button', 'aria-label': 'Close' }
            : { accessible: false, focusable: false })}
        />
      </Animated.View>
      <View style={styles.place}>
        <Animated.View
          {...(draggable && drag)}
          onLayout={event => setMeasured(event.nativeEvent.layout.height)}
          style={[
            styles.sheet,
            draggable && webDrag,
            { height: height && height + bottom, paddingBottom: bottom, transform: [{ translateY }] },
          ]}
        >
          {hasGrip && <View style={styles.grip} />}
          {title !== undefined && (
            <View style={styles.titleRow}>
              <Heading numberOfLines={2} size={18} style={styles.fill}>
                {title}
              </Heading>
              <IconButton label="Close" size={crossSize} onPress={pressCross}>
                <X size={crossSize} color={colors.darkBlue} />
              </IconButton>
            </View>
          )}
          <View style={[styles.content, style]}>{props.children}</View>
        </Animated.View>
      </View>
    </>
  );
}

const crossSize = 22;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { position: 'absolute', inset: 0, backgroundColor: `${colors.black}50` },
  place: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  sheet: {
    maxHeight: '90%',
    overflow: 'hidden',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
  },
  grip: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    marginVertical: heightPixels(10),
    borderRadius: 2,
    backgroundColor: colors.OvGrey,
  },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(12),
    paddingHorizontal: widthPixels(16),
    paddingVertical: heightPixels(14),
  },
  content: { flexGrow: 1, flexShrink: 1 },
});
