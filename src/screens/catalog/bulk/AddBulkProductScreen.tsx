import { useRef, useState } from 'react';
import { Keyboard, type ScrollView, StyleSheet, View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { SubmitButton } from '@/components/buttons/SubmitButton';
import { Header } from '@/components/headers/Header';
import { MessageCard as AddBulkProductModalPopup } from '@/components/overlays/MessageCard';
import { ModalPopup } from '@/components/overlays/ModalPopup';
import { PictureSheet as UploadPhotoComponent } from '@/components/overlays/PictureSheet';
import { Loader } from '@/components/placeholders/Loader';
import { images } from '@/constants/images';
import { closeScreen, type ScreenProps } from '@/navigation';
import { commonLayouts, scaledFont, widthPixels } from '@/theme/scaling';
import { rowLimits } from './bulkRows';
import { BulkProductCard } from './parts/BulkProductCard';
import { useBulkProducts } from './useBulkProducts';

export function AddBulkProductScreen({ navigation, route }: ScreenProps<'AddBulkProductScreen'>) {
  const { rows, errorRowId, hasDuplicate, isPending, change, remove, add, submit, dismissDuplicate } = useBulkProducts(
    () => closeScreen(navigation, route),
  );
  const [photoRowId, setPhotoRowId] = useState<number>();
  const [typedRowId, setTypedRowId] = useState<number>();
  const scroll = useRef<ScrollView>(null);
  const cardHeights = useRef(new Map<number, number>());

  const onUpdate = () => {
    // The loader doesn't block typing, which would change a row that is being uploaded.
    Keyboard.dismiss();
    const incomplete = submit();
    if (!incomplete) return;
    const above = rows.slice(0, rows.indexOf(incomplete));
    scroll.current?.scrollTo({ y: above.reduce((y, { id }) => y + (cardHeights.current.get(id) ?? 0), 0) });
  };

  return (
    <ScreenFrame header={<Header title="Add Bulk Product" onBackPress={() => navigation.goBack()} />}>
      <CustomScrollView ref={scroll} contentContainerStyle={styles.column}>
        {rows.map((row, index) => (
          <View key={row.id} onLayout={event => cardHeights.current.set(row.id, event.nativeEvent.layout.height)}>
            <BulkProductCard
              row={row}
              position={index + 1}
              showsErrors={row.id === errorRowId}
              showsSuggestions={row.id === typedRowId}
              onChange={change}
              onNameTyped={setTypedRowId}
              onPhotoPress={setPhotoRowId}
              onRemove={index >= rowLimits.min ? remove : undefined}
            />
          </View>
        ))}
        <SubmitButton
          isWhite
          title="Add More Product"
          LeftImage={<Picture source={images.Pluse} size={widthPixels(18)} />}
          onPress={add}
        />
      </CustomScrollView>
      <SubmitButton title="Update Products" textStyle={styles.updateText} onPress={onUpdate} />
      <Loader loading={isPending} />
      <UploadPhotoComponent
        visible={photoRowId !== undefined}
        onPick={image => photoRowId !== undefined && change(photoRowId, { image })}
        onClose={() => setPhotoRowId(undefined)}
      />
      <ModalPopup visible={hasDuplicate}>
        <AddBulkProductModalPopup title="Product name must be unique" onOkPress={dismissDuplicate} />
      </ModalPopup>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  column: { paddingHorizontal: commonLayouts.sideMargin },
  updateText: { fontSize: scaledFont(18), letterSpacing: 0 },
});
