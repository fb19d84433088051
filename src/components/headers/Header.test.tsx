import { describe, expect, jest, test } from '@jest/globals';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { Header, type HeaderProps } from './Header';

const renderUi = (props: HeaderProps, user_image?: string) => {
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
    renderUi({ title });
    expect(screen.getByRole('heading')).toHaveProp('children', shown);
  });

  test('renders a button for each handler, in order', () => {
    const press = jest.fn();
    renderUi({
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

  test('shows the avatar when there is no back button, even when signed out', () => {
    renderUi({ title: 'home' });
    fireEvent.press(screen.getByRole('button', { name: 'Profile' }));
    expect(buttons()).toEqual(['Profile']);
  });
});
