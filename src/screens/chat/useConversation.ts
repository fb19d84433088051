import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { apiTimeOut } from '@/constants/responses';
import { useFocus } from '@/hooks/useFocus';
import { useFocusLoad } from '@/hooks/useFocusLoad';
import type { Load } from '@/hooks/useLoad';
import { canRefresh, useRead } from '@/hooks/useRead';
import { useRequest } from '@/hooks/useRequest';
import { useAppSelector, useAppStore } from '@/state';
import { chatUpdated, responseSendLeadChatClearConnectedSellerId } from '@/state/inquiry/slice';
import { isOutage } from '@/state/requests';
import { type ChatIds, type ChatKind, hasConversation } from './kinds';

/**
 * Runs before anything is fetched. `blocked` means that the guard shows something itself, `unauthorized` that it has
 * requested new tokens, which reload the chat.
 */
export type Guard = () => Promise<'passed' | 'blocked' | 'unauthorized' | 'failed'>;

export type Conversation = ReturnType<typeof useConversation>;

/** Without a usable header, a loaded chat has failed. */
const loadStatuses = {
  loading: 'loading',
  blocked: 'empty',
  unauthorized: 'loading',
  loaded: 'failed',
  failed: 'failed',
} as const;

/** Loads a chat on focus and after a token refresh, clears it on blur, and sends its texts. `ids` must not change. */
export function useConversation(kind: ChatKind, ids: ChatIds, guard?: Guard) {
  const navigation = useNavigation();
  const { dispatch, getState } = useAppStore();
  const userid = useAppSelector(state => state.authReducer.profileData?.userid);
  const storedHeader = useAppSelector(state => state.inquiryReducer[kind.header]);
  const wasSent = useAppSelector(state => state.inquiryReducer[kind.sentFlag]);
  const headerRead = useRead();
  const messagesRead = useRead();
  const textRequest = useRequest();
  const [phase, setPhase] = useState<keyof typeof loadStatuses>('loading');
  /** Without this, messages that failed to load would look like an empty conversation. */
  const [lacksMessages, setLacksMessages] = useState(false);
  /** Null while the screen is blurred. `hasPassed` refers to the guard. */
  const currentLoad = useRef<{ hasPassed: boolean }>(null);

  // The id that a send returned must never be used for another lead.
  useEffect(() => {
    if (!kind.isLead) return;
    const forget = () => void dispatch(responseSendLeadChatClearConnectedSellerId());
    forget();
    return forget;
  }, [kind, dispatch]);

  // The refresh may fail, or be dropped.
  useEffect(() => {
    if (phase !== 'unauthorized') return;
    const timer = setTimeout(() => setPhase('failed'), canRefresh(getState()) ? apiTimeOut : 0);
    return () => clearTimeout(timer);
  }, [phase, getState]);

  const currentKey = () => {
    const { connectedSellerId } = getState().inquiryReducer;
    return {
      ...ids,
      userid,
      conversationId: hasConversation(connectedSellerId) ? connectedSellerId : ids.conversationId,
    };
  };

  const getHeaderData = () =>
    headerRead.start(kind.requestHeader(currentKey()), ({ status }) =>
      setPhase(status === 'success' ? 'loaded' : 'failed'),
    );

  const getChats = () => {
    const request = kind.requestMessages(currentKey());
    if (!request) return;
    messagesRead.start(request, result =>
      setLacksMessages(isOutage(result) && getState().inquiryReducer[kind.messages].length === 0),
    );
  };

  const clear = () => {
    currentLoad.current = null;
    headerRead.cancel();
    messagesRead.cancel();
    setPhase('loading');
    setLacksMessages(false);
    [...kind.clears, kind.clearSentFlag].forEach(action => dispatch(action()));
  };

  const enter = async () => {
    clear();
    const thisLoad = { hasPassed: false };
    currentLoad.current = thisLoad;
    const verdict = guard ? await guard() : 'passed';
    if (currentLoad.current !== thisLoad) return;
    if (verdict !== 'passed') return setPhase(verdict);

    thisLoad.hasPassed = true;
    getHeaderData();
    kind.logLoad?.(currentKey());
    getChats();
  };
  const reload = () => void enter();
  useFocus(() => kind.logFocus?.(currentKey()));
  useFocusLoad(reload, clear);

  // The flag, unlike this hook's own request, also covers uploads and what the product picker sends.
  const refresh = useEffectEvent(() => {
    if (!currentLoad.current) return;
    // Cleared during the guard too: while the flag stays set, no later send triggers a refetch.
    dispatch(kind.clearSentFlag());
    if (currentLoad.current.hasPassed) getChats();
  });
  useEffect(() => {
    if (wasSent) refresh();
  }, [wasSent]);

  /** Resolves with false if the text wasn't sent or didn't arrive. */
  const dispatchMessage = async (text: string) => {
    dispatch(chatUpdated(true));
    const request = kind.requestSend(currentKey(), text);
    // The response to a lead's first text brings the conversation's id. Once the chat is left, the store's id may be
    // another lead's.
    const { status } = await textRequest.send(() =>
      currentLoad.current ? kind.requestSend(currentKey(), text) : request,
    );
    return status === 'success';
  };

  // Stacked chats share the store's fields, so a header counts only once this chat's own request has filled it.
  const party = phase === 'loaded' ? kind.otherParty(storedHeader, userid) : undefined;
  const header = phase === 'loaded' && kind.isUsable(storedHeader, party) ? storedHeader : undefined;
  const status = header && !lacksMessages ? 'loaded' : loadStatuses[phase];
  const load: Load = { status, reload };

  const [lastParty, setLastParty] = useState(party);
  if (header && party !== lastParty) setLastParty(party);

  return {
    load,
    header,
    party: header && party,
    /** Stays through a reload, for what is open meanwhile. */
    lastParty,
    userid,
    currentKey,
    dispatchMessage,
    close: () => navigation.isFocused() && navigation.goBack(),
  };
}
