import { expect, jest, test } from '@jest/globals';
import { screen } from '@testing-library/react-native';

import type { Target } from '@/navigation';
import { press, renderScreen } from '../../../test/render';
import { NewPbrSuccessScreen, SuccessScreen } from './SuccessScreens';

const mockMoves: unknown[] = [];
jest.mock('@/navigation/open', () => ({ open: ({ params }: Target) => mockMoves.push(params) }));
const navigation = { goBack: () => mockMoves.push('back') } as never;

test('a posted requirement opens the listing in place of the page', () => {
  renderScreen(
    <SuccessScreen navigation={navigation} route={{ params: { from: 'Pbr', keyword: 'Steel pipe' } } as never} />,
  );
  press('Explore more similar products');
  expect(mockMoves).toEqual(['back', { title: 'Steel pipe', from: 'Pbr' }]);
});

test.each([SuccessScreen, NewPbrSuccessScreen])('without an origin a page only congratulates', Page => {
  renderScreen(<Page navigation={navigation} route={{} as never} />);
  expect(screen.getByRole('heading')).toHaveTextContent('Congratulations!');
  expect(screen.queryByRole('button')).toBeNull();
});
