import { beforeEach } from '@jest/globals';

import { type AlertRequest, setDialogHost } from '../src/platform/dialogs';

/** The alerts shown so far, in order. */
export const alerts: AlertRequest[] = [];
export const toasts: string[] = [];

beforeEach(() => {
  alerts.length = 0;
  toasts.length = 0;
  setDialogHost({ alert: request => alerts.push(request), toast: ({ text }) => toasts.push(text) });
});
