import { useState } from 'react';

import { settings } from '@/constants/settings';
import { useBlur } from '@/hooks/useFocus';
import { download, view } from '@/platform/files';
import { playSound } from '@/platform/voice';
import type { Id } from '@/services/inquiry';
import { showToast } from '@/utils/handOff';
import { fileTypeOf } from './fileTypes';

/** Fractions from 0 to 1, each set only during its phase. */
export interface AttachmentProgress {
  downloaded?: number;
  played?: number;
}

interface Attachment {
  id?: Id;
  name: string;
}

type OnProgress = (progress?: AttachmentProgress) => void;
export type OpenAttachment = (attachment: Attachment, onProgress: OnProgress) => Promise<void>;

const attachmentUrl = (id: Id) =>
  `${settings.siteHost}component/utils/display_attachment.html?attachment_id=${encodeURIComponent(id)}` +
  '&attachment_type=RESPONSE&rfi_messenger=1';

/** Returns a stop function. */
function onStartPlay(uri: string, report: OnProgress, onFailure: () => void) {
  report({ played: 0 });
  return playSound(
    uri,
    ({ position, duration, ended }) => report({ played: ended ? 1 : Math.min(1, position / duration || 0) }),
    onFailure,
  );
}

function createOpener() {
  const downloads = new Map<string, Promise<string>>();
  const listeners = new Map<string, (fraction: number) => void>();
  let selected: { onProgress: OnProgress; stopPlaying?: () => void } | undefined;

  const release = () => {
    selected?.stopPlaying?.();
    selected?.onProgress(undefined);
    selected = undefined;
  };

  /** A second tap joins the running download: two of them would write to the same file. */
  const fetchFile = ({ id, name }: Attachment, onDownloaded: (fraction: number) => void) => {
    if (id === undefined) throw new Error('The attachment has no id');
    // Many parties call their file "quotation.pdf".
    const storedName = `${id}-${name.split(/[\\/]/).pop()}`;
    listeners.set(storedName, onDownloaded);
    const uri =
      downloads.get(storedName) ??
      download(attachmentUrl(id), storedName, fraction => listeners.get(storedName)?.(fraction)).finally(() =>
        downloads.delete(storedName),
      );
    downloads.set(storedName, uri);
    return uri;
  };

  const open: OpenAttachment = async (attachment, onProgress) => {
    release();
    const current: NonNullable<typeof selected> = { onProgress };
    selected = current;
    const report: OnProgress = progress => selected === current && onProgress(progress);
    const fail = () => {
      if (selected !== current) return;
      release();
      showToast('Your mobile device does not have an app to open this multimedia file');
    };

    try {
      const uri = await fetchFile(attachment, downloaded => report({ downloaded }));
      if (selected !== current) return;
      if (/\.mp3$/i.test(attachment.name)) {
        current.stopPlaying = onStartPlay(uri, report, fail);
      } else {
        report(undefined);
        await view(uri, fileTypeOf(attachment.name));
      }
    } catch {
      fail();
    }
  };

  return { open, release };
}

/** Downloads an attachment, then plays or shows it. Only the one tapped last reports progress, and only to its bubble. */
export function useAttachment() {
  const [opener] = useState(createOpener);
  useBlur(opener.release);
  return opener.open;
}
