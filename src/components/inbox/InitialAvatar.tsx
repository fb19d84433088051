import { View } from 'react-native';

import { colors } from '@/theme/colors';
import { paleAvatarColors } from '@/theme/palettes';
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

const companyColors = new Map<string, string>();

/** Random, but the same for all rows of a company, and when the list reloads. */
function colorOf(company: string) {
  const color = companyColors.get(company) ?? getRandomColor();
  companyColors.set(company, color);
  return color;
}

export function InitialAvatar({ name, shape = 'round', size, color }: InitialAvatarProps) {
  const isRound = shape === 'round';
  const company = typeof name === 'string' ? name : '';
  const [initial = ''] = company;
  if (isRound && !initial) return null;

  const side = widthPixels(size ?? (isRound ? 48 : 32));
  const backgroundColor = color ?? colorOf(company);
  return (
    <View
      aria-hidden
      style={[
        isRound ? styles.reciveEnquiryChatContainer : styles.avtarImageStyle,
        { width: side, height: side, backgroundColor },
      ]}
    >
      <CustomText
        style={[
          styles.reciveEnquiryChatText,
          !isRound && { fontSize: scaledFont(16) },
          paleAvatarColors.includes(backgroundColor) && { color: colors.darkBlue },
        ]}
      >
        {isRound ? initial : initial.toUpperCase()}
      </CustomText>
    </View>
  );
}
