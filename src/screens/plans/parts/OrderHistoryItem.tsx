import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Line } from '@/components/base/Line';
import { Picture } from '@/components/base/Picture';
import { Tag } from '@/components/base/Tag';
import { Touch } from '@/components/base/Touch';
import { RowPlaceholders } from '@/components/placeholders/RowPlaceholders';
import { Shimmer } from '@/components/placeholders/Shimmer';
import { images } from '@/constants/images';
import type { OrderRecord } from '@/services/orderHistory';
import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';
import { orderDate, orderLabels } from '../labels';
import { Orderhistorystyles as styles } from '../styles/Orderhistory';
import { Bar } from './PlanLines';

const title = { size: 16, weight: 'SemiBold', color: colors.darkBlue } as const;
const detail = { size: 12, weight: 'Regular', color: colors.cyanBlue } as const;
const caption = { ...detail, size: 10 };

interface OrderHistoryItemProps {
  item: OrderRecord;
  createInvoice: (order: OrderRecord) => void;
}

export function OrderHistoryItem({ item, createInvoice }: OrderHistoryItemProps) {
  const { plan, leads } = orderLabels(item.amount);
  return (
    <>
      <View style={styles.order}>
        <View style={styles.row}>
          <CustomText {...title}>{plan}</CustomText>
          {!!item.amount && (
            <CustomText {...title} style={styles.end}>
              ₹ {item.amount}
            </CustomText>
          )}
        </View>
        <View style={styles.row}>
          <CustomText {...detail}>{leads}</CustomText>
          <Bar />
          <CustomText {...detail}>Validity 1 Year</CustomText>
          {!!item.order_status && <Tag title={item.order_status} tagContainerStyle={styles.end} />}
        </View>
        <View style={styles.ids}>
          <Id value={item.tracking_id} label="Transaction ID" />
          <Id value={item.order_id} label="Order ID" />
          <CustomText {...caption} style={styles.date}>
            {orderDate(item.generated)}
          </CustomText>
        </View>
        {item.order_status === 'Success' && !!item.order_id && (
          <Touch hitSlop={12} style={[styles.row, styles.invoiceLink]} onPress={() => createInvoice(item)}>
            <CustomText size={12} weight="Medium" color={colors.tagBlue}>
              View Invoice
            </CustomText>
            <Picture source={images.DownloadArrow} size={widthPixels(14)} />
          </Touch>
        )}
      </View>
      <Line />
    </>
  );
}

const Id = ({ value, label }: { value?: string; label: string }) => (
  <View>
    <CustomText size={12} weight="Medium" color={colors.darkBlue}>
      {value}
    </CustomText>
    <CustomText {...caption}>{label}</CustomText>
  </View>
);

export const OrderhistoryShimmer = () => <RowPlaceholders Row={PlaceholderOrder} />;

const PlaceholderOrder = () => (
  <View style={styles.placeholder}>
    <Shimmer style={styles.placeholderSquare} />
    <View style={styles.placeholderBars}>
      <Shimmer />
      <Shimmer />
    </View>
  </View>
);
