import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { SendButton } from '../parts/SendButton';
import { InputBox } from './InputBox';

const suggestions = [
  { _id: '1', suggestion: 'Please Call' },
  { _id: '2', suggestion: 'When can we talk?' },
  { _id: '3', suggestion: 'Share more details' },
];

interface TypeButtonProps {
  multiline: boolean;
  dispatchMessage: (text: string) => Promise<boolean>;
}

/** The composer of the older chats. The text stays in the field until the service has accepted it. */
export function TypeButton({ multiline, dispatchMessage }: TypeButtonProps) {
  const [text, setText] = useState('');
  /** Still in the field, but sent already: only what follows is new. */
  const pending = useRef<string[]>([]);

  const send = async () => {
    const sent = pending.current.join('');
    const unsent = text.startsWith(sent) ? text.slice(sent.length) : text;
    if (unsent === '') return;
    pending.current.push(unsent);
    const hasArrived = await dispatchMessage(unsent);
    pending.current.splice(pending.current.indexOf(unsent), 1);
    if (hasArrived) setText(current => (current.startsWith(unsent) ? current.slice(unsent.length) : current));
  };

  return (
    <View style={styles.bar}>
      <MsgSuggestionDataServices sendMessage={message => void dispatchMessage(message)} />
      <View style={styles.row}>
        <InputBox multiline={multiline} placeholder="Type your message" value={text} onChangeText={setText} />
        <SendButton onPress={() => void send()} />
      </View>
    </View>
  );
}

type SendMessage = (message: string) => void;

const MsgSuggestionDataServices = ({ sendMessage }: { sendMessage: SendMessage }) => (
  <CustomScrollView horizontal contentContainerStyle={styles.chips}>
    {suggestions.map(({ _id, suggestion }) => (
      <MsgSuggestionData key={_id} message={suggestion} sendMessage={sendMessage} />
    ))}
  </CustomScrollView>
);

const MsgSuggestionData = ({ message, sendMessage }: { message: string; sendMessage: SendMessage }) => (
  <Touch style={styles.chip} onPress={() => sendMessage(message)}>
    <CustomText size={12} weight="Medium" color={colors.blue}>
      {message}
    </CustomText>
  </Touch>
);

const styles = StyleSheet.create({
  bar: {
    gap: heightPixels(10),
    paddingVertical: heightPixels(10),
    borderTopWidth: 1,
    borderColor: colors.borderGrey,
    backgroundColor: colors.white,
  },
  chips: { gap: widthPixels(8), paddingHorizontal: widthPixels(12) },
  chip: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: widthPixels(12),
    borderWidth: 1,
    borderRadius: 18,
    borderColor: colors.containsBlue,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(12), paddingHorizontal: widthPixels(12) },
});
