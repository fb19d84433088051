import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Line } from '@/components/base/Line';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';

const entries = [
  { handler: 'onQuickPress', title: 'Quick Reply', icon: images.QuickReplyImage },
  { handler: 'onCatalogPress', title: 'Catalog', icon: images.NewCatlogImage },
  { handler: 'onAddLabelPress', title: 'Add Labels', icon: images.addImage, tint: colors.containsBlue },
  { handler: 'onDocumentPress', title: 'Document', icon: images.NewDocumentImage, uploads: true },
  { handler: 'onPhotoGallaryPress', title: 'Photo &  Gallery', icon: images.NewGallaryImage, uploads: true },
  { handler: 'onCameraPress', title: 'Camera', icon: images.NewCameraDeviceImage, uploads: true },
] as const;

type PlusMenuProps = Partial<Record<(typeof entries)[number]['handler'], () => void>> & {
  onCancelPress: () => void;
  /** Disables the entries that would start a second upload. */
  isUploading: boolean;
};

export const NewChatPluseIconModalPopup = (props: PlusMenuProps) => (
  <View style={styles.card}>
    {entries
      .filter(entry => props[entry.handler])
      .map(entry => (
        <Fragment key={entry.title}>
          <Touch disabled={'uploads' in entry && props.isUploading} style={styles.entry} onPress={props[entry.handler]}>
            <Picture source={entry.icon} size={widthPixels(24)} tintColor={'tint' in entry ? entry.tint : undefined} />
            <CustomText size={15} weight="Regular" color={colors.darkBlue}>
              {entry.title}
            </CustomText>
          </Touch>
          <Line />
        </Fragment>
      ))}
    <Touch style={[styles.entry, styles.cancel]} onPress={props.onCancelPress}>
      <CustomText size={15} weight="Medium" color={colors.tagOrange}>
        Cancel
      </CustomText>
    </Touch>
  </View>
);

export const NewBuyleadChatPluseIconModalPopup = (props: PlusMenuProps) => (
  <NewChatPluseIconModalPopup {...props} onCatalogPress={undefined} />
);

const styles = StyleSheet.create({
  card: { width: widthPixels(328), marginBottom: heightPixels(46), borderRadius: 12, backgroundColor: colors.white },
  entry: {
    minHeight: heightPixels(54),
    flexDirection: 'row',
    alignItems: 'center',
    gap: widthPixels(14),
    paddingHorizontal: widthPixels(20),
  },
  cancel: { justifyContent: 'center' },
});
