export interface DialogButton {
  text: string;
  onPress?: () => void;
  /** The back key triggers this button. */
  cancel?: boolean;
}

export interface AlertRequest {
  title: string;
  message?: string;
  buttons: DialogButton[];
}

export interface ToastRequest {
  text: string;
  color?: string;
  background?: string;
}

interface DialogHost {
  alert(request: AlertRequest): void;
  toast(request: ToastRequest): void;
}

let host: DialogHost | undefined;

/** `Dialogs` registers here and renders alerts and toasts, because React Native's `Alert` does nothing in a browser. */
export function setDialogHost(next: DialogHost | undefined) {
  host = next;
}

export const alert = (title: string, message?: string, buttons: DialogButton[] = [{ text: 'OK' }]) =>
  host?.alert({ title, message, buttons });

export const toast = (text: string, look?: Omit<ToastRequest, 'text'>) => host?.toast({ text, ...look });
