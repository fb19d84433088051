import { expect, test } from '@jest/globals';

import { parseMarkup, type Span, splitLinks } from './markup';

const write = ({ text, bold, italic, url }: Span) =>
  [bold && '*', italic && '_', url ? `[${text}](${url})` : text, italic && '_', bold && '*'].filter(Boolean).join('');

test.each([
  ['one<br>two<BR/>three', ['one\ntwo\nthree']],
  ['a <b>bold <i>move</i></b>!', ['a *bold **_move_*!']],
  ['<p>First</p>\n <p class="x"> Second </p>', ['First', 'Second']],
  ['Sizes:<ol><li>20</li><li><p>25</p></li></ol><ul><li>GI</li></ul>End', ['Sizes:', '1. 20', '2. 25', '• GI', 'End']],
  ['<a href="https://a.example/?x=1&amp;y=2">list</a> here', ['[list](https://a.example/?x=1&y=2) here']],
  ['see http://a.example now', ['see [http://a.example](http://a.example) now']],
  ['<a href="javascript:alert(1)">press</a>', ['press']],
  ['a<script>alert("<b>")</script>b<img src=x onerror=alert(1)><STYLE>p{}</style >', ['ab']],
  ['Pipe <head 5 mm and <style A, <!-- sizes', ['Pipe <head 5 mm and <style A, <!-- sizes']],
  ['5 < 6 and 7 > 3, bolt <M12>', ['5 < 6 and 7 > 3, bolt <M12>']],
  ['&lt;b&gt; &#8377;5 &#x41; R&D &constructor; &#99999999;', ['<b> ₹5 A R&D &constructor; &#99999999;']],
  ['<p> </p>', []],
])('parses %s', (html, expected) => {
  const paragraphs = parseMarkup(html).map(({ marker, spans }) => [marker, spans.map(write).join('')].join(' ').trim());
  expect(paragraphs).toEqual(expected);
});

test.each([' <p>', '<!--', '<style ', '<!--a--><head>'])('parses 300 KB of "%s" in linear time', piece => {
  const start = performance.now();
  parseMarkup(piece.repeat(300_000 / piece.length));
  expect(performance.now() - start).toBeLessThan(2000);
});

test('a URL in plain text ends at the next white space, and tags stay text', () => {
  expect(splitLinks('<b>Pipe\nhttps://a.example/p?id=1, thanks').map(write)).toEqual([
    '<b>Pipe\n',
    '[https://a.example/p?id=1,](https://a.example/p?id=1,)',
    ' thanks',
  ]);
});
