import { StyleSheet } from 'react-native';

import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { BlueGradient, Markup } from './Bubble';

export const FullRequirementWithinChat = ({ message }: { message?: string }) =>
  !!message && (
    <BlueGradient style={styles.card}>
      <Markup text={message} isOnBlue />
    </BlueGradient>
  );

const styles = StyleSheet.create({
  card: {
    marginHorizontal: commonLayouts.sideMargin,
    marginVertical: heightPixels(12),
    padding: widthPixels(16),
    borderRadius: 10,
  },
});
