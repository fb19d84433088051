import { beforeEach } from '@jest/globals';

import { type AlertRequest, setDialogHost } from '../src/platform/dialogs';

/** What the app has told or asked the user, in its order. */
export const alerts: AlertRequest[] = [];

beforeEach(() => {
  alerts.length = 0;
  setDialogHost({ alert: request => alerts.push(request), toast: () => {} });
});
