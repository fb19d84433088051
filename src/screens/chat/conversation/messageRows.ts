import dayjs from 'dayjs';

import type { ChatMessageRecord, Id } from '@/services/inquiry';
import { sameId } from '@/utils/records';
import { decodeFileName } from '@/utils/text';

type RowType = 'text' | 'attachment' | 'call';

/** Undefined leaves the message out. */
export type RowTypeOf = (record: ChatMessageRecord, isOwn: boolean) => RowType | undefined;

/** Only primitives, so that a refetched message compares equal to the one on screen. */
export interface MessageRow {
  id: string;
  type: RowType;
  isOwn: boolean;
  /** The file name, for an attachment. */
  text: string;
  time: string;
  attachmentId?: Id;
}

function timeOf(timestamp?: string) {
  const time = dayjs(timestamp ?? null);
  return time.isValid() ? time.format('hh:mm a') : '';
}

export const messageRows = (records: ChatMessageRecord[], userid: Id | undefined, rowTypeOf: RowTypeOf) =>
  records.flatMap((record, index): MessageRow[] => {
    const isOwn = !sameId(record.receiver_uid, userid);
    const type = rowTypeOf(record, isOwn);
    if (!type) return [];
    const text = type === 'attachment' ? decodeFileName(record.attachment_file ?? '') : record.message;
    const id = String(record.response_id ?? `row ${index}`);
    return [{ id, type, isOwn, text, time: timeOf(record.timestamp), attachmentId: record.attachment_id }];
  });
