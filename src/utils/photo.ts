import type { PickedPicture, PictureSize } from '@/platform/picture';
import { onCameraHandleDeniedPermission, type PermissionAlertOptions } from './permissionAlert';

export type PhotoSource = 'Camera' | 'Gallery';

export interface PhotoOptions extends PermissionAlertOptions {
  /** The crop size; 400 × 400 by default. */
  size?: PictureSize;
  /** Replaces the permission alert. */
  onFailure?: (error: Error, source: PhotoSource) => void;
}

/** Resolves to null when the user cancels or the picker fails; a failure shows the permission alert. */
export async function pickPhoto(source: PhotoSource, options: PhotoOptions = {}): Promise<PickedPicture | null> {
  try {
    // Loaded on use, to keep the picker and the cropper out of the first page's script.
    const { pickPicture } = await import('@/platform/picture');
    return await pickPicture(source === 'Camera' ? 'camera' : 'library', options.size);
  } catch (error) {
    if (options.onFailure) options.onFailure(error as Error, source);
    else onCameraHandleDeniedPermission(source, options);
    return null;
  }
}
