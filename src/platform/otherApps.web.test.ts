import { expect, test } from '@jest/globals';

import { openUrl } from './otherApps.web';

test.each([
  ['https://orvanta.example/7', 'tab https://orvanta.example/7'],
  ['whatsapp://send?phone=%2B9190&text=A%20%26%20B', 'tab https://wa.me/9190?text=A%20%26%20B'],
  ['whatsapp://send?text=Hello', 'tab https://wa.me/?text=Hello'],
  ['tel:+9190', 'link tel:+9190'],
  ['mailto:a@b.example', 'link mailto:a@b.example'],
])('the browser opens %s as %s', async (url, expected) => {
  const opened: string[] = [];
  const createElement = () => ({
    href: '',
    click() {
      opened.push(`link ${this.href}`);
    },
  });
  Object.assign(globalThis, { document: { createElement }, open: (target: string) => opened.push(`tab ${target}`) });
  await openUrl(url);
  expect(opened).toEqual([expected]);
});
