import { StyleSheet } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Header } from '@/components/headers/Header';
import { WellDonePage } from '@/components/placeholders/SuccessPage';
import { images } from '@/constants/images';
import type { ScreenProps } from '@/navigation';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';

export const AddProductSucessScreen = ({ route, navigation }: ScreenProps<'AddProductSucessScreen'>) => (
  // popTo returns to an open list, or else replaces this page with a new one.
  <SubmitPage
    from={route.params?.from}
    onBackPress={() => navigation.popTo('MyProductScreen', { title: 'My Products' })}
  />
);

const SubmitPage = ({ from, onBackPress }: { from?: string; onBackPress: () => void }) => (
  <WellDonePage
    message={
      from === 'list' ? 'Your product has been updated successfully' : 'Your product has been added successfully.'
    }
    action="Go to my Products"
    onAction={onBackPress}
  />
);

/** A static sample page; nothing links to it. */
export const ProductAddSuccessfullyScreen = ({ navigation }: ScreenProps<'ProductAddSuccessfullyScreen'>) => (
  <WellDonePage
    header={<Header title="Add New Product" onBackPress={() => navigation.goBack()} />}
    top={heightPixels(80)}
    message="Product Added Successfully"
    action="Back to my Products"
    card={
      <>
        <Picture fallback={images.DefaultProductImage} size={widthPixels(64)} />
        <CustomText
          numberOfLines={2}
          size={14}
          weight="Medium"
          color={colors.darkBlue}
          style={productsucessstyles.title}
        >
          Stainless Steel Seamless Pipe, 50 mm
        </CustomText>
      </>
    }
  />
);

const productsucessstyles = StyleSheet.create({
  title: { flex: 1 },
});
