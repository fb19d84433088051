import { expect, jest, test } from '@jest/globals';
import { NavigationContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';

import { holdBackKey } from '@/platform/backKey';
import { onNetwork } from '@/platform/network';
import { NoInternetConnectionScreen } from './NoInternetConnectionScreen';

jest.mock('@/platform/network', () => ({ onNetwork: jest.fn(() => () => {}) }));
jest.mock('@/platform/backKey', () => ({ holdBackKey: jest.fn(() => () => {}) }));

test('only a connection closes the offline page', () => {
  const goBack = jest.fn();
  const navigation = {
    goBack,
    isFocused: () => true,
    addListener: () => () => {},
    getParent() {},
    setOptions() {},
  } as never;
  render(
    <NavigationContext value={navigation}>
      <NoInternetConnectionScreen navigation={navigation} route={{} as never} />
    </NavigationContext>,
  );
  const [[report]] = jest.mocked(onNetwork).mock.calls;
  const [[pressBack]] = jest.mocked(holdBackKey).mock.calls;

  pressBack();
  report(false);
  report(null);
  expect(goBack).not.toHaveBeenCalled();
  report(true);
  expect(goBack).toHaveBeenCalledTimes(1);
});
