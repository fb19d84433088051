import { jest } from '@jest/globals';
import { NavigationContext } from '@react-navigation/native';
import { act, configure, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType, ReactNode } from 'react';
import { Provider } from 'react-redux';

import { appStore } from '../src/state/store';

// On a cold cache, the modules that a first render loads block the test for seconds.
configure({ asyncUtilTimeout: 20_000 });

/** The `navigation` prop of a focused screen. */
export const navigation = { isFocused: () => true, addListener: () => () => {}, goBack: () => {} } as never;

export const renderWithStore = (children: ReactNode) => render(<Provider store={appStore}>{children}</Provider>);

/** Wrapper for hooks and components that need the store and a focused screen. */
export const FocusedScreen = ({ children }: { children: ReactNode }) => (
  <Provider store={appStore}>
    <NavigationContext value={navigation}>{children}</NavigationContext>
  </Provider>
);

export const renderScreen = (children: ReactNode) => render(<FocusedScreen>{children}</FocusedScreen>);

/** Renders a screen with the props and the context that its navigator would give it. */
export function renderRoute(Screen: ComponentType<never>, params?: object, navigator: object = navigation) {
  const Untyped = Screen as ComponentType<{ route: object; navigation: object }>;
  return renderWithStore(
    <NavigationContext value={navigator as never}>
      <Untyped route={{ params }} navigation={navigator} />
    </NavigationContext>,
  );
}

/** Advances the fake timers. */
export const pass = (milliseconds: number) => act(() => void jest.advanceTimersByTime(milliseconds));

export const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

export const pressText = (...texts: string[]) => texts.forEach(text => fireEvent.press(screen.getByText(text)));
