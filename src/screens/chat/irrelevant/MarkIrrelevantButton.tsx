import { StyleSheet } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import { colors } from '@/theme/colors';
import type { MarkIrrelevant } from './useMarkIrrelevant';

/** `isBar` spans the screen, without rounded corners. */
export const MarkIrrelevantButton = ({ flow, isBar }: { flow: MarkIrrelevant; isBar?: boolean }) => (
  <Touch
    disabled={flow.isPending}
    style={[styles.button, !isBar && styles.rounded]}
    onPress={flow.onMarkIrrelevantPressed}
  >
    <CustomText size={14} weight="Medium" color={colors.white}>
      Mark Irrelevant
    </CustomText>
  </Touch>
);

const styles = StyleSheet.create({
  button: { minHeight: 44, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.black },
  rounded: { borderRadius: 6 },
});
