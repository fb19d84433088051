import { RichText } from '@/components/base/RichText';
import { colors } from '@/theme/colors';
import { tones } from '@/theme/tones';

/** `type` is "s" in the other party's dark bubble, "r" in the user's own and "d" in the card. */
export const HighlightUrls = ({ text, type }: { text: string; type: 's' | 'r' | 'd' }) => (
  <RichText
    plain
    text={text}
    size={type === 'd' ? 13 : 14}
    color={type === 's' ? colors.white : tones.chatText}
    linkColor={type === 's' ? colors.lightBlue : undefined}
  />
);
