import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { sellerHomeStyles as shared } from '../styles';

interface PagerProps {
  /** From 0. */
  page: number;
  pageCount: number;
  onChange: (page: number) => void;
}

const arrow = { size: widthPixels(14), color: colors.textBlue };
const text = { size: 12, weight: 'Medium', color: colors.textBlue } as const;

export const Pager = ({ page, pageCount, onChange }: PagerProps) => (
  <View style={[shared.row, shared.centred, styles.pager]}>
    {page > 0 && (
      <Touch hitSlop={12} style={[shared.row, styles.previous]} onPress={() => onChange(page - 1)}>
        <ArrowLeft {...arrow} />
        <CustomText {...text}>Previous</CustomText>
      </Touch>
    )}
    <View role="tablist" style={shared.row}>
      {Array.from({ length: pageCount }, (_, index) => (
        <Touch
          key={index}
          role="tab"
          label={`Page ${index + 1}`}
          aria-selected={index === page}
          hitSlop={4}
          style={[styles.dot, index === page && styles.currentDot]}
          onPress={() => onChange(index)}
        />
      ))}
    </View>
    {page < pageCount - 1 && (
      <Touch hitSlop={12} style={[shared.row, styles.next]} onPress={() => onChange(page + 1)}>
        <CustomText {...text}>Next</CustomText>
        <ArrowRight {...arrow} />
      </Touch>
    )}
  </View>
);

const styles = StyleSheet.create({
  pager: { height: heightPixels(20), marginTop: heightPixels(12), marginHorizontal: commonLayouts.sideMargin },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: tones.otherDot },
  currentDot: { backgroundColor: tones.currentDot },
  previous: { position: 'absolute', left: 0, gap: widthPixels(4) },
  next: { position: 'absolute', right: 0, gap: widthPixels(4) },
});
