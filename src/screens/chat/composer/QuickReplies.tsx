import { StyleSheet } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';

export function QuickReplies({ onChoose }: { onChoose: (text: string) => void }) {
  const replies = useAppSelector(state => state.inquiryReducer.quickreply);
  if (replies.length === 0) return null;
  return (
    <CustomScrollView style={styles.replies} contentContainerStyle={styles.replyColumn}>
      {replies.map(({ label, value }, index) => (
        <Touch key={index} style={styles.reply} onPress={() => onChoose(value)}>
          <CustomText size={13} weight="Regular" color={colors.darkBlue}>
            {label}
          </CustomText>
        </Touch>
      ))}
    </CustomScrollView>
  );
}

const styles = StyleSheet.create({
  replies: { maxHeight: heightPixels(220) },
  replyColumn: { gap: heightPixels(8), paddingHorizontal: commonLayouts.sideMargin, paddingBottom: heightPixels(12) },
  reply: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: widthPixels(12),
    borderRadius: 8,
    backgroundColor: colors.inputBackground,
  },
});
