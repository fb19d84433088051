import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture, type PictureSource } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { TitleHorizontalListstyles } from '@/components/lists/TitleHorizontalList';
import { Loader } from '@/components/placeholders/Loader';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { sellerHomeStyles as shared } from './styles';

interface HomeSectionProps {
  title: string;
  icon?: PictureSource;
  /** Shown in a pill after the title. */
  count?: number | string;
  /** A full-width white band or a white card; by default the section sits on the page itself. */
  look?: 'band' | 'card';
  /** Replaces the content and the button under it by a spinner. */
  loading?: boolean;
  onViewAll?: () => void;
  /** "View All" is a link in the heading row, or a button under the content. */
  viewAllIn?: 'heading' | 'footer';
  /** Rendered at the end of the heading row. */
  action?: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function HomeSection(props: HomeSectionProps) {
  const { title, icon, count, look, loading, onViewAll, viewAllIn = 'footer', action, style, children } = props;
  const viewAll = { label: `View All ${title}`, onPress: onViewAll };

  return (
    <View role="region" aria-label={title} style={[shared.block, look && styles[look], style]}>
      <View style={styles.heading}>
        {icon && <Picture source={icon} size={widthPixels(20)} />}
        <CustomText role="heading" size={17} weight="Medium" style={styles.title}>
          {title}
        </CustomText>
        {count !== undefined && (
          <View style={styles.count}>
            <CustomText size={11} weight="Medium" color={colors.darkBlue}>
              {count}
            </CustomText>
          </View>
        )}
        {onViewAll && viewAllIn === 'heading' && (
          <Touch {...viewAll} hitSlop={12} style={styles.atEnd}>
            <CustomText size={14} color={tones.viewAll} style={TitleHorizontalListstyles.viewAll}>
              View All
            </CustomText>
          </Touch>
        )}
        {action && <View style={styles.atEnd}>{action}</View>}
      </View>
      {loading ? (
        <View style={styles.loading}>
          <Loader loading />
        </View>
      ) : (
        children
      )}
      {onViewAll && viewAllIn === 'footer' && !loading && (
        <Touch {...viewAll} hitSlop={4} style={[shared.outlinedButton, styles.footerButton]}>
          <CustomText size={13} weight="Medium" color={colors.textBlue}>
            View All
          </CustomText>
        </Touch>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: { paddingVertical: heightPixels(18), backgroundColor: colors.white },
  card: { ...shared.card, paddingVertical: heightPixels(16) },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(8),
    marginHorizontal: commonLayouts.sideMargin,
  },
  title: { flexShrink: 1 },
  count: {
    minWidth: widthPixels(22),
    height: widthPixels(22),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: widthPixels(7),
    borderRadius: widthPixels(11),
    backgroundColor: colors.OvGrey,
  },
  atEnd: { marginLeft: 'auto' },
  loading: { flexGrow: 1, minHeight: heightPixels(120) },
  footerButton: { alignSelf: 'center', width: widthPixels(132), height: heightPixels(36), marginTop: heightPixels(16) },
});
