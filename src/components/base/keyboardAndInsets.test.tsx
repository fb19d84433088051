import { afterEach, describe, expect, jest, test } from '@jest/globals';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { DeviceEventEmitter, Platform, StyleSheet, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { toast } from '@/platform/dialogs';
import { heightPixels, screenHeight } from '@/theme/scaling';
import { CoachMark } from '../coachMarks/CoachMark';
import { coachMarks } from '../coachMarks/marks';
import { DropDownList } from '../inputs/DropDownList';
import { Dialogs } from '../overlays/Dialogs';
import { ModalPopup } from '../overlays/ModalPopup';
import { Sheet } from '../overlays/Sheet';
import { ScreenFrame } from './ScreenFrame';

jest.useFakeTimers();
afterEach(() => {
  keyboard('Hide');
  jest.runOnlyPendingTimers();
  jest.restoreAllMocks();
});

const insets = { top: 40, right: 0, bottom: 30, left: 0 };
const renderOnPhone = (children: ReactNode) =>
  render(<SafeAreaInsetsContext value={insets}>{children}</SafeAreaInsetsContext>);

const keyboard = (change: 'Show' | 'Hide', height = 0) =>
  act(() => {
    for (const when of ['Will', 'Did'])
      DeviceEventEmitter.emit(`keyboard${when}${change}`, { endCoordinates: { height } });
  });

/** The value of a style key on the closest view around a text that sets it. */
function styleAround(text: string, key: string) {
  for (let node = screen.getByText(text).parent; node; node = node.parent) {
    const value = typeof node.type === 'string' && StyleSheet.flatten(node.props.style)?.[key];
    if (typeof value === 'number') return value;
  }
}

// The same keyboard, 300 high from the edge of the screen: Android leaves out the navigation bar.
describe.each<['android' | 'ios', number]>([
  ['android', 270],
  ['ios', 300],
])('on %s', (os, reported) => {
  test.each([
    { name: 'ScreenFrame', Host: ScreenFrame, resting: 0, typing: 270 },
    { name: 'Sheet', Host: Sheet, resting: 30, typing: 300 },
    { name: 'ModalPopup', Host: ModalPopup, resting: 0, typing: 300 },
  ])('$name ends at the keyboard, and returns when it closes', ({ Host, resting, typing }) => {
    jest.replaceProperty(Platform, 'OS', os);
    renderOnPhone(
      <Host {...{ visible: true }}>
        <Text>form</Text>
      </Host>,
    );
    keyboard('Show', reported);
    expect(styleAround('form', 'paddingBottom')).toBe(typing);
    keyboard('Hide');
    expect(styleAround('form', 'paddingBottom')).toBe(resting);
  });
});

test('a screen that opens while the keyboard is up makes room at once', () => {
  keyboard('Show', 270);
  renderOnPhone(
    <ScreenFrame>
      <Text>form</Text>
    </ScreenFrame>,
  );
  expect(styleAround('form', 'paddingBottom')).toBe(270);
});

test('a toast stays above the keyboard', () => {
  renderOnPhone(<Dialogs />);
  keyboard('Show', 270);
  act(() => void toast('Saved'));
  expect(styleAround('Saved', 'bottom')).toBeGreaterThan(300);
  act(() => void jest.runOnlyPendingTimers());
});

test('a drop-down list opens at its box and moves above the keyboard', () => {
  const boxTop = screenHeight - 300;
  const box = { measure: callback => callback(0, 0, 200, 50, 16, boxTop) } as View;
  renderOnPhone(
    <DropDownList
      options={['Bags', 'Tons']}
      textOf={String}
      search="Search unit"
      box={{ current: box }}
      onChoose={() => {}}
      onClosed={() => {}}
    />,
  );
  expect(styleAround('Bags', 'top')).toBe(boxTop);
  keyboard('Show', 270);
  const searchAndTwoRows = 50 + 2 * 44;
  const top = styleAround('Bags', 'top')!;
  expect(top).toBeLessThanOrEqual(screenHeight - 300 - searchAndTwoRows);

  const navigationBar = 48;
  const backdrop = screen.UNSAFE_getAllByType(View).find(({ props }) => props.onLayout)!;
  fireEvent(backdrop, 'layout', { nativeEvent: { layout: { height: screenHeight + navigationBar } } });
  expect(styleAround('Bags', 'top')).toBeCloseTo(top + navigationBar);
});

test.each<['LearningSearchPopup' | 'LearningAccountPopup', number]>([
  ['LearningSearchPopup', 40],
  ['LearningAccountPopup', -30],
])('the coach mark %s follows its control by %i', (mark, shift) => {
  renderOnPhone(<CoachMark mark={mark} />);
  const { title, top } = coachMarks[mark];
  expect(styleAround(title, 'paddingTop')).toBe(heightPixels(top) + shift);
});
