import { View } from 'react-native';

import { CustomFlatList } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { CustomTextInput } from '@/components/inputs/CustomTextInput';
import { DropDown } from '@/components/inputs/DropDown';
import { Shimmer } from '@/components/placeholders/Shimmer';
import { images } from '@/constants/images';
import { type Form, useFormValue } from '@/hooks/useForm';
import type { ProductMoqRecord } from '@/services/account';
import { colors } from '@/theme/colors';
import { type MoqEdits, type MoqValues, productKey, receivedValues } from '../moqEdits';
import { ManageMoqsstaticNumbers as numbers, ManageMoqsstyles as styles } from '../styles/ManageMoqs';

export const MoqList = ({ products, edits }: { products: ProductMoqRecord[]; edits: Form<MoqEdits> }) => (
  <CustomFlatList
    data={products}
    keyExtractor={productKey}
    initialNumToRender={6}
    windowSize={7}
    // On Android, clipping a row would take the focus from its input when the keyboard opens.
    removeClippedSubviews={false}
    renderItem={({ item }) => <MoqItem product={item} edits={edits} />}
  />
);

function MoqItem({ product, edits }: { product: ProductMoqRecord; edits: Form<MoqEdits> }) {
  const key = productKey(product);
  const values = useFormValue(edits, key) ?? receivedValues(product);
  const onChangeMoqOrUnit = (change: Partial<MoqValues>) => edits.set({ [key]: { ...values, ...change } });

  return (
    <View role="group" aria-label={product.product_name} style={styles.card}>
      <Picture source={{ uri: product.image_path }} fallback={images.DefaultProductImage} style={styles.picture} />
      <View style={styles.details}>
        <CustomText numberOfLines={1} size={14} weight="Medium" color={colors.darkBlue}>
          {product.product_name}
        </CustomText>
        <CustomText size={12} weight="Regular" color={colors.cyanBlue}>
          Minimum Order Quantity
        </CustomText>
        <View style={styles.fields}>
          <CustomTextInput
            placeholder="Quantity"
            aria-label="Quantity"
            keyboardType="numeric"
            maxLength={numbers.textInputMaxLenght}
            value={values.quantity}
            onChangeText={quantity => onChangeMoqOrUnit({ quantity })}
            style={styles.quantity}
          />
          <DropDown
            label="Units"
            // A stored unit that the product no longer offers still has to show.
            placeholder={values.unit || 'Units'}
            data={product.MOQ.possible_values ?? []}
            value={values.unit}
            maxHeight={numbers.dropDownMaxHeight}
            onChange={unit => onChangeMoqOrUnit({ unit })}
            boxStyles={styles.unit}
            textStyles={styles.fieldText}
          />
        </View>
      </View>
    </View>
  );
}

const Shimer = () => (
  <View style={styles.card}>
    <Shimmer style={styles.picture} />
    <View style={styles.details}>
      <Shimmer />
      <Shimmer style={styles.shortBar} />
      <View style={styles.fields}>
        <Shimmer style={styles.quantity} />
        <Shimmer style={styles.unit} />
      </View>
    </View>
  </View>
);

export const MoqPlaceholders = () => (
  <View role="progressbar" aria-label="Loading" style={styles.placeholders}>
    {Array.from({ length: 7 }, (_, index) => (
      <Shimer key={index} />
    ))}
  </View>
);
