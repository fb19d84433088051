import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { Loader } from '@/components/placeholders/Loader';
import { images } from '@/constants/images';
import { useDirectCall } from '@/hooks/useDirectCall';
import { open, targets } from '@/navigation';
import { LinearGradient } from '@/platform/gradient';
import { homeServices } from '@/services/home';
import { useAppDispatch, useAppSelector } from '@/state';
import { requestMyProductFreeSeller } from '@/state/home/slice';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { showToast } from '@/utils/handOff';
import { pickPhoto } from '@/utils/photo';
import { sellerHomeStyles as shared } from '../styles';

function usePhotoUpload() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { call, isPending } = useDirectCall();
  const [picked, setPicked] = useState<{ productId: number; uri: string }>();

  const onSelectImage = async (productId: number) => {
    const photo = await pickPhoto('Gallery', { size: { width: 300, height: 400 } });
    if (!photo) return;
    const { uri, type, name } = photo;
    setPicked({ productId, uri });
    const { status, response } = await call(homeServices.uploadProductImage, {
      product_id: productId,
      image: { uri, type, name },
    });
    if (status !== 'success') return;
    dispatch(requestMyProductFreeSeller());
    if (navigation.isFocused()) open(targets.productSaved);
    else if (response.msg) showToast(response.msg);
  };

  return { onSelectImage, isPending, preview: isPending ? picked : undefined };
}

export function ProductPhotoPrompt() {
  const products = useAppSelector(state => state.homeReducer.myProductFreeSeller?.data);
  const { onSelectImage, isPending, preview } = usePhotoUpload();
  if (!products) return null;

  return (
    <LinearGradient
      role="region"
      aria-label="Product photos"
      colors={[tones.photoPrompt, tones.photoPromptEnd]}
      style={[shared.block, shared.card, styles.card]}
    >
      <CustomText role="heading" size={13} weight="SemiBold" color={colors.white} style={styles.heading}>
        Please add photos to attract more buyers
      </CustomText>
      <CustomScrollView horizontal contentContainerStyle={styles.products}>
        {products.map(({ featured_product_id: id, prod_name }, index) => (
          <PhotoBox
            key={index}
            name={prod_name}
            uri={preview?.productId === id ? preview?.uri : undefined}
            onPress={() => void onSelectImage(id)}
          />
        ))}
      </CustomScrollView>
      <Loader loading={isPending} />
    </LinearGradient>
  );
}

const PhotoBox = ({ name, uri, onPress }: { name: string; uri?: string; onPress: () => void }) => (
  <View style={styles.product}>
    <Touch label={`Add a photo of ${name}`} style={[shared.centred, styles.box]} onPress={onPress}>
      {uri ? (
        <Picture source={{ uri }} alt="Picked photo" contentFit="cover" style={styles.photo} />
      ) : (
        <Picture source={images.FileImage} size={widthPixels(34)} />
      )}
      <Picture source={images.EditImages} size={widthPixels(24)} style={styles.edit} />
    </Touch>
    <CustomText size={11} weight="Medium" color={colors.BlueWhole} numberOfLines={2} style={shared.centredText}>
      {name}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  card: { paddingVertical: heightPixels(14), overflow: 'hidden' },
  heading: { marginHorizontal: widthPixels(16) },
  products: { gap: widthPixels(12), paddingHorizontal: widthPixels(16) },
  product: { gap: heightPixels(8), width: widthPixels(80), marginTop: heightPixels(12) },
  box: {
    height: widthPixels(80),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 12,
    borderColor: colors.pinkRed,
    backgroundColor: colors.white,
  },
  photo: { width: '100%', height: '100%', borderRadius: 12 },
  edit: { position: 'absolute', right: -widthPixels(5), bottom: -widthPixels(5) },
});
