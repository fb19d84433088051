import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import { Modal, Platform } from 'react-native';

type Animation = 'none' | 'fade' | 'slide';

export interface QueuedModalProps {
  animationType?: Animation;
  /** The back key. */
  onRequestClose?: () => void;
  /** The modal is animating out: the modals inside it close first, since iOS can't dismiss two at once. */
  isClosing?: boolean;
  children: ReactNode;
}

const dismissalTime = { none: 100, fade: 400, slide: 600 };

/** iOS dismisses a modal asynchronously, even without animation, and sends no event once it is unmounted. */
export function afterDismissal(animationType: Animation, callback: () => void) {
  if (Platform.OS === 'ios') setTimeout(callback, dismissalTime[animationType]);
  else callback();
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

/**
 * Shows its children once the sibling modals that were mounted before it have gone: iOS presents one modal per view
 * controller and never retries a refused one. A modal declared inside another one opens above it.
 */
export function QueuedModal({ animationType = 'none', onRequestClose, isClosing, children }: QueuedModalProps) {
  const enqueue = useContext(QueueContext);
  const [innerQueue] = useState(createQueue);
  const [hasTurn, setHasTurn] = useState(false);

  // A layout effect is also cleaned up when a covered screen is frozen, so that screen can't block the queue.
  useLayoutEffect(() => {
    const leave = enqueue?.(() => setHasTurn(true), animationType);
    return () => {
      setHasTurn(false);
      leave?.();
    };
  }, [enqueue, animationType]);

  if (!hasTurn) return null;
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={animationType}
      onRequestClose={onRequestClose}
    >
      <QueueContext value={isClosing ? null : innerQueue}>{children}</QueueContext>
    </Modal>
  );
}
