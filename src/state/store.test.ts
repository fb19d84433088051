import { expect, test } from '@jest/globals';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';

import { clearmarkFulfillOrDeleteResponse, markFulfillOrDeleteResponse } from './account/slice';
import { setOtpOkResponse } from './auth/slice';
import { setMisscall, setMisscallCount } from './home/slice';
import { clearProductListData } from './product/slice';
import { appStore } from './store';

test('only saved fields are persisted, and no tokens', async () => {
  appStore.dispatch(setMisscall([{ sender_name: 'Asha' }]));
  appStore.dispatch(setMisscallCount(1));
  appStore.dispatch(setOtpOkResponse({ access_token: 'SECRET', refresh_token: 'SECRET' }));
  await waitFor(async () => {
    const saved = JSON.stringify(await AsyncStorage.multiGet(['persist:homeConfig', 'persist:authConfig']));
    expect(saved).toMatch(/missCallCount.*refressTimeStamp/);
    expect(saved).not.toMatch(/Asha|SECRET/);
  });
});

test.each([clearmarkFulfillOrDeleteResponse, clearProductListData])(
  'actions that share a type clear both slices',
  clear => {
    appStore.dispatch(markFulfillOrDeleteResponse('Deleted'));
    appStore.dispatch(clear());
    expect(appStore.getState().accountReducer.markFulfillOrDeleteResponse).toBe('');
  },
);
