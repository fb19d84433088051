import { NavigationContext } from '@react-navigation/native';
import {
  createContext,
  type ReactNode,
  useContext,
  useId,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
} from 'react';
import { Keyboard, Modal, Platform, StyleSheet, View } from 'react-native';

import { afterDismissal, type Animation } from '@/platform/dismissal';

export { afterDismissal };

export interface QueuedModalProps {
  /** The dialog's accessible name in a browser. By default it is named by its content. */
  label?: string;
  animationType?: Animation;
  /** The back key. */
  onRequestClose?: () => void;
  /** The modal is animating out: the modals inside it close at once. */
  isClosing?: boolean;
  children: ReactNode;
}

function createQueue() {
  const entries: { show: () => void }[] = [];

  /** Calls `show` when it is the modal's turn. Returns the function that leaves the queue. */
  return function enqueue(show: () => void, animationType: Animation) {
    const entry = { show };
    if (entries.push(entry) === 1) show();

    return () => {
      const index = entries.indexOf(entry);
      if (index > 0) return void entries.splice(index, 1);
      afterDismissal(animationType, () => {
        entries.shift();
        entries[0]?.show();
      });
    };
  };
}

const QueueContext = createContext<ReturnType<typeof createQueue> | null>(createQueue());

/** False while another screen covers this one. Modals at the root belong to no screen. */
function useHasFocus() {
  const navigation = useContext(NavigationContext);
  const subscribe = (listener: () => void) => {
    const unsubscribers = (['focus', 'blur'] as const).map(event => navigation?.addListener(event, listener));
    return () => unsubscribers.forEach(unsubscribe => unsubscribe?.());
  };
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() !== false);
}

type SetLayer = (layer: ReactNode) => void;

/** Inside a modal: sets what is rendered over its content. */
const LayerContext = createContext<SetLayer | null>(null);

/**
 * Shows its children once the sibling modals that were mounted before it have gone: iOS presents one modal per view
 * controller and never retries a refused one. A modal declared inside another one opens above it.
 * It is hidden while its screen is covered: that screen has no native window, so the modal would block the queue unseen.
 */
export function QueuedModal(props: QueuedModalProps) {
  const { label, animationType = 'none', onRequestClose, isClosing, children } = props;
  const id = useId();
  const enqueue = useContext(QueueContext);
  const setParentLayer = useContext(LayerContext);
  const [innerQueue] = useState(createQueue);
  const [layer, setLayer] = useState<ReactNode>(null);
  const [hasTurn, setHasTurn] = useState(false);
  const hasFocus = useHasFocus();
  // Otherwise a sheet that closes as it opens a screen would finish only on return.
  const canShow = hasFocus || isClosing;

  // A layout effect is also cleaned up when a covered screen is frozen, so that screen can't block the queue.
  useLayoutEffect(() => {
    if (!canShow) return;
    const leave = enqueue?.(() => setHasTurn(true), animationType);
    return () => {
      setHasTurn(false);
      leave?.();
    };
  }, [enqueue, animationType, canShow]);

  if (!hasTurn) return null;
  const content = (
    <>
      <LayerContext value={setLayer}>
        <QueueContext value={isClosing ? null : innerQueue}>{children}</QueueContext>
      </LayerContext>
      {layer}
    </>
  );
  if (Platform.OS === 'ios' && setParentLayer) return <Layer setLayer={setParentLayer}>{content}</Layer>;
  return (
    <Modal
      id={id}
      aria-label={label}
      aria-labelledby={label ? undefined : id}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={animationType}
      onRequestClose={onRequestClose}
    >
      {content}
    </Modal>
  );
}

/**
 * Replaces a nested `Modal` on iOS. When two unmount together, UIKit applies both dismissals to the inner one, and the
 * outer one stays on screen and blocks every touch.
 * The children render one commit later, in the outer modal's context: keep a text input's state among them.
 */
function Layer({ setLayer, children }: { setLayer: SetLayer; children: ReactNode }) {
  // Presenting a native modal does this too.
  useLayoutEffect(() => Keyboard.dismiss(), []);

  useLayoutEffect(() => {
    setLayer(
      <View aria-modal style={styles.layer}>
        {children}
      </View>,
    );
    return () => setLayer(null);
  }, [setLayer, children]);
  return null;
}

const styles = StyleSheet.create({
  // Above loaders, the common alert and the toast.
  layer: { position: 'absolute', inset: 0, zIndex: 10002 },
});
