/*
 * Compares the app's endpoint paths with the served routes to catch pairs that differ only in the
 * final slash.
 */
import { expect, test } from '@jest/globals';

import { urls } from '../../src/services/endpoints';
import { allRoutes } from '.';

test('no route differs from its endpoint by a trailing slash', () => {
  const served = allRoutes.map(({ name }) => name.split(' ')[1]);
  // The recent search's call appends the slash itself.
  const all = Object.values({ ...urls, POST_RECENT_SERACH: `${urls.POST_RECENT_SERACH}/` });
  // Route names have no leading slash, so it is cut off.
  const paths = all.map(url => new URL(url).pathname.slice(1));
  const twinOf = (path: string) => (path.endsWith('/') ? path.slice(0, -1) : `${path}/`);
  // Comparing with an empty list makes a failure print the offending paths.
  expect(paths.filter(path => served.includes(twinOf(path)))).toEqual([]);
});
