import { Dialogs } from './Dialogs';
import { QueuedModal, type QueuedModalProps } from './QueuedModal';

/** The full-screen, transparent modal under every overlay. Alerts and toasts appear above its content. */
export const AppModal = ({ children, ...props }: QueuedModalProps) => (
  <QueuedModal {...props}>
    {children}
    {!props.isClosing && <Dialogs />}
  </QueuedModal>
);
