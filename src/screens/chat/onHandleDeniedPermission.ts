import { onCameraHandleDeniedPermission } from '@/utils/permissionAlert';

/** `name` is what was denied. In the chats, the single button of iOS opens the settings too. */
export const onHandleDeniedPermission = (name: string) =>
  onCameraHandleDeniedPermission(name, { okOpensSettings: true });
