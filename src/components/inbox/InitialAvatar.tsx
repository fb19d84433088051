import { useState } from 'react';
import { View } from 'react-native';

import { scaledFont, widthPixels } from '@/theme/scaling';
import { getRandomColor } from '@/utils/status';
import { CustomText } from '../base/CustomText';
import { Messagestyles as styles } from './Message.styles';

interface InitialAvatarProps {
  name?: string | null;
  /** The round one keeps the initial's case and is left out without a name; the square one capitalises and stays. */
  shape?: 'round' | 'square';
  /** In design units: 48 for round, 32 for square. */
  size?: number;
  /** Replaces the random colour. */
  color?: string;
}

/** A company's initial, on a random colour that lasts as long as the name does. */
export const InitialAvatar = (props: InitialAvatarProps) => <Avatar key={props.name} {...props} />;

function Avatar({ name, shape = 'round', size, color }: InitialAvatarProps) {
  const [randomColor] = useState(getRandomColor);
  const isRound = shape === 'round';
  const [initial = ''] = typeof name === 'string' ? name : '';
  if (isRound && !initial) return null;

  const side = widthPixels(size ?? (isRound ? 48 : 32));
  return (
    <View
      aria-hidden
      style={[
        isRound ? styles.reciveEnquiryChatContainer : styles.avtarImageStyle,
        { width: side, height: side, backgroundColor: color ?? randomColor },
      ]}
    >
      <CustomText style={[styles.reciveEnquiryChatText, !isRound && { fontSize: scaledFont(16) }]}>
        {isRound ? initial : initial.toUpperCase()}
      </CustomText>
    </View>
  );
}
