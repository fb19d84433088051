import { StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import type { MessageListItem } from '@/services/inquiry';
import { colors } from '@/theme/colors';
import { commonLayouts, heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { CustomText } from '../base/CustomText';
import { Line } from '../base/Line';
import { Picture, type PictureSource } from '../base/Picture';
import { Tag } from '../base/Tag';
import { Touch } from '../base/Touch';
import { IconButton } from '../buttons/IconButton';
import { InitialAvatar } from './InitialAvatar';
import { TimeDisplay } from './TimeDisplay';

interface ShowDataItemProps<Item> {
  item: Item;
  onPress: (item: Item) => void;
  /** Each of these adds its button. */
  onCall?: (item: Item) => void;
  onWhatsapp?: (item: Item) => void;
  /** Greys out name and company. Follows `view_status` by default. */
  isRead?: boolean;
}

/** One conversation of an inbox. */
export function ShowDataItem<Item extends MessageListItem>(props: ShowDataItemProps<Item>) {
  const { item, onPress, onCall, onWhatsapp } = props;
  const { name, co_name, product_name, quantity, location, price, currency, label, message_count } = item;
  const nameColor = (props.isRead ?? item.view_status === 'READ') ? colors.cyanBlue : colors.black;
  const hasButtons = Boolean(onCall || onWhatsapp);

  return (
    <View>
      <Touch style={[styles.row, hasButtons && styles.roomForButtons]} onPress={() => onPress(item)}>
        <InitialAvatar name={co_name} />
        <View style={styles.body}>
          <View style={styles.head}>
            <View style={styles.fill}>
              {!!name && (
                <CustomText size={14} weight="SemiBold" color={nameColor} numberOfLines={1}>
                  {name}
                </CustomText>
              )}
              {!!co_name && (
                <CustomText size={12} weight="Regular" color={nameColor} numberOfLines={1}>
                  {co_name}
                </CustomText>
              )}
            </View>
            <View style={styles.status}>
              <TimeDisplay
                timestamp={Number(item.generated_epoch) * 1000}
                size={11}
                weight="Regular"
                color={tones.inboxBlue}
              />
              {Number(message_count) > 0 && <Tag title={String(message_count)} tagStyle={styles.count} />}
            </View>
          </View>
          <Fact icon={images.BusinessPackageImage} text={product_name} />
          <View style={styles.facts}>
            <Fact icon={images.NewUnitImage} text={quantity} />
            <Fact icon={images.NewLocationMap} text={location} />
            <Fact text={price && `${currency === 'INR' ? '₹' : '$'} ${price}`} />
          </View>
          {!!label && <Tag title={label} tagStyle={styles.label} tagContainerStyle={styles.labelBox} />}
        </View>
      </Touch>
      {/* Siblings of the row's button, so that screen readers reach them. */}
      {onWhatsapp && (
        <Touch hitSlop={6} style={[styles.whatsapp, !co_name && styles.unindented]} onPress={() => onWhatsapp(item)}>
          <Picture source={images.NewWhatsaapIcon} size={widthPixels(16)} />
          <CustomText size={11} weight="Medium" color={tones.whatsappEnd}>
            Reply on whatsapp
          </CustomText>
        </Touch>
      )}
      {onCall && (
        <IconButton
          label={`Call ${name || 'buyer'}`}
          source={images.BlueCallImage}
          size={buttonHeight - 2}
          style={styles.call}
          onPress={() => onCall(item)}
        />
      )}
      <Line />
    </View>
  );
}

const Fact = ({ icon, text }: { icon?: PictureSource; text?: string }) =>
  text ? (
    <View style={styles.fact}>
      {icon && <Picture source={icon} size={widthPixels(14)} />}
      <CustomText size={11} weight="Regular" color={colors.darkBlue} numberOfLines={1} style={styles.shrink}>
        {text}
      </CustomText>
    </View>
  ) : null;

const padding = heightPixels(12);
const buttonHeight = heightPixels(32);
const button = {
  position: 'absolute',
  bottom: padding,
  height: buttonHeight,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1,
  borderRadius: buttonHeight / 2,
} as const;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: widthPixels(12),
    paddingHorizontal: commonLayouts.sideMargin,
    paddingVertical: padding,
  },
  roomForButtons: { paddingBottom: padding + buttonHeight + heightPixels(8) },
  body: { flex: 1, gap: heightPixels(3) },
  head: { flexDirection: 'row', gap: widthPixels(8) },
  fill: { flex: 1 },
  shrink: { flexShrink: 1 },
  status: { alignItems: 'flex-end' },
  count: { paddingHorizontal: widthPixels(6), color: colors.white, backgroundColor: tones.inboxBlue },
  facts: { flexDirection: 'row', flexWrap: 'wrap', columnGap: widthPixels(10) },
  fact: { flexDirection: 'row', alignItems: 'center', gap: widthPixels(4), maxWidth: '100%' },
  label: { color: colors.white, backgroundColor: tones.inboxLabel },
  labelBox: { alignSelf: 'flex-start', marginHorizontal: 0 },
  whatsapp: {
    ...button,
    left: commonLayouts.sideMargin + widthPixels(60),
    flexDirection: 'row',
    gap: widthPixels(6),
    paddingHorizontal: widthPixels(12),
    borderColor: tones.whatsappEnd,
  },
  unindented: { left: commonLayouts.sideMargin },
  call: { ...button, right: commonLayouts.sideMargin, width: buttonHeight, borderColor: tones.inboxBlue },
});
