import { beforeEach, expect, jest, test } from '@jest/globals';
import { act, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { useWhatsappReply } from '@/components/contact/useWhatsappReply';
import { LeadPlanPrompt } from '@/components/leads/LeadPlanPrompt';
import { useLeadActions } from '@/components/leads/useLeadActions';
import { useStartSelling } from '@/hooks/useStartSelling';
import { closeScreen, navigationRef, open, startAtHome, targets } from '@/navigation';
import { leadChat } from '@/navigation/targets';
import { hasMeetingPrompt } from '@/push/MeetingPromptHost';
import { useMeetingVerification } from '@/push/useMeetingVerification';
import { useNotificationTap } from '@/screens/notifications/useNotificationTap';
import { renderWithStore } from '../../../test/render';
import { holdReply, ok, receivedAt } from '../../../test/server';
import { resetStore } from '../../../test/store';
import { RootNavigation } from './RootNavigation';

/** What the wishlist screen does in a test: a hook that returns the press. */
let mockUsePress: (...screen: Parameters<typeof closeScreen>) => () => void;
let press: () => void;

jest.mock('./screens', () => {
  const Blank = () => null;
  const Pressed = ({ navigation, route }: { navigation: never; route: never }) => {
    press = mockUsePress(navigation, route);
    return null;
  };
  return { screens: new Proxy({}, { get: (_, name) => (name === 'MyWishlistScreen' ? Pressed : Blank) }) };
});
jest.mock('./HomeNavigation', () => ({ HomeNavigation: () => null }));

const openUrl = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
const go = (move: () => void) => act(async () => void move());
const currentRoute = () => navigationRef.getCurrentRoute()?.name;

async function openWishlist(usePress: typeof mockUsePress) {
  mockUsePress = usePress;
  renderWithStore(
    <>
      <RootNavigation />
      <LeadPlanPrompt />
    </>,
  );
  await go(() => startAtHome());
  await go(() => open(targets.wishlist));
}

beforeEach(() => {
  resetStore();
  openUrl.mockClear();
});

const useLeadPress = () => {
  const { onLeadPress } = useLeadActions();
  return () => onLeadPress({ lead_id: 7 });
};
const useWhatsappPress = () => {
  const requestWhatsapp = useWhatsappReply();
  return () => requestWhatsapp(7);
};

const meetingPath = 'sfa_app/api/component/get_notification_meeting_token_detail.html';
const useMeetingPress = () => {
  const verifyMeeting = useMeetingVerification();
  return () => void verifyMeeting('v1');
};

test.each<[string, typeof mockUsePress, path: string, data: object]>([
  ["a lead's chat", useLeadPress, 'profile/buylead_balance', { is_lead_purchased: true }],
  ['the plan prompt', useLeadPress, 'profile/buylead_balance', { is_lead_purchased: false }],
  ['the registration', () => useStartSelling().startSelling, 'profile/update_profile', {}],
  ['WhatsApp', useWhatsappPress, 'restapi/whatsapp_redirection_url', { redirectUrl: 'https://wa.me/1' }],
  ['the meeting prompt', useMeetingPress, meetingPath, { STATUS: 0, NOTIFICATION_DATA: { status: 'OPEN' } }],
])('%s opens on the screen it was requested from, but not over another', async (_, usePress, path, data) => {
  const hasOpened = () =>
    currentRoute() !== 'MyWishlistScreen' ||
    screen.queryByText('BUY NOW') !== null ||
    hasMeetingPrompt() ||
    openUrl.mock.calls.length > 0;
  await openWishlist(usePress);
  for (const isCovered of [true, false]) {
    const respond = holdReply(path, ok(data, data));
    await go(press);
    await waitFor(() => expect(receivedAt(path)).toHaveLength(isCovered ? 1 : 2));
    if (isCovered) await go(() => open(targets.callLogs));
    await act(respond);
    if (isCovered) expect(currentRoute()).toBe('CallLogsScreen');
    if (isCovered) await go(() => navigationRef.goBack());
    expect(hasOpened()).toBe(!isCovered);
  }
});

const useLeadNotification = () => {
  const { goToScreen } = useNotificationTap();
  return () => goToScreen({ notification_id: 1, data_type: 'cta', type: 'buylead_list', lead_id: 7 });
};

test.each([
  ["the lead's chat opens above", true, false, ['NewChatBuyLeadScreen', 7, false]],
  ['the plan prompt opens above', false, false, ['NewBuyLeadListingScreen', undefined, true]],
  ["the lead's chat doesn't replace one opened from", true, true, ['NewChatBuyLeadScreen', 8, false]],
  ["the plan prompt doesn't cover a chat opened from", false, true, ['NewChatBuyLeadScreen', 8, false]],
])('after a notification, %s the lead inbox', async (_, is_lead_purchased, hasLeft, result) => {
  const respond = holdReply('profile/buylead_balance', ok({ is_lead_purchased }));
  await openWishlist(useLeadNotification);
  await go(press);
  expect(currentRoute()).toBe('NewBuyLeadListingScreen');
  if (hasLeft) await go(() => open(leadChat(8)));
  await act(respond);
  const { name, params } = navigationRef.getCurrentRoute()!;
  expect([name, (params as { leadId?: number })?.leadId, screen.queryByText('BUY NOW') !== null]).toEqual(result);
});

test('leaving a screen takes its plan prompt along', async () => {
  const respond = holdReply('profile/buylead_balance', ok({ is_lead_purchased: false }));
  await openWishlist(useLeadPress);
  await go(press);
  await act(respond);
  expect(screen.getByText('BUY NOW')).toBeTruthy();
  await go(() => open(targets.callLogs));
  expect(screen.queryByText('BUY NOW')).toBeNull();
});

test.each([
  ['in another stack', targets.plans],
  ['in its own stack', targets.callLogs],
])('a screen that closes itself under one %s leaves that one open', async (_, cover) => {
  await openWishlist(
    (...screen) =>
      () =>
        closeScreen(...screen),
  );
  await go(() => open(cover));
  const covering = currentRoute();
  await go(press);
  expect(currentRoute()).toBe(covering);
  await go(() => navigationRef.goBack());
  expect(currentRoute()).toBe('HomeNavigation');
});
