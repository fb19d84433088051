import { afterEach, expect, jest, test } from '@jest/globals';
import { NavigationContext } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Animated, StyleSheet } from 'react-native';

import { endlessMotion } from './endlessMotion';

const Blinking = endlessMotion({
  property: 'opacity',
  from: 1,
  steps: [
    [1, 3000],
    [0, 200],
    [1, 800],
  ],
});

afterEach(() => void jest.restoreAllMocks());

test('follows its keyframes, and only while the screen has focus', () => {
  jest.useFakeTimers();
  // The native driver doesn't run in tests.
  const { timing } = Animated;
  jest
    .spyOn(Animated, 'timing')
    .mockImplementation((value, config) => timing(value, { ...config, useNativeDriver: false }));
  const listeners: Record<string, () => void> = {};
  const navigation = { addListener: (event: string, listener: () => void) => void (listeners[event] = listener) };
  render(
    <NavigationContext value={navigation as never}>
      <Blinking>{null}</Blinking>
    </NavigationContext>,
  );
  const opacityAfter = (ms: number) => {
    act(() => void jest.advanceTimersByTime(ms));
    return Number(JSON.stringify(StyleSheet.flatten(screen.root.props.style).opacity));
  };

  expect(opacityAfter(2900)).toBe(1);
  expect(opacityAfter(700)).toBeCloseTo(0.5, 1);
  act(listeners.blur);
  expect(opacityAfter(1000)).toBeCloseTo(0.5, 1);
  act(listeners.focus);
  expect(opacityAfter(4000 + 3600)).toBeCloseTo(0.5, 1);
});
