import { type RefObject, useState } from 'react';
import { StyleSheet } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { RadioList } from '@/components/inputs/RadioList';
import { Sheet, type SheetHandle } from '@/components/overlays/Sheet';
import { colors } from '@/theme/colors';
import { commonLayouts, screenHeight } from '@/theme/scaling';
import { SheetButtons } from '../parts/SheetButtons';

const labels = [
  'Important',
  'Contacted',
  'Follow Up',
  'Deal Done',
  'Negotiation',
  'Quotation Shared',
  'No requirement',
  'Not responded',
  'Not Contactable',
].map(label => ({ label, value: label }));

interface LabelSheetProps {
  ref: RefObject<SheetHandle | null>;
  onApply: (label: string) => void;
}

/** The choice survives dismissing the sheet; both buttons reset it. */
export function LabelSheet({ ref, onApply }: LabelSheetProps) {
  const [chosen, setChosen] = useState('');

  const close = () => {
    setChosen('');
    ref.current?.close();
  };
  const apply = () => {
    if (chosen) onApply(chosen);
    close();
  };

  return (
    <Sheet ref={ref} draggable title="Add Labels" height={screenHeight / 1.7} duration={300}>
      <CustomScrollView contentContainerStyle={styles.labels}>
        <RadioList options={labels} chosen={chosen} onChoose={setChosen} color={colors.tagOrange} rowHeight={38} />
      </CustomScrollView>
      <SheetButtons
        buttons={[
          { title: 'Cancel', onPress: close },
          { title: 'Apply', onPress: apply },
        ]}
      />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  labels: { paddingHorizontal: commonLayouts.sideMargin },
});
