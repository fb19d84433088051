import { onCameraHandleDeniedPermission } from '@/utils/permissionAlert';

/** `name` is the denied permission. In the chats, "OK" on iOS opens the settings too. */
export const onHandleDeniedPermission = (name: string) =>
  onCameraHandleDeniedPermission(name, { okOpensSettings: true });
