import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { steps } from '../useProductForm';

const looks = {
  done: { backgroundColor: colors.lightPink, borderColor: tones.doneStepBorder, color: colors.tagOrange },
  current: { backgroundColor: colors.cyanBlue, borderColor: colors.cyanBlue, color: colors.white },
  later: { backgroundColor: colors.white, borderColor: colors.inputBorderGrey, color: colors.darkBlue },
};

/** The step indicator. */
export function ChoseDetailServices({ step }: { step: number }) {
  const lookOf = (own: number) => (own === step ? 'current' : own < step ? 'done' : 'later');
  return (
    <View style={styles.row}>
      <ChoseDetail title="Basic Details" look={lookOf(steps.basicDetail)} />
      <ChoseDetail title="Pricing" look={lookOf(steps.pricing)} />
      <ChoseDetail title="Specifications" look={lookOf(steps.specification)} />
    </View>
  );
}

function ChoseDetail({ title, look }: { title: string; look: keyof typeof looks }) {
  const { color, ...chip } = looks[look];
  return (
    <View style={[styles.chip, chip]}>
      <CustomText size={12} weight="Medium" color={color}>
        {title}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: widthPixels(8),
    paddingVertical: heightPixels(12),
    paddingHorizontal: commonLayouts.sideMargin,
  },
  chip: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    height: heightPixels(32),
    borderWidth: 1,
    borderRadius: heightPixels(16),
  },
});
