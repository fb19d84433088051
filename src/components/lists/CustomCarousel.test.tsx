import { beforeEach, expect, jest, test } from '@jest/globals';
import { NavigationContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { View } from 'react-native';

import { CustomText } from '../base/CustomText';
import { CustomCarousel } from './CustomCarousel';

const placeAt = (top: number) =>
  jest.spyOn(View.prototype, 'measure').mockImplementation(callback => callback(0, 0, 360, 200, 0, top));

beforeEach(() => void placeAt(100));

test('autoplay loops, and restarts when the data changes', () => {
  jest.useFakeTimers();
  const settled: number[] = [];
  const carousel = (data: { _id: string }[]) => (
    <CustomCarousel
      data={data}
      autoPlay
      autoPlayInterval={2500}
      onSettle={index => settled.push(index)}
      renderItem={({ item }) => <CustomText>{item._id}</CustomText>}
    />
  );
  const banners = [{ _id: 'a' }, { _id: 'b' }];
  const view = render(carousel(banners));
  const advance = () => act(() => void jest.advanceTimersByTime(3100));
  for (let i = 0; i < 3; i++) advance();
  expect(settled).toEqual([1, 0, 1]);

  view.rerender(carousel([...banners, { _id: 'c' }]));
  for (let i = 0; i < 3; i++) advance();
  expect(settled.slice(3)).toEqual([1, 2, 0]);

  view.unmount();
  advance();
  expect(settled).toHaveLength(6);
});

test.each([-300, 5000])('autoplay waits while the carousel is out of view at %d', top => {
  jest.useFakeTimers();
  const onSettle = jest.fn();
  placeAt(top);
  render(
    <CustomCarousel data={[{ _id: 'a' }, { _id: 'b' }]} autoPlay onSettle={onSettle} renderItem={() => <View />} />,
  );
  act(() => void jest.advanceTimersByTime(10_000));
  expect(onSettle).not.toHaveBeenCalled();
  placeAt(100);
  act(() => void jest.advanceTimersByTime(2000));
  expect(onSettle.mock.calls).toEqual([[1]]);
});

test.each(['before', 'after'])('autoplay pauses on a screen that is covered %s the slides arrive', when => {
  jest.useFakeTimers();
  const listeners: Record<string, () => void> = {};
  const navigation = {
    addListener: (event: string, listener: () => void) => (listeners[event] = listener),
    isFocused: () => when === 'after',
  };
  const settled: number[] = [];
  render(
    <NavigationContext value={navigation as never}>
      <CustomCarousel
        data={[{ _id: 'a' }, { _id: 'b' }]}
        autoPlay
        autoPlayInterval={2500}
        onSettle={index => settled.push(index)}
        renderItem={({ item }) => <CustomText>{item._id}</CustomText>}
      />
    </NavigationContext>,
  );
  const wait = () => act(() => void jest.advanceTimersByTime(10_000));
  if (when === 'after') act(() => listeners.blur());
  wait();
  expect(settled).toEqual([]);
  act(() => listeners.focus());
  wait();
  expect(settled.slice(0, 3)).toEqual([0, 1, 0]);
});
