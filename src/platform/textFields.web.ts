import type * as TextFields from './textFields';

/** Firefox and older Safaris lack `field-sizing`, which makes a textarea grow with its text. */
const growsByItself = CSS.supports('field-sizing', 'content');

export const fitHeight: typeof TextFields.fitHeight = field => {
  if (growsByItself || !field) return;
  const { style, offsetHeight } = field as unknown as HTMLTextAreaElement;
  // Collapsed first, because `scrollHeight` includes free space. The margin keeps the page from scrolling meanwhile.
  Object.assign(style, { marginBottom: `${offsetHeight}px`, height: '0' });
  const { scrollHeight } = field as unknown as HTMLTextAreaElement;
  // Nothing can be measured in a hidden part of the page.
  Object.assign(style, { marginBottom: '', height: scrollHeight ? `${scrollHeight}px` : '' });
};

export const scrollIntoView: typeof TextFields.scrollIntoView = part =>
  (part as unknown as HTMLElement | null)?.scrollIntoView({ block: 'nearest' });
