import { Dialogs, passBackToTopmost } from './Dialogs';
import { QueuedModal, type QueuedModalProps } from './QueuedModal';

/** The full-screen, transparent modal under every overlay. Alerts and toasts appear above its content. */
export const AppModal = ({ children, onRequestClose, ...props }: QueuedModalProps) => (
  <QueuedModal {...props} onRequestClose={() => passBackToTopmost() || onRequestClose?.()}>
    {children}
    {!props.isClosing && <Dialogs />}
  </QueuedModal>
);
