import { beforeEach, jest } from '@jest/globals';
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import type { ChatHeaderRecord } from '../src/services/inquiry';
import { setProfileData } from '../src/state/auth/slice';
import { appStore } from '../src/state/store';
import { renderRoute } from './render';
import { ok, replies, settle as settleRequests } from './server';
import { resetStore } from './store';

export const [sellerId, buyerId] = [1, 2];

export const header: ChatHeaderRecord = {
  seller_data: { user_id: sellerId, username: 'Rohan' },
  buyer_data: { user_id: buyerId, username: 'Pooja', mobile: '+9122', all_mobile: ['+9122'], location: 'Pune, MH' },
  product_data: { product_id: 9, product_name: 'Pipe', prod_source: 'CATALOG', location: 'Pune' },
  message_data: [{ label: 'Quantity', value: '5 Ton' }],
};

export const headerPaths = {
  inquiry: 'restapi/rfi_details_messagev3/',
  olderInquiry: 'restapi/rfi_details_messagev2/',
  lead: 'lead_header',
  olderLead: 'restapi/lead_details_for_messagev2/',
};

export const goBack = jest.fn();
const navigation = { isFocused: () => true, addListener: () => () => {}, goBack };

beforeEach(() => {
  resetStore();
  goBack.mockClear();
  appStore.dispatch(setProfileData({ userid: sellerId, profile_id: 10 }));
  for (const path of Object.values(headerPaths)) replies[path] = ok(header);
  replies['profile/buylead_balance'] = ok({ is_lead_purchased: true });
});

/** Renders a chat screen for the seller, without waiting for its header. */
export const renderChat = (Screen: ComponentType<never>, params: object) => renderRoute(Screen, params, navigation);

export async function openChat(...chat: Parameters<typeof renderChat>) {
  const view = renderChat(...chat);
  await screen.findByRole('heading', { name: 'Pooja' });
  return view;
}

/** Presses each button as soon as it is there; of two with one name, the one in the sheet. */
export async function tap(...names: string[]) {
  for (const name of names) fireEvent.press((await screen.findAllByRole('button', { name })).at(-1)!);
}

export const settle = () => act(() => settleRequests(150));
