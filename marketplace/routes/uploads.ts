/*
 * Looks up an uploaded file by its id and returns it with its stored type.
 */
import type { World } from '../model/world';
import { Content, fileRoutes } from './route';

/**
 * Ids count from 1, so id 1 is `uploads[0]`; an unknown or non-numeric id gives the text instead.
 */
function upload({ uploads }: World, id: unknown) {
  const { type, content } = uploads[Number(id) - 1] ?? { type: 'text/plain', content: 'No such file' };
  return new Content(type, content);
}

/** Serves uploads: product images, and chat files and voice notes. */
export const uploadRoutes = fileRoutes({
  'GET uploads/*': ({ rest }, world) => upload(world, rest),
  'GET component/utils/display_attachment.html': ({ query }, world) => upload(world, query.attachment_id),
});
