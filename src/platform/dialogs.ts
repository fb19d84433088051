export interface DialogButton {
  text: string;
  onPress?: () => void;
  /** What the back key does. */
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

/** The root's `Dialogs` draws everything that is asked for here: the toolkit's own alert does nothing in a browser. */
export function setDialogHost(next: DialogHost | undefined) {
  host = next;
}

export const alert = (title: string, message?: string, buttons: DialogButton[] = [{ text: 'OK' }]) =>
  host?.alert({ title, message, buttons });

export const toast = (text: string, look?: Omit<ToastRequest, 'text'>) => host?.toast({ text, ...look });
