/*
 * Drives seller screens against the local marketplace server, with the app's own store and
 * sign-in. Importing it also registers the hooks that start and stop the server, and clears the
 * store, the server's control state and the navigation mocks before each test. A test usually
 * signs in, opens a screen, acts on it by label, and then checks the screen or the requests that
 * the server received.
 */
import { beforeEach, expect, jest } from '@jest/globals';
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import type { Rule } from '../marketplace/control';
import { authServices } from '../src/services/auth';
import { signInWith } from '../src/services/signIn';
import { setProfileData } from '../src/state/auth/slice';
import { appStore } from '../src/state/store';
import { market } from './market';
import { renderRoute } from './render';
import { resetStore } from './store';

export const navigation = {
  isFocused: () => true,
  addListener: () => () => {},
  goBack: jest.fn(),
  navigate: jest.fn(),
  replace: jest.fn(),
};

beforeEach(() => {
  resetStore();
  market.control.reset();
  // The mocks are shared by the whole test file, so their recorded calls must not carry over.
  [navigation.goBack, navigation.navigate, navigation.replace].forEach(mock => mock.mockClear());
});

/** Signs the app's store in to the local marketplace. */
export async function signInAs(mobile: string) {
  const { profile } = await signInWith(authServices.verifyOtp({ mobile, email: '', otp: '1234' }));
  appStore.dispatch(setProfileData(profile!));
}

export const openScreen = (Screen: ComponentType<never>, params?: object) => renderRoute(Screen, params, navigation);

export const sentTo = (path: string, method = 'POST') =>
  market.control.requestsTo(path).filter(request => request.method === method);

/** Overrides the next response of a path. */
export const once = (method: string, path: string, rule: Omit<Rule, 'match'>) =>
  market.control.addRule({ match: { method, path }, times: 1, ...rule });
/**
 * A rule to pass to once: the failure is reported by status_code in the body.
 */
export const busy = { response: { body: { status_code: 500, msg: 'Service busy' } } };

// These wait on counts: jest takes seconds to format an element for each failed attempt.
export const idle = () => waitFor(() => expect(screen.queryAllByLabelText('Loading').length).toBe(0));
export const gone = (text: string) => waitFor(() => expect(screen.queryAllByText(text).length).toBe(0));

/**
 * Pass a narrower scope when a label occurs more than once on the screen.
 */
export const type = (label: string, text: string, scope: Pick<typeof screen, 'getByLabelText'> = screen) =>
  fireEvent.changeText(scope.getByLabelText(label), text);

/** Picks a drop-down's option and waits for its list to close. */
export async function choose(label: string, option: string) {
  fireEvent.press(await screen.findByRole('combobox', { name: label }));
  fireEvent.press(await screen.findByRole('option', { name: option }));
  // Without this wait, a following choose could find an option in the list that is still closing.
  await waitFor(() => expect(screen.queryAllByRole('option').length).toBe(0));
}
