import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Line } from '@/components/base/Line';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { PagedList } from '@/components/lists/PagedList';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { PlaceholderRow, RowPlaceholders } from '@/components/placeholders/RowPlaceholders';
import { images } from '@/constants/images';
import type { PagedRows } from '@/hooks/usePagedList';
import type { NotificationRecord } from '@/services/product';
import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';
import { notificationStyles as styles } from '../styles';

type OnPress = (record: NotificationRecord) => void;

export const NotificationListingComponent = ({
  list,
  onPress,
}: {
  list: PagedRows<NotificationRecord>;
  onPress: OnPress;
}) => (
  <PagedList
    list={list}
    renderItem={({ item }) => <NotificationRow record={item} onPress={onPress} />}
    placeholder={<RowPlaceholders count={12} Row={NotificationShimmer} />}
    empty={<NoDataFoundComponent screenName="NotificationScreen" />}
  />
);

const NotificationShimmer = () => <PlaceholderRow lines={1} />;

const NotificationRow = ({ record, onPress }: { record: NotificationRecord; onPress: OnPress }) => (
  <View>
    <Touch label={record.msg_data ? undefined : 'Notification'} style={styles.row} onPress={() => onPress(record)}>
      <View style={styles.tile}>
        <Picture source={images.CommonNotification} size={widthPixels(24)} />
      </View>
      <View style={styles.texts}>
        {!!record.msg_data && (
          <CustomText size={13} weight="Medium" color={colors.darkBlue}>
            {record.msg_data.trim()}
          </CustomText>
        )}
        <CustomText size={10} weight="Regular" color={colors.cyanBlue}>
          {record.created_at_date_format}
        </CustomText>
        {/* Does what the row does, so it needs no handler of its own. */}
        {!!record.cta_text && (
          <View style={styles.button}>
            <CustomText size={11} weight="Medium" color={colors.blue}>
              {record.cta_text}
            </CustomText>
            <Picture source={images.ChevronRightImage} size={widthPixels(12)} tintColor={colors.blue} />
          </View>
        )}
      </View>
    </Touch>
    <Line />
  </View>
);
