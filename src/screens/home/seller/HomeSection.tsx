import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Picture, type PictureSource } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { Loader } from '@/components/placeholders/Loader';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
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

  const viewAll = onViewAll && (
    <Touch
      label={`View All ${title}`}
      hitSlop={viewAllIn === 'heading' ? 12 : 4}
      style={viewAllIn === 'heading' ? styles.atEnd : [shared.outlinedButton, styles.footerButton]}
      onPress={onViewAll}
    >
      <CustomText size={13} weight="Medium" color={colors.textBlue}>
        View All
      </CustomText>
    </Touch>
  );

  return (
    <View role="region" aria-label={title} style={[shared.block, look && styles[look], style]}>
      <View style={styles.heading}>
        {icon && <Picture source={icon} size={widthPixels(20)} />}
        <Heading style={styles.title}>{title}</Heading>
        {count !== undefined && (
          <View style={styles.count}>
            <CustomText size={11} weight="Medium" color={colors.darkBlue}>
              {count}
            </CustomText>
          </View>
        )}
        {viewAllIn === 'heading' && viewAll}
        {action && <View style={styles.atEnd}>{action}</View>}
      </View>
      {loading ? (
        <View style={styles.loading}>
          <Loader loading />
        </View>
      ) : (
        children
      )}
      {viewAllIn === 'footer' && !loading && viewAll}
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
