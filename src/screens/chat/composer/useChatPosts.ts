import { useRequest } from '@/hooks/useRequest';
import { pickDocument } from '@/platform/document';
import type { LocalFile } from '@/platform/filePart';
import type { Id } from '@/services/inquiry';
import { useAppDispatch } from '@/state';
import { clearAddLabel } from '@/state/inquiry/slice';
import { type PhotoSource, pickPhoto } from '@/utils/photo';
import type { NewerChatKind } from '../kinds';
import { onHandleDeniedPermission } from '../onHandleDeniedPermission';

export type FileSource = PhotoSource | 'Document';

/** Null if the user cancels or the picker fails. */
export async function pickFile(source: FileSource): Promise<LocalFile | null> {
  if (source === 'Document') {
    return pickDocument().catch(error => {
      console.warn('document picker', error);
      return null;
    });
  }
  const photo = await pickPhoto(source, { onFailure: () => onHandleDeniedPermission(source) });
  return photo && { uri: photo.uri, type: photo.type, name: photo.name };
}

/** Uploads and labels. `useConversation` refetches the messages after an upload. */
export function useChatPosts(kind: NewerChatKind, id: Id, onLabelled: () => void) {
  const dispatch = useAppDispatch();
  const uploadRequest = useRequest();
  const labelRequest = useRequest();

  const postLabel = async (label: string) => {
    const { status, response } = await labelRequest.send(kind.requestLabel(id, label));
    if (status !== 'success' || response.status_code !== 200) return;
    dispatch(clearAddLabel());
    onLabelled();
  };

  return {
    upload: (file: LocalFile) => void uploadRequest.send(kind.requestUpload(id, file)),
    isUploading: uploadRequest.isPending,
    label: (label: string) => void postLabel(label),
  };
}
