import { safeWebUrl } from './safeWebUrl';

export interface Span {
  text: string;
  bold?: boolean;
  italic?: boolean;
  /** Always http or https. */
  url?: string;
}

interface Paragraph {
  spans: Span[];
  /** The bullet or number of a list item. */
  marker?: string;
}

/** Splits plain text at its URLs. */
export const splitLinks = (text: string): Span[] =>
  text
    .split(/(https?:\/\/\S+)/)
    .map((piece, index) => (index % 2 ? { text: piece, url: piece } : { text: piece }))
    .filter(span => span.text);

const boldTags = /^(b|strong|h[1-6])$/;
const italicTags = /^(i|em)$/;
const blockTags = /^(p|div|h[1-6]|ul|ol|li|tr|blockquote|hr)$/;
const plainTags = /^(a|br|u|span|font|small|sub|sup|center|img|table|thead|tbody|td|th|html|body|meta|link)$/;
const isKnown = (name: string) => [boldTags, italicTags, blockTags, plainTags].some(tags => tags.test(name));

const invisibleStart = /<!--|<(script|style|head|iframe)\b/gi;
const tag = /<(\/?)([a-z][a-z\d]*)(\s[^<>]*)?\/?>/gi;

const entities = new Map(
  Object.entries({
    amp: '&',
    lt: '<',
    gt: '>',
    quot: '"',
    apos: "'",
    nbsp: '\u00a0',
    lsquo: '‘',
    rsquo: '’',
    ldquo: '“',
    rdquo: '”',
    ndash: '–',
    mdash: '—',
  }),
);

const decode = (text: string) =>
  text.replace(/&(?:#(\d+|x[\da-f]+)|([a-z]+));/gi, (entity, digits?: string, name = '') => {
    if (!digits) return entities.get(name) ?? entity;
    const code = Number(`0${digits}`);
    return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : entity;
  });

/** Removes comments, scripts and the like. An unclosed one is text, and its end is searched for only once. */
function withoutInvisible(html: string) {
  const unclosed = new Set<string | undefined>();
  let visible = '';
  let position = 0;
  for (const { 0: start, 1: tagName, index } of html.matchAll(invisibleStart)) {
    const name = tagName?.toLowerCase();
    if (index < position || unclosed.has(name)) continue;
    const end = name ? new RegExp(`</${name}\\s*>`, 'gi') : /-->/g;
    end.lastIndex = index + start.length;
    if (end.test(html)) {
      visible += html.slice(position, index);
      position = end.lastIndex;
    } else unclosed.add(name);
  }
  return visible + html.slice(position);
}

function linkOf(attributes = '') {
  const [, ...values] = /\bhref\s*=\s*(?:"([^"]*)"|'([^']*)'|(\S+))/i.exec(attributes) ?? [];
  return safeWebUrl(decode(values.find(Boolean) ?? '').trim());
}

function trimmed({ spans, marker }: Paragraph): Paragraph[] {
  const isVisible = (span: Span) => span.text.trim() !== '';
  const kept = spans.slice(Math.max(0, spans.findIndex(isVisible)), spans.findLastIndex(isVisible) + 1);
  if (kept.length === 0) return [];
  kept[0].text = kept[0].text.trimStart();
  kept[kept.length - 1].text = kept[kept.length - 1].text.trimEnd();
  return [{ spans: kept, marker }];
}

/**
 * Parses the HTML subset that users write: line breaks, emphasis, paragraphs, lists and links. Scripts are dropped,
 * and what only looks like a tag ("5 < 6", "<M12>") stays text.
 */
export function parseMarkup(html: string): Paragraph[] {
  const source = withoutInvisible(html);
  const paragraphs: Paragraph[] = [{ spans: [] }];
  const lists: { ordered: boolean; count: number }[] = [];
  let bold = false;
  let italic = false;
  let url: string | undefined;

  const addText = (text: string) => {
    const { spans } = paragraphs.at(-1)!;
    // A paragraph starts with its first visible text.
    if (spans.length === 0 && !text.trim()) return;
    const added = url ? [{ text, url }] : splitLinks(text);
    spans.push(...added.map(span => ({ ...span, ...(bold && { bold }), ...(italic && { italic }) })));
  };
  const nextMarker = () => {
    const list = lists.at(-1);
    return list?.ordered ? `${++list.count}.` : '•';
  };

  let position = 0;
  for (const match of source.matchAll(tag)) {
    const name = match[2].toLowerCase();
    if (!isKnown(name)) continue;
    const opens = match[1] === '';
    addText(decode(source.slice(position, match.index)));
    position = match.index + match[0].length;

    if (name === 'br') addText('\n');
    if (!opens && (name === 'td' || name === 'th')) addText(' ');
    if (name === 'a') url = opens ? linkOf(match[3]) : undefined;
    if (boldTags.test(name)) bold = opens;
    if (italicTags.test(name)) italic = opens;
    if (name === 'ul' || name === 'ol') {
      if (opens) lists.push({ ordered: name === 'ol', count: 0 });
      else lists.pop();
    }
    if (name === 'li') paragraphs.push({ spans: [], marker: opens ? nextMarker() : undefined });
    // An empty paragraph is reused, so that <li><p> keeps its marker.
    else if (blockTags.test(name) && paragraphs.at(-1)!.spans.length > 0) {
      paragraphs.push({ spans: [] });
    }
  }
  addText(decode(source.slice(position)));
  return paragraphs.flatMap(trimmed);
}
