import { expect, test } from '@jest/globals';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';

import { Picture } from './Picture';

test('the fallback replaces an image that is missing or fails to load', () => {
  const fallback = { uri: 'https://pictures.test/fallback.png' };
  const source = { uri: 'https://pictures.test/gone.png' };
  const shown = () => [screen.getByTestId('picture').props.source].flat().map(({ uri }) => uri);
  const fail = () => fireEvent(screen.getByTestId('picture'), 'error', { nativeEvent: { error: 'gone' } });

  const view = render(<Picture testID="picture" source={source} fallback={fallback} />);
  expect(shown()).toEqual([source.uri]);
  fail();
  expect(shown()).toEqual([fallback.uri]);
  fail();
  expect(shown()).toEqual([]);

  view.rerender(<Picture testID="picture" source={{ uri: 'https://pictures.test/next.png' }} fallback={fallback} />);
  expect(shown()).toEqual(['https://pictures.test/next.png']);
  view.rerender(
    <Picture testID="picture" source={{ uri: null }} fallback={{ uri: 'https://pictures.test/other.png' }} />,
  );
  expect(shown()).toEqual(['https://pictures.test/other.png']);

  view.rerender(<Picture testID="picture" source={source} drawing={<View testID="drawing" />} />);
  expect(screen.getByTestId('drawing')).toBeTruthy();
});
