import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { fonts } from '@/theme/fonts';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { CustomText } from '../base/CustomText';
import { Touch } from '../base/Touch';
import { Shimmer } from '../placeholders/Shimmer';

interface TitleHorizontalListProps {
  title: string;
  onViewMore?: () => void;
  showShimmer?: boolean;
  childrenShimmer?: ReactNode;
  /** If false, the section isn't rendered. */
  isDataInChildren?: boolean;
  children?: ReactNode;
}

export function TitleHorizontalList(props: TitleHorizontalListProps) {
  const { title, onViewMore, showShimmer, childrenShimmer, isDataInChildren, children } = props;

  if (showShimmer) {
    return (
      <View>
        <View style={styles.titleRow}>
          <Shimmer style={styles.titleShimmer} />
          {onViewMore && <Shimmer style={styles.viewAllShimmer} />}
        </View>
        {childrenShimmer}
      </View>
    );
  }
  if (!isDataInChildren) return null;
  return (
    <View>
      <View style={styles.titleRow}>
        {title !== '' && (
          <CustomText role="heading" style={styles.title}>
            {title}
          </CustomText>
        )}
        {onViewMore && (
          <Touch label={`View All ${title}`.trim()} hitSlop={12} activeOpacity={1} onPress={onViewMore}>
            <CustomText size={14} color={tones.viewAll} style={styles.viewAll}>
              View All
            </CustomText>
          </Touch>
        )}
      </View>
      {children}
    </View>
  );
}

const shimmer = { height: heightPixels(18), borderRadius: heightPixels(18) };

const styles = StyleSheet.create({
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: commonLayouts.sideMargin,
  },
  title: { flex: 1, fontFamily: fonts.Medium, fontSize: scaledFont(18) },
  viewAll: { textDecorationLine: 'underline' },
  titleShimmer: { ...shimmer, width: widthPixels(72) },
  viewAllShimmer: { ...shimmer, width: widthPixels(47) },
});

/** @public */
export { styles as TitleHorizontalListstyles };
