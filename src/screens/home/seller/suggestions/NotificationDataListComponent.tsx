import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { IconButton } from '@/components/buttons/IconButton';
import { PagedList } from '@/components/lists/PagedList';
import { Loader } from '@/components/placeholders/Loader';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { images } from '@/constants/images';
import type { PagedRows } from '@/hooks/usePagedList';
import type { SuggestedActionRecord } from '@/services/home';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { sellerHomeStyles as shared } from '../styles';

interface RowActions {
  onViewPress?: () => void;
  onThreeDot: () => void;
}

export const NotificationDataListComponent = ({
  list,
  ...actions
}: RowActions & { list: PagedRows<SuggestedActionRecord> }) => (
  <PagedList
    list={list}
    placeholder={<Loader loading />}
    empty={<NoDataFoundComponent screenName="NotificationScreen" />}
    renderItem={({ item }) => <Row message={item.message} {...actions} />}
    contentContainerStyle={styles.content}
  />
);

const Row = ({ message, onViewPress, onThreeDot }: RowActions & { message?: string }) => (
  <View style={styles.row}>
    <View style={styles.square} />
    <View style={shared.fill}>
      <CustomText size={12} weight="Regular" color={colors.darkBlue} numberOfLines={2}>
        {message}
      </CustomText>
      <Touch style={[shared.row, shared.outlinedButton, styles.view]} onPress={onViewPress}>
        <CustomText size={11} weight="Medium" color={colors.textBlue}>
          View All
        </CustomText>
        <Picture source={images.BlueArrow} size={widthPixels(12)} />
      </Touch>
    </View>
    <View style={styles.side}>
      <CustomText size={11} weight="Regular" color={colors.cyanBlue}>
        1hr
      </CustomText>
      <IconButton label="Options" source={images.dotsTripple} size={widthPixels(18)} onPress={onThreeDot} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  content: { paddingBottom: heightPixels(130) },
  row: {
    flexDirection: 'row',
    gap: widthPixels(12),
    marginTop: heightPixels(12),
    marginHorizontal: commonLayouts.sideMargin,
    padding: widthPixels(12),
    borderRadius: 12,
    backgroundColor: colors.lightgrey,
  },
  square: { width: widthPixels(45), height: widthPixels(45), borderRadius: 6, backgroundColor: colors.darkBlue },
  view: {
    alignSelf: 'flex-start',
    height: heightPixels(28),
    marginTop: heightPixels(8),
    paddingHorizontal: widthPixels(12),
  },
  side: { alignItems: 'center', gap: heightPixels(12) },
});
