import type { Ref } from 'react';
import { StyleSheet } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Sheet, type SheetHandle } from '@/components/overlays/Sheet';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, screenHeight } from '@/theme/scaling';

interface ViewFullRequirementRefSheetProps {
  refRBSheet: Ref<SheetHandle>;
  title?: string;
  message: string;
}

/** @public No control opens it yet. */
export const ViewFullRequirementRefSheet = ({
  refRBSheet,
  title = 'Inquiry Details',
  message,
}: ViewFullRequirementRefSheetProps) => (
  <Sheet ref={refRBSheet} title={title} height={screenHeight / 2}>
    <CustomScrollView contentContainerStyle={styles.content}>
      <CustomText size={14} weight="Regular" color={colors.cyanBlue} style={styles.message}>
        {message}
      </CustomText>
    </CustomScrollView>
  </Sheet>
);

const styles = StyleSheet.create({
  content: { paddingHorizontal: commonLayouts.sideMargin, paddingBottom: 100 },
  message: { marginBottom: heightPixels(20) },
});
