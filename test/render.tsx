import { NavigationContext } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { appStore } from '../src/state/store';

/** What a screen is given that is in front. */
export const navigation = { isFocused: () => true, addListener: () => () => {}, goBack: () => {} } as never;

/** Draws something with the app's store. */
export const renderWithStore = (children: ReactNode) => render(<Provider store={appStore}>{children}</Provider>);

/** Around a hook or a part of a screen that is in front. */
export const FocusedScreen = ({ children }: { children: ReactNode }) => (
  <Provider store={appStore}>
    <NavigationContext value={navigation}>{children}</NavigationContext>
  </Provider>
);

export const renderScreen = (children: ReactNode) => render(<FocusedScreen>{children}</FocusedScreen>);

export const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

export const pressText = (...texts: string[]) => texts.forEach(text => fireEvent.press(screen.getByText(text)));
