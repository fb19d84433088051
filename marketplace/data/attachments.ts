/*
 * Generates sample files in memory, so that seeded messages have real attachments to open.
 * `seedUploads` gives the contents and `seededFile` the matching record, and both rely on the
 * order of `rows`.
 */
import { ownHost } from './urls';

export interface Upload {
  type: string;
  content: Uint8Array;
}

/** An uploaded file. Its content is served at `url`. */
export interface SentFile {
  /**
   * The file's position in the list of uploads, counted from 1.
   */
  id: number;
  name: string;
  type: string;
  size: number;
  url: string;
}

/** A one-page PDF with a line of text. Viewers rebuild the missing cross-reference table. */
function pdf(line: string): Upload {
  // The line goes in unescaped, so it must not hold backslashes or unpaired parentheses. It should
  // be plain ASCII, because the length below counts characters, not bytes.
  const stream = `BT /F1 16 Tf 60 780 Td (${line}) Tj ET`;
  // Objects are numbered by position and refer to each other by number, so their order is fixed.
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    '<</Type/Pages/Kids[3 0 R]/Count 1>>',
    '<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>',
    `<</Length ${stream.length}>>\nstream\n${stream}\nendstream`,
    '<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>',
  ].map((object, index) => `${index + 1} 0 obj\n${object}\nendobj`);
  const content = ['%PDF-1.4', ...objects, 'trailer\n<</Root 1 0 R>>', '%%EOF'].join('\n');
  return { type: 'application/pdf', content: Buffer.from(content) };
}

/** Three seconds of a soft tone, as 8-bit mono WAV. */
function tone(): Upload {
  const rate = 8000;
  // Unsigned 8-bit audio is silent at 128; the wave swings between 108 and 148.
  const samples = Buffer.alloc(3 * rate).map((_, index) => 128 + 20 * Math.sin((2 * Math.PI * 440 * index) / rate));
  const uint32 = (...values: number[]) => Buffer.from(Uint32Array.from(values).buffer);
  // The 36 counts the header bytes after the size field: 8 + 20 + 4 + 4. The two hexadecimal
  // values each pack two 16-bit fields, lower one first.
  const content = Buffer.concat([
    Buffer.from('RIFF'),
    uint32(36 + samples.length),
    Buffer.from('WAVEfmt '),
    uint32(16, 0x1_0001, rate, rate, 0x8_0001),
    Buffer.from('data'),
    uint32(samples.length),
    samples,
  ]);
  return { type: 'audio/wav', content };
}

/**
 * Append new files at the end: inserting one shifts the ids of those after it.
 */
const rows = {
  drawing: ['site-plan.pdf', pdf('Reddy Infra Projects: scaffolding for towers A and B')],
  pipeQuotation: ['quotation.pdf', pdf('Deshpande Steel Tubes: 1,200 scaffolding pipes at Rs 800')],
  boltQuotation: ['quotation.pdf', pdf('3,000 hex bolts M12 at Rs 9.20')],
  voiceNote: ['20260105T101500000Z.mp3', tone()],
} satisfies Record<string, [name: string, upload: Upload]>;

export const seedUploads = () => Object.values(rows).map(([, upload]) => upload);

/**
 * The voice note is fourth, so its id is 4. This fits only if the uploads begin with
 * `seedUploads()`.
 */
export function seededFile(key: keyof typeof rows): SentFile {
  const [name, { type, content }] = rows[key];
  const id = Object.keys(rows).indexOf(key) + 1;
  return { id, name, type, size: content.length, url: `${ownHost}uploads/${id}` };
}
