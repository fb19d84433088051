import type { Ref } from 'react';
import { StyleSheet } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import { Sheet, type SheetHandle } from '@/components/overlays/Sheet';
import {
  CallingRefSheetComponentstaticNumber,
  CallingRefSheetComponentstyles,
} from '@/components/styles/CallingRefSheetComponent.styles';
import { commonLayouts } from '@/theme/scaling';

interface CallingRefSheetComponentProps {
  refRBSheet: Ref<SheetHandle>;
  title: string;
  numberData?: string[];
  /** The sheet stays open. */
  handleCall: (number: string) => void;
}

export const CallingRefSheetComponent = ({
  refRBSheet,
  title,
  numberData,
  handleCall,
}: CallingRefSheetComponentProps) => (
  <Sheet ref={refRBSheet} title={title} height={CallingRefSheetComponentstaticNumber.rbSheetHeight}>
    <CustomScrollView style={CallingRefSheetComponentstyles.scrollContainer}>
      {numberData?.map((number, index) => (
        <Touch key={index} style={styles.row} onPress={() => handleCall(number)}>
          <CustomText style={CallingRefSheetComponentstyles.messageStyle}>
            {index + 1}.{' '}
            <CustomText style={[CallingRefSheetComponentstyles.messageStyle, styles.number]}>{number}</CustomText>
          </CustomText>
        </Touch>
      ))}
    </CustomScrollView>
  </Sheet>
);

const styles = StyleSheet.create({
  row: { minHeight: 48, justifyContent: 'center', paddingHorizontal: commonLayouts.sideMargin },
  number: { textDecorationLine: 'underline' },
});
