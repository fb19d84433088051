import { useRequest } from '@/hooks/useRequest';
import { pickDocument } from '@/platform/document';
import type { LocalFile } from '@/platform/filePart';
import { useAppDispatch } from '@/state';
import { clearAddLabel } from '@/state/inquiry/slice';
import { showToast } from '@/utils/handOff';
import { type PhotoSource, pickPhoto } from '@/utils/photo';
import type { ChatKey, NewerChatKind } from '../kinds';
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
export function useChatPosts(kind: NewerChatKind, currentKey: () => ChatKey, onLabelled: () => void) {
  const dispatch = useAppDispatch();
  const uploadRequest = useRequest();
  const labelRequest = useRequest();

  const upload = async (file: LocalFile) => {
    const { status, response } = await uploadRequest.send(kind.requestUpload(currentKey(), file));
    // While the conversation is unknown, the file can't show up in the chat.
    if (status === 'success' && response.msg && !kind.requestMessages(currentKey())) showToast(response.msg);
  };

  const postLabel = async (label: string) => {
    const { status, response } = await labelRequest.send(kind.requestLabel(currentKey().id, label));
    if (status !== 'success' || response.status_code !== 200) return;
    dispatch(clearAddLabel());
    onLabelled();
  };

  return {
    upload: (file: LocalFile) => void upload(file),
    isUploading: uploadRequest.isPending,
    label: (label: string) => void postLabel(label),
  };
}
