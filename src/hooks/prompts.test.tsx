import { beforeEach, expect, jest, test } from '@jest/globals';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';

import { CoachMark } from '@/components/coachMarks/CoachMark';
import { useCoachMark } from '@/components/coachMarks/useCoachMark';
import { UpdateAppComponent } from '@/components/overlays/UpdateAppComponent';
import { auth, setProfileData } from '@/state/auth/slice';
import { home, setVersion } from '@/state/home/slice';
import { press } from '../../test/render';
import { useUpdatePrompt } from './useUpdatePrompt';

const newStore = () => createStore(combineReducers({ authReducer: auth.reducer, homeReducer: home.reducer }));
let store = newStore();
const listeners = { focus: new Set<() => void>(), blur: new Set<() => void>() };
const navigation = {
  isFocused: () => true,
  addListener: (event: keyof typeof listeners, listener: () => void) => {
    listeners[event].add(listener);
    return () => listeners[event].delete(listener);
  },
};

const renderUi = (Screen: () => React.JSX.Element) =>
  render(
    <Provider store={store}>
      <NavigationContext value={navigation as never}>
        <Screen />
      </NavigationContext>
    </Provider>,
  );

beforeEach(async () => {
  store = newStore();
  await AsyncStorage.clear();
});

const searchMark = 'Search for Anything, Anywhere';

test.each([
  ['once per user', 7, true],
  ['but never to an unknown user', undefined, false],
])('a coach mark is shown on first use, %s', async (_, userid, isIntroduced) => {
  const search = jest.fn();
  let introduce!: ReturnType<typeof useCoachMark>['introduce'];
  renderUi(() => {
    const coach = useCoachMark();
    introduce = coach.introduce;
    return <CoachMark {...coach.coachMark} />;
  });
  const use = () => act(async () => introduce('LearningSearchPopup', search));
  act(() => void store.dispatch(setProfileData({ userid } as never)));

  await use();
  expect(search).toHaveBeenCalledTimes(isIntroduced ? 0 : 1);
  if (!isIntroduced) return;
  await act(async () => press(searchMark));
  expect(search).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(searchMark)).toBeNull();
  await use();
  expect(search).toHaveBeenCalledTimes(2);

  act(() => void store.dispatch(setProfileData({ userid: 8 } as never)));
  await use();
  expect(screen.getByText(searchMark)).toBeTruthy();
});

test.each([
  ['1', false],
  ['2', true],
])('an update of severity %s can be dismissed: %s', (severity, isOptional) => {
  renderUi(() => <UpdateAppComponent {...useUpdatePrompt()} />);
  const isShown = () => screen.queryByText('We have a new update!') !== null;
  const back = () => fireEvent(screen.UNSAFE_getByProps({ transparent: true }), 'requestClose');
  expect(isShown()).toBe(false);

  act(
    () =>
      void store.dispatch(
        setVersion({
          current_version: '999.0',
          ov_android_app_upgrade_severity: severity,
          ov_ios_app_upgrade_severity: severity,
        }),
      ),
  );
  expect(isShown()).toBe(true);
  expect(screen.queryByText('Cancel') !== null).toBe(isOptional);
  back();
  expect(isShown()).toBe(!isOptional);
  act(() => [...listeners.blur, ...listeners.focus].forEach(listener => listener()));
  expect(isShown()).toBe(true);
});
