import { afterEach, beforeEach, describe, expect, jest, test } from '@jest/globals';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactNode, Suspense, use, useState } from 'react';
import { Modal, Platform, Text, View } from 'react-native';

import { alert } from '@/platform/dialogs';
import { pass, press } from '../../../test/render';
import { DropDown } from '../inputs/DropDown';
import { Dialogs } from './Dialogs';
import { ModalPopup } from './ModalPopup';
import { Sheet } from './Sheet';
import { SidePanel } from './SidePanel';
import { UpdateAppComponent } from './UpdateAppComponent';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => {
  pass(1000);
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const isShown = (text: string) => screen.queryByText(text) !== null;
const modalCount = () => screen.UNSAFE_queryAllByType(Modal).length;

const popup = (text: string, visible = true) => (
  <ModalPopup key={text} visible={visible}>
    <Text>{text}</Text>
  </ModalPopup>
);

const sheet = (visible: boolean, children?: ReactNode) => (
  <Sheet key="sheet" visible={visible}>
    <Text>sheet</Text>
    {children}
  </Sheet>
);

const page = (...modals: ReactNode[]) => (
  <>
    {modals}
    <Dialogs />
  </>
);

test.each<[string, ReactNode]>([
  ['sheet', sheet(true)],
  ['popup', popup('first')],
  [
    'side panel',
    <SidePanel key="panel" title="Account" onClose={() => {}}>
      {null}
    </SidePanel>,
  ],
  ['update prompt', <UpdateAppComponent key="update" visible />],
])('a popup waits for an open %s', (_, first) => {
  render(page(first, popup('next')));
  pass(1000);
  expect([modalCount(), isShown('next')]).toEqual([1, false]);
  screen.rerender(page(popup('next')));
  expect([modalCount(), isShown('next')]).toEqual([1, true]);
});

test('a popup opened by a choice waits for the drop-down to fold', () => {
  const dropDown = <DropDown key="unit" data={['Bags']} onChange={() => {}} />;
  render(page(dropDown));
  fireEvent.press(screen.getByRole('combobox'));
  fireEvent.press(screen.getByText('Bags'));
  screen.rerender(page(dropDown, popup('next')));
  expect(isShown('next')).toBe(false);
  pass(300);
  expect([modalCount(), isShown('next')]).toEqual([1, true]);
});

test('modals appear in the order of opening, and one that was withdrawn while waiting is skipped', () => {
  render(page(popup('a'), popup('b', false), popup('c', false), popup('d')));
  screen.rerender(page(popup('a'), popup('b'), popup('c', false), popup('d')));
  screen.rerender(page(popup('a'), popup('b'), popup('c'), popup('d')));
  screen.rerender(page(popup('a'), popup('b'), popup('c')));
  expect(['a', 'b', 'c', 'd'].filter(isShown)).toEqual(['a']);
  screen.rerender(page(popup('b'), popup('c')));
  expect(['a', 'b', 'c', 'd'].filter(isShown)).toEqual(['b']);
});

test('a popup inside a sheet opens above it, takes the alerts, and closes before the sheet does', () => {
  render(page(sheet(true, popup('inner'))));
  act(() => void alert('Failed'));
  expect([isShown('sheet'), isShown('inner')]).toEqual([true, true]);
  const inner = screen.UNSAFE_getAllByType(Modal)[1];
  expect(inner.findAllByProps({ role: 'alertdialog' })).not.toHaveLength(0);

  screen.rerender(page(sheet(false, popup('inner'))));
  expect(modalCount()).toBe(1);
  pass(300);
  expect([modalCount(), isShown('Failed')]).toEqual([1, true]);
  press('OK');
});

test('a modal on a frozen screen holds up neither other modals nor alerts', async () => {
  const never = new Promise<never>(() => {});
  const Freeze = ({ isFrozen }: { isFrozen: boolean }) => (isFrozen ? use(never) : null);
  const covered = (isFrozen: boolean) => (
    <Suspense key="covered">
      <Freeze isFrozen={isFrozen} />
      {sheet(true)}
    </Suspense>
  );
  render(page(covered(false)));
  await act(async () => screen.rerender(page(covered(true), popup('next'))));
  expect(isShown('next')).toBe(true);

  await act(async () => screen.rerender(page(covered(true))));
  act(() => void alert('Failed'));
  press('OK');
  await act(async () => screen.rerender(page(covered(false))));
  expect(isShown('sheet')).toBe(true);
});

describe('a covered screen', () => {
  const Stack = createNativeStackNavigator();
  const navigation = createNavigationContainerRef<Record<'lower' | 'upper', undefined>>();
  const go = (move: () => void) => act(async () => move());
  let setVisible: (isVisible: boolean) => void;

  beforeEach(() => {
    const Lower = () => {
      const [isVisible, set] = useState(false);
      setVisible = set;
      return sheet(isVisible);
    };
    const Upper = () => null;
    render(
      page(
        <NavigationContainer key="app" ref={navigation}>
          <Stack.Navigator>
            <Stack.Screen name="lower" component={Lower} />
            <Stack.Screen name="upper" component={Upper} />
          </Stack.Navigator>
        </NavigationContainer>,
      ),
    );
  });

  test.each([
    ['opened before', () => setVisible(true), () => navigation.navigate('upper')],
    ['opened meanwhile', () => navigation.navigate('upper'), () => setVisible(true)],
  ])('holds up no alert with a sheet %s, and shows it once it is back', async (_, ...steps) => {
    for (const step of steps) await go(step);
    act(() => void alert('Failed'));
    expect([modalCount(), isShown('Failed')]).toEqual([1, true]);
    press('OK');
    await go(() => navigation.goBack());
    expect([modalCount(), isShown('sheet')]).toEqual([1, true]);
  });

  test('lets a closing sheet slide out', async () => {
    await go(() => setVisible(true));
    await go(() => {
      setVisible(false);
      navigation.navigate('upper');
    });
    expect(modalCount()).toBe(1);
    pass(300);
    expect(modalCount()).toBe(0);
  });
});

describe('on iOS', () => {
  beforeEach(() => void jest.replaceProperty(Platform, 'OS', 'ios'));

  test('the next modal is not mounted in the commit that dismisses the last one', () => {
    render(page(popup('first')));
    screen.rerender(page(popup('next')));
    expect(modalCount()).toBe(0);
    pass(100);
    expect(isShown('next')).toBe(true);
  });

  test('whatever opens inside a modal shares its native modal, so that they can unmount together', () => {
    const onChange = jest.fn();
    const form = (
      <ModalPopup visible>
        <DropDown data={['Bags', 'Tons']} search="Search unit" onChange={onChange} />
      </ModalPopup>
    );
    render(page(sheet(true, form)));
    fireEvent.press(screen.getByRole('combobox'));
    fireEvent.changeText(screen.getByPlaceholderText('Search unit'), 'to');
    expect([isShown('Bags'), isShown('Tons')]).toEqual([false, true]);
    act(() => void alert('Failed'));
    expect([modalCount(), isShown('Failed')]).toEqual([1, true]);
    press('OK');
    fireEvent.press(screen.getByText('Tons'));
    pass(400);
    expect(onChange.mock.calls).toEqual([['Tons']]);
    expect(screen.queryByRole('option')).toBeNull();

    screen.rerender(page(sheet(true)));
    expect(screen.queryByRole('combobox')).toBeNull();
    expect([modalCount(), isShown('sheet')]).toEqual([1, true]);
  });

  test("an alert's button acts once the alert is dismissed", () => {
    const onPress = jest.fn();
    render(page(popup('first')));
    act(() => void alert('Delete?', '', [{ text: 'Yes', onPress }]));
    press('Yes');
    expect(onPress).not.toHaveBeenCalled();
    pass(400);
    expect(onPress).toHaveBeenCalledTimes(1);
  });
});

test.each([
  { drag: 'far', distance: 200, time: 1000, draggable: true, closes: true },
  { drag: 'with a flick', distance: 40, time: 20, draggable: true, closes: true },
  { drag: 'a little', distance: 40, time: 1000, draggable: true, closes: false },
  { drag: 'upwards', distance: -200, time: 20, draggable: true, closes: false },
  { drag: 'without being draggable', distance: 200, time: 20, draggable: false, closes: false },
])('a sheet dragged $drag closes: $closes', ({ distance, time, draggable, closes }) => {
  const onClose = jest.fn();
  render(
    <Sheet visible draggable={draggable} onClose={onClose}>
      <Text>content</Text>
    </Sheet>,
  );
  fireEvent(screen.getByText('content'), 'layout', { nativeEvent: { layout: { height: 400 } } });
  pass(300);

  const panel = screen.UNSAFE_getAllByType(View).find(view => view.props.onLayout)?.props;
  const touch = (y: number, at: number) => ({
    touchHistory: {
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: at,
      touchBank: [
        {
          touchActive: true,
          currentTimeStamp: at,
          currentPageX: 0,
          previousPageX: 0,
          currentPageY: y,
          previousPageY: 0,
        },
      ],
    },
  });
  act(() => {
    panel.onResponderGrant?.(touch(0, 0));
    panel.onResponderMove?.(touch(distance, time));
    panel.onResponderRelease?.(touch(distance, time));
  });
  expect(onClose).toHaveBeenCalledTimes(closes ? 1 : 0);
});
