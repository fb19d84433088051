import { osType } from '@/platform/device';
import { alert } from '@/platform/dialogs';
import { openSettings } from '@/platform/otherApps';

export interface PermissionAlertOptions {
  /** iOS has a single "OK" button, which by default only closes the alert. */
  okOpensSettings?: boolean;
}

/** `name` is what was denied: "Camera", "Gallery" or "Microphone". */
export function onCameraHandleDeniedPermission(name: string, { okOpensSettings }: PermissionAlertOptions = {}) {
  const onPress = () => void openSettings();
  alert(
    'Permission Denied',
    `Please grant permission for ${name} in your device settings.`,
    osType === 'IOS'
      ? [{ text: 'OK', onPress: okOpensSettings ? onPress : undefined }]
      : [
          { text: 'Go to Settings', onPress },
          { text: 'Cancel', cancel: true },
        ],
  );
}
