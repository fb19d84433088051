import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Line } from '@/components/base/Line';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { images } from '@/constants/images';
import { useRequest } from '@/hooks/useRequest';
import { alert } from '@/platform/dialogs';
import { useAppStore } from '@/state';
import { isAlert } from '@/state/api/slice';
import { requestCatalogUrlList } from '@/state/inquiry/slice';
import { showGenericError } from '@/state/worker';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';

const entries = [
  { handler: 'onQuickPress', title: 'Quick Reply', icon: images.QuickReplyImage },
  { handler: 'onCatalogPress', title: 'Catalog', icon: images.NewCatlogImage, fetches: true },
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

/** Calls `onCatalogPress` only if there are catalogues. The list may have failed to load with the chat. */
export function NewChatPluseIconModalPopup({ onCatalogPress, ...props }: PlusMenuProps) {
  const { dispatch, getState } = useAppStore();
  // Closing the menu unmounts it, which cancels the request.
  const { send, isPending } = useRequest();
  const hasCatalogs = () => getState().inquiryReducer.catalogUrl.length > 0;

  const openCatalogs = async () => {
    if (!hasCatalogs()) {
      const { status } = await send(requestCatalogUrlList());
      if (status === 'cancelled') return;
      if (status === 'noResponse' || status === 'unauthorized') return void dispatch(showGenericError());
    }
    if (hasCatalogs()) onCatalogPress?.();
    // The service's own message may be showing.
    else if (!isAlert(getState().apiReducer.error)) alert('Alert', 'Catalog not available');
  };

  return <PlusMenu {...props} onCatalogPress={() => void openCatalogs()} isFetching={isPending} />;
}

export const NewBuyleadChatPluseIconModalPopup = (props: PlusMenuProps) => (
  <PlusMenu {...props} onCatalogPress={undefined} />
);

const PlusMenu = (props: PlusMenuProps & { isFetching?: boolean }) => (
  <View style={styles.card}>
    {entries
      .filter(entry => props[entry.handler])
      .map(entry => (
        <Fragment key={entry.title}>
          <Touch
            disabled={('uploads' in entry && props.isUploading) || ('fetches' in entry && props.isFetching)}
            style={styles.entry}
            onPress={props[entry.handler]}
          >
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
