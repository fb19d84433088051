import { NavigationContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { appStore } from '../src/state/store';

/** What a screen is given that is in front. */
export const navigation = { isFocused: () => true, addListener: () => () => {}, goBack: () => {} } as never;

/** Draws something with the app's store. */
export const draw = (children: ReactNode) => render(<Provider store={appStore}>{children}</Provider>);

/** Draws it as a screen that is in front. */
export const drawScreen = (children: ReactNode) =>
  draw(<NavigationContext value={navigation}>{children}</NavigationContext>);
