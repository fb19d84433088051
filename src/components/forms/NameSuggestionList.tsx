import { StyleSheet, View } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { CustomScrollView } from '../base/containers';
import { CustomText } from '../base/CustomText';
import { Line } from '../base/Line';
import { Touch } from '../base/Touch';

interface NameSuggestionListProps<Entry> {
  entries: Entry[];
  onPick: (entry: Entry) => void;
  /** A box of this height in which all entries scroll. Without it, the first five are shown. */
  height?: number;
}

/** The entries of `useNameSuggestions`, under their field. */
export function NameSuggestionList<Entry extends string | { keyword: string }>(props: NameSuggestionListProps<Entry>) {
  const { entries, onPick, height } = props;
  if (!entries.length) return null;

  const renderItemProduct = (entry: Entry, index: number) => (
    <View key={index} role="listitem">
      {index > 0 && <Line />}
      <Touch style={styles.row} onPress={() => onPick(entry)}>
        <CustomText numberOfLines={1} size={14} weight="Regular" color={colors.darkBlue}>
          {typeof entry === 'string' ? entry : entry.keyword}
        </CustomText>
      </Touch>
    </View>
  );

  return (
    <View role="list" aria-label="Suggestions" style={[styles.box, { height }]}>
      {height ? (
        <CustomScrollView nestedScrollEnabled>{entries.map(renderItemProduct)}</CustomScrollView>
      ) : (
        entries.slice(0, 5).map(renderItemProduct)
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginTop: heightPixels(4),
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.inputBorderGrey,
    backgroundColor: colors.white,
  },
  row: { minHeight: heightPixels(44), justifyContent: 'center', paddingHorizontal: widthPixels(12) },
});
