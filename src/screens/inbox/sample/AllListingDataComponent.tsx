import { StyleSheet, View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Line } from '@/components/base/Line';
import { Picture } from '@/components/base/Picture';
import { CallPill } from '@/components/buttons/CallPill';
import { IconButton } from '@/components/buttons/IconButton';
import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { Chip } from './Chip';
import { quickReplies, sampleRows } from './sampleData';

export const AllListingDataComponent = () => (
  <CustomScrollView contentContainerStyle={styles.list}>
    {sampleRows.map(row => (
      <SampleRow key={row._id} row={row} />
    ))}
  </CustomScrollView>
);

const SampleRow = ({ row }: { row: (typeof sampleRows)[number] }) => (
  <View>
    <View style={styles.row}>
      <View style={styles.leading}>
        <Picture source={row.productImage} size={widthPixels(32)} style={styles.image} />
        <IconButton label="Star" source={images.MsgBlackStar} size={widthPixels(18)} />
      </View>
      <View style={styles.texts}>
        <View style={styles.line}>
          <CustomText size={14} weight="SemiBold" color={colors.darkBlue}>
            {row.userName}
          </CustomText>
          <IconButton label="Mark as unread" source={images.MsgUnRead} size={widthPixels(16)} />
        </View>
        <CustomText size={11} weight="Regular" color={colors.cyanBlue}>
          {row.location}
        </CustomText>
        <CustomText size={12} weight="Medium" color={colors.darkBlue}>
          {row.productTitle}
        </CustomText>
        <CustomText size={11} weight="Regular" color={colors.cyanBlue} numberOfLines={1}>
          {row.productSubTitle}
        </CustomText>
      </View>
      <View style={styles.trailing}>
        <CustomText size={11} weight="Regular" color={colors.cyanBlue}>
          {row.productDate}
        </CustomText>
        <View style={styles.line}>
          <View style={styles.count}>
            <CustomText size={10} weight="Medium" color={colors.white}>
              {row.productCount}
            </CustomText>
          </View>
          <CallPill />
        </View>
      </View>
    </View>
    <CustomScrollView horizontal contentContainerStyle={styles.replies}>
      {quickReplies.map(({ _id, replyname }) => (
        <Chip key={_id} title={replyname} look="reply" />
      ))}
    </CustomScrollView>
    <Line />
  </View>
);

const countSize = widthPixels(20);

const styles = StyleSheet.create({
  list: { paddingBottom: heightPixels(310) },
  row: {
    flexDirection: 'row',
    gap: widthPixels(12),
    paddingHorizontal: commonLayouts.sideMargin,
    paddingTop: heightPixels(12),
  },
  leading: { alignItems: 'center', gap: heightPixels(12) },
  image: { borderRadius: 8, backgroundColor: colors.lightgrey },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(8) },
  trailing: { alignItems: 'flex-end', gap: heightPixels(12) },
  count: {
    alignItems: 'center',
    justifyContent: 'center',
    width: countSize,
    height: countSize,
    borderRadius: countSize / 2,
    backgroundColor: colors.lightGreen,
  },
  replies: {
    gap: widthPixels(8),
    paddingLeft: commonLayouts.sideMargin + widthPixels(44),
    paddingRight: commonLayouts.sideMargin,
    paddingVertical: heightPixels(10),
  },
});
