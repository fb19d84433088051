import { expect, test } from '@jest/globals';

import { drawing, drawings } from '.';
import { countryList } from '../../src/constants/countries';
import { images } from '../../src/constants/images';
import { categories } from '../data/categories';
import { seedProducts } from '../data/products';

const fileOf = (uri: string) => uri.split('/').at(-1)!.split('.')[0].toLowerCase();

test('every picture that the app names has been drawn', () => {
  const missing = Object.entries(images).filter(([, { uri }]) => !drawings[fileOf(uri)]);
  expect(missing.map(([key]) => key)).toEqual([]);
});

test('all names lead to a picture, and products and countries to one of their own', () => {
  const addresses = [
    ...Object.values(images).map(({ uri }) => uri),
    ...seedProducts().map(({ image }) => decodeURIComponent(image.replace('?https', ''))),
    ...categories.map(({ cat_img = '' }) => decodeURIComponent(cat_img.replace('?https', ''))),
    'resources/img/homeImages/somethingNew.png',
    'resources/img/banners/.svg',
  ];
  for (const address of addresses) expect(drawing(address)).toMatch(/^<svg [^]*<\/svg>$/);

  const flags = countryList.map(({ flagImage }) => drawing(flagImage.uri));
  expect(flags.filter(flag => flag === drawing('resources/img/countryFlags/zz.jpg'))).toEqual([]);
});
