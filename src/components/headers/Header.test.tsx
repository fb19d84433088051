import { describe, expect, jest, test } from '@jest/globals';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { Header, type HeaderProps } from './Header';

const draw = (props: HeaderProps, user_image?: string) => {
  const store = createStore(() => ({ authReducer: { profileData: user_image ? { user_image } : null } }));
  return render(
    <Provider store={store}>
      <Header {...props} />
    </Provider>,
  );
};
const buttons = () =>
  screen.getAllByRole('button').map(button => button.props['aria-label'] ?? button.props.accessibilityLabel);

describe('Header', () => {
  test.each([
    ['steel PIPE', 'Steel Pipe'],
    ['two  blanks', 'Two  Blanks'],
    ['Manage MOQs', 'Manage MOQs'],
  ])('shows the title "%s" as "%s"', (title, shown) => {
    draw({ title });
    expect(screen.getByRole('heading')).toHaveProp('children', shown);
  });

  test('draws the buttons that the screen handles, in their order', () => {
    const press = jest.fn();
    draw({
      onWishListPress: press,
      onAddBulkProductPress: press,
      onFeatureProductFilterPress: press,
      onFilterPress: press,
      onOptionDotPress: press,
      onBuyLeadPlanPress: press,
      onCallPress: press,
      onCartPress: press,
      onNotificationPress: press,
      onSearchPress: press,
      onBackPress: press,
    });
    expect(buttons()).toEqual([
      'Back',
      'Search',
      'Notifications',
      'Cart',
      'Call',
      'Current Plan : Free',
      'More options',
      'Filter',
      'Product type',
      'Add bulk products',
      'Wishlist',
    ]);
    screen.getAllByRole('button').forEach(button => fireEvent.press(button));
    expect(press).toHaveBeenCalledTimes(11);
  });

  test('shows the avatar without a way back, also when nobody is signed in', () => {
    draw({ title: 'home' });
    fireEvent.press(screen.getByRole('button', { name: 'Profile' }));
    expect(buttons()).toEqual(['Profile']);
  });
});
