import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { createSharedValue } from '@/hooks/sharedValue';
import { useInsets } from '@/hooks/useInsets';
import { useKeyboardHeight } from '@/hooks/useKeyboard';
import { holdBackKey } from '@/platform/backKey';
import { type AlertRequest, type DialogButton, setDialogHost, type ToastRequest } from '@/platform/dialogs';
import { colors } from '@/theme/colors';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { raised } from '@/theme/shadows';
import { CustomText } from '../base/CustomText';
import { Touch } from '../base/Touch';
import { afterDismissal, QueuedModal } from './QueuedModal';

const toastTime = 2500;

interface TopmostProps {
  /** Called by the back key, before any open modal or screen gets it. */
  onBack: () => void;
  children: ReactNode;
}

interface DialogState {
  alerts: AlertRequest[];
  toast?: ToastRequest;
  layers: object[];
  topmost?: TopmostProps;
}

const [useDialogs, setDialogs, getDialogs] = createSharedValue<DialogState>({ alerts: [], layers: [] });
const update = (change: Partial<DialogState>) => setDialogs({ ...getDialogs(), ...change });
let toastTimer: ReturnType<typeof setTimeout>;

setDialogHost({
  alert: request => update({ alerts: [...getDialogs().alerts, request] }),
  toast: toast => {
    clearTimeout(toastTimer);
    toastTimer = setTimeout(() => update({ toast: undefined }), toastTime);
    update({ toast });
  },
});

/**
 * Renders the alerts, one at a time, and the toast. It is mounted at the root and in every modal, and only the topmost
 * instance renders: an open modal covers everything at the root.
 */
export function Dialogs() {
  const { alerts, toast, layers, topmost } = useDialogs();
  const [layer] = useState(() => ({}));

  // A layout effect, so that a modal on a frozen screen stops counting as the topmost.
  useLayoutEffect(() => {
    update({ layers: [...getDialogs().layers, layer] });
    return () => update({ layers: getDialogs().layers.filter(other => other !== layer) });
  }, [layer]);

  if (layers.at(-1) !== layer) return null;
  return (
    <>
      {topmost?.children}
      {alerts.length > 0 && <Alert {...alerts[0]} />}
      {toast && <Toast {...toast} />}
    </>
  );
}

/** Renders its children above every open modal. */
export function Topmost({ onBack, children }: TopmostProps) {
  useEffect(() => {
    update({ topmost: { onBack, children } });
    return () => update({ topmost: undefined });
  }, [onBack, children]);

  useEffect(() => holdBackKey(onBack), [onBack]);
  return null;
}

/** For open modals, which get Android's back key in place of every listener. False if there is nothing to close. */
export function passBackToTopmost(): boolean {
  const { topmost } = getDialogs();
  topmost?.onBack();
  return topmost !== undefined;
}

function Toast({ text, color = colors.white, background = colors.darkBlue }: ToastRequest) {
  const insets = useInsets();
  const keyboardHeight = useKeyboardHeight();
  const bottom = Math.max(heightPixels(96), keyboardHeight + insets.bottom + heightPixels(16));
  return (
    <View style={[styles.toastPlace, { bottom }]}>
      <CustomText
        role="status"
        aria-live="polite"
        size={13}
        weight="Medium"
        color={color}
        style={[styles.toast, { backgroundColor: background }]}
      >
        {text}
      </CustomText>
    </View>
  );
}

function Alert({ title, message, buttons }: AlertRequest) {
  const close = (button?: DialogButton) => {
    update({ alerts: getDialogs().alerts.slice(1) });
    // The handler may present a system view, which iOS refuses during a dismissal.
    afterDismissal('fade', () => button?.onPress?.());
  };

  return (
    <QueuedModal animationType="fade" onRequestClose={() => close(buttons.find(b => b.cancel))}>
      <View style={styles.backdrop}>
        <View role="alertdialog" aria-label={title || message} style={styles.card}>
          {title !== '' && (
            <CustomText size={16} weight="SemiBold" color={colors.darkBlue} style={styles.title}>
              {title}
            </CustomText>
          )}
          {!!message && (
            <CustomText size={14} weight="Regular" color={colors.cyanBlue} style={styles.message}>
              {message}
            </CustomText>
          )}
          <View style={styles.buttons}>
            {buttons.map(button => (
              <Touch key={button.text} style={styles.button} onPress={() => close(button)}>
                <CustomText size={14} weight="SemiBold" color={colors.containsBlue}>
                  {button.text}
                </CustomText>
              </Touch>
            ))}
          </View>
        </View>
      </View>
    </QueuedModal>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: `${colors.black}88` },
  card: {
    width: widthPixels(312),
    paddingTop: widthPixels(20),
    paddingBottom: widthPixels(8),
    borderRadius: widthPixels(10),
    backgroundColor: colors.white,
    ...raised(),
  },
  title: { marginHorizontal: widthPixels(20), marginBottom: heightPixels(8) },
  message: { marginHorizontal: widthPixels(20), lineHeight: scaledFont(21) },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    marginTop: heightPixels(12),
    marginHorizontal: widthPixels(8),
  },
  button: {
    minWidth: 64,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: widthPixels(12),
  },
  toastPlace: {
    position: 'absolute',
    zIndex: 10001,
    right: widthPixels(24),
    left: widthPixels(24),
    alignItems: 'center',
    pointerEvents: 'none',
  },
  toast: {
    overflow: 'hidden',
    paddingHorizontal: widthPixels(18),
    paddingVertical: heightPixels(10),
    borderRadius: 22,
    textAlign: 'center',
  },
});
