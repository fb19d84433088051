import { beforeEach } from '@jest/globals';

import { type AlertRequest, setDialogHost } from '../src/platform/dialogs';

/** The alerts shown so far, in order. */
export const alerts: AlertRequest[] = [];

beforeEach(() => {
  alerts.length = 0;
  setDialogHost({ alert: request => alerts.push(request), toast: () => {} });
});
