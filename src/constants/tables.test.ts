import { describe, expect, test } from '@jest/globals';

import { countryFullName, countryList, defaultCountry } from './countries';
import { images } from './images';
import { navigatorNames, screenNames, stacks } from './routes';
import { unites_data, units } from './units';

test('image keys resolve to the right folder and file name', () => {
  const file = (key: keyof typeof images) => images[key].uri.split('/resources/img/')[1];
  expect(file('cart')).toBe('homeImages/cart.png');
  expect(file('LearningSearch')).toBe('homeImages/learningSearch.png');
  expect(file('SwichAsBuyer')).toBe('homeImages/newExploreBuyernew.gif');
  expect(file('call')).toBe('authImages/group_9.png');
  for (const [one, other] of [
    ['user', 'UserNew'],
    ['oval', 'Oval'],
    ['backArrowOutline', 'backArrow'],
    ['setting', 'myproduct'],
  ] as const) {
    expect(images[one]).toEqual(images[other]);
  }
});

test('no screen shares its name with a navigator, and no stack lists a screen twice', () => {
  const navigators: string[] = Object.values(navigatorNames);
  expect(Object.values(screenNames).filter(name => navigators.includes(name))).toEqual([]);
  for (const screens of Object.values(stacks)) expect([...new Set(screens)]).toEqual(screens);
});

describe('countries', () => {
  test('the phone list', () => {
    expect(countryList).toHaveLength(244);
    expect(defaultCountry).toMatchObject({ country: 'IN', countryFullName: 'India', code: '+91' });
    expect(defaultCountry.flagImage.uri).toMatch(/\/resources\/img\/countryFlags\/in\.jpg$/);
    expect(countryList.find(row => row.country === 'CI')?.countryFullName).toBe("Cote D'Ivoire (Ivory Coast)");
    expect(countryList.at(-1)).toMatchObject({ countryFullName: 'Zimbabwe', code: '+263' });
  });

  test('the drop-down includes Turkey and skips an id before Palau', () => {
    expect(countryFullName).toHaveLength(245);
    const id = (country: string) => countryFullName.find(row => row.country === country)?._id;
    expect([id('AF'), id('OM'), id('PW'), id('TR'), id('ZW')]).toEqual(['1', '165', '167', '223', '246']);
  });
});

test('units keep their order and ids', () => {
  expect(units).toHaveLength(35);
  expect(units[34]).toEqual({ _id: '35', label: 'Ctr', value: 'Ctr' });
  const ids = unites_data.map(unit => unit.id);
  expect(ids.slice(0, 9)).toEqual([2, 36, 37, 1, 4, 5, 3, 6, 7]);
  expect([...ids].sort((a, b) => a - b)).toEqual(Array.from({ length: 139 }, (_, index) => index + 1));
  const label = (id: number) => unites_data.find(unit => unit.id === id)?.label;
  expect([label(6), label(42), label(121), label(128)]).toEqual(['Kilogram (Kg)', 'Kilograms (Kgs)', 'Mm', 'Km']);
});
