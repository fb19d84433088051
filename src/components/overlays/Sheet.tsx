import X from 'lucide-react-native/icons/x';
import { type ReactNode, type Ref, useContext, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Modal,
  Platform,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { heightPixels, scaledFont, screenHeight, widthPixels } from '@/theme/scaling';
import { noWebFocus } from '../base/browserStyles';
import { CustomText } from '../base/CustomText';
import { IconButton } from '../buttons/IconButton';
import { Dialogs } from './Dialogs';

export interface SheetHandle {
  open(): void;
  close(): void;
}

export interface SheetProps {
  /** Opens and closes the sheet, unless the host does so by `visible`. */
  ref?: Ref<SheetHandle>;
  visible?: boolean;
  /** The sheet begins to close, or asks the host to take `visible` away. */
  onClose?: () => void;
  /** The sheet has gone. */
  onClosed?: () => void;
  /** Without a height it is as high as its content. */
  height?: number;
  duration?: number;
  /** Draws a row with the title and a cross. */
  title?: string;
  /** The cross was pressed; the sheet closes by itself. */
  onCross?: () => void;
  /** Draws a small bar at the top. */
  hasGrip?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Slides in from the bottom over the dimmed screen. Its content lives only while it is shown. */
export function Sheet(props: SheetProps) {
  const { ref, visible, onClose, onClosed, height, duration = 250, title, onCross, hasGrip, style, children } = props;
  const [isOpened, setIsOpened] = useState(false);
  const isOpen = visible ?? isOpened;
  const [isDrawn, setIsDrawn] = useState(isOpen);
  if (isOpen && !isDrawn) setIsDrawn(true);
  const [measured, setMeasured] = useState(screenHeight);
  const [progress] = useState(() => new Animated.Value(0));
  const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;

  const close = () => {
    if (!isOpen) return;
    setIsOpened(false);
    onClose?.();
  };
  useImperativeHandle(ref, () => ({ open: () => setIsOpened(true), close }));
  const pressCross = () => {
    close();
    onCross?.();
  };

  const move = useEffectEvent(() => {
    const movement = Animated.timing(progress, {
      toValue: isOpen ? 1 : 0,
      duration,
      useNativeDriver: Platform.OS !== 'web',
    });
    movement.start(({ finished }) => {
      if (!finished || isOpen) return;
      setIsDrawn(false);
      onClosed?.();
    });
    return () => movement.stop();
  });
  useEffect(() => (isDrawn ? move() : undefined), [isDrawn, isOpen]);

  if (!isDrawn) return null;
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [measured, 0] });

  return (
    <Modal transparent statusBarTranslucent navigationBarTranslucent animationType="none" onRequestClose={close}>
      <Animated.View style={[styles.backdrop, { opacity: progress }]}>
        <Pressable
          style={[styles.fill, noWebFocus]}
          onPress={close}
          {...(title === undefined
            ? { role: 'button', 'aria-label': 'Close' }
            : { accessible: false, focusable: false })}
        />
      </Animated.View>
      <KeyboardAvoidingView behavior="padding" style={styles.place}>
        <Animated.View
          onLayout={event => setMeasured(event.nativeEvent.layout.height)}
          style={[
            styles.sheet,
            { height: height && height + bottom, paddingBottom: bottom, transform: [{ translateY }] },
          ]}
        >
          {hasGrip && <View style={styles.grip} />}
          {title !== undefined && (
            <View style={styles.titleRow}>
              <CustomText role="heading" numberOfLines={2} style={styles.title}>
                {title}
              </CustomText>
              <IconButton label="Close" size={crossSize} onPress={pressCross}>
                <X size={crossSize} color={colors.darkBlue} />
              </IconButton>
            </View>
          )}
          <View style={[styles.content, style]}>{children}</View>
        </Animated.View>
      </KeyboardAvoidingView>
      <Dialogs />
    </Modal>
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
  title: { flex: 1, fontFamily: fonts.SemiBold, fontSize: scaledFont(18), color: colors.darkBlue },
  content: { flexGrow: 1, flexShrink: 1 },
});
