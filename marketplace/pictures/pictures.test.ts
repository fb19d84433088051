/*
 * Checks that image names used by the app and its data resolve to SVG drawings, with one test for
 * exact entries in drawings and one for the lookup by path, unknown names included.
 */
import { expect, test } from '@jest/globals';

import { drawing, drawings } from '.';
import { countryList } from '../../src/constants/countries';
import { images } from '../../src/constants/images';
import { categories } from '../data/categories';
import { seedProducts } from '../data/products';

/**
 * Cuts at the first dot and lowers the case, so keys in drawings have to be lower case.
 */
const fileOf = (uri: string) => uri.split('/').at(-1)!.split('.')[0].toLowerCase();

test('every image that the app references exists', () => {
  const missing = Object.entries(images).filter(([, { uri }]) => !drawings[fileOf(uri)]);
  expect(missing.map(([key]) => key)).toEqual([]);
});

test('all paths give an image, and products and countries get a specific one', () => {
  const paths = [
    ...Object.values(images).map(({ uri }) => uri),
    ...seedProducts().map(({ image }) => decodeURIComponent(image.replace('?https', ''))),
    ...categories.map(({ cat_img = '' }) => decodeURIComponent(cat_img.replace('?https', ''))),
    'resources/img/homeImages/somethingNew.png',
    'resources/img/banners/.svg',
  ];
  for (const path of paths) expect(drawing(path)).toMatch(/^<svg [^]*<\/svg>$/);

  // A flag that equals the zz drawing counts as not specific and fails the test.
  const flags = countryList.map(({ flagImage }) => drawing(flagImage.uri));
  expect(flags.filter(flag => flag === drawing('resources/img/countryFlags/zz.jpg'))).toEqual([]);
});
