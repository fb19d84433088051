import { expect, test } from '@jest/globals';

import { openUrl } from './otherApps.web';

const page = { top: globalThis, chrome: {} };
const phoneFrame = { top: {}, chrome: {} };

test.each([
  ['https://orvanta.example/7', page, 'tab https://orvanta.example/7'],
  ['whatsapp://send?phone=%2B9190&text=A%20%26%20B', page, 'tab https://wa.me/9190?text=A%20%26%20B'],
  ['whatsapp://send?text=Hello', page, 'tab https://wa.me/?text=Hello'],
  ['tel:+9190', page, 'link tel:+9190'],
  ['tel:+9190', phoneFrame, '_blank link tel:+9190'],
  ['mailto:a@b.example', phoneFrame, '_blank link mailto:a@b.example'],
])('%s opens as expected', async (url, place, expected) => {
  const opened: string[] = [];
  const createElement = () => ({
    href: '',
    target: '',
    click() {
      opened.push(`${this.target} link ${this.href}`.trim());
    },
  });
  const open = (target: string) => {
    opened.push(`tab ${target}`);
    return {};
  };
  Object.assign(globalThis, { ...place, document: { createElement }, open });
  await openUrl(url);
  expect(opened).toEqual([expected]);
});
