import { Keyboard, TextInput, View } from 'react-native';

import { noWebFocus } from '@/components/base/browserStyles';
import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { IconButton } from '@/components/buttons/IconButton';
import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { getFilterlist, priceOf, type StarterProduct, unitOf } from '../starterProducts';
import { AddProductstaticNumbers as numbers, AddProductstyles as styles } from '../styles';

interface StarterProductCardProps {
  number: number;
  product: StarterProduct;
  isNameMissing: boolean;
  isChoosingUnit: boolean;
  onChange: (changes: Partial<StarterProduct>) => void;
  /** Called when the name field loses focus. */
  onNamed: () => void;
  /** Opens or closes the unit suggestions. */
  onUnitTyped: (isOpen: boolean) => void;
  onUploadPhotoPress: () => void;
}

export function StarterProductCard(props: StarterProductCardProps) {
  const { number, product, isNameMissing, isChoosingUnit, onChange, onNamed, onUnitTyped, onUploadPhotoPress } = props;
  const field = { placeholderTextColor: colors.placeholder, style: [styles.field, noWebFocus] };
  const pen = <Picture source={images.MsgEditImage} size={numbers.pen} />;

  return (
    <View role="group" aria-label={`Product ${number}`} style={styles.place}>
      <View style={styles.card}>
        <View style={styles.pictureBox}>
          {product.image ? (
            <Picture source={product.image} size={numbers.picture} contentFit="cover" style={styles.picture} />
          ) : (
            <Picture
              source={images.DefaultProductImage}
              size={numbers.defaultPicture}
              contentFit="cover"
              style={styles.defaultPicture}
            />
          )}
          <View style={styles.badge}>
            <IconButton
              label="Choose a picture"
              source={images.EditImages}
              size={numbers.badge}
              onPress={onUploadPhotoPress}
            />
          </View>
        </View>

        <View style={styles.fields}>
          <View style={[styles.box, isNameMissing && styles.wrongBox]}>
            <TextInput
              allowFontScaling={false}
              {...field}
              placeholder="Product Name"
              value={product.product_name}
              onChangeText={product_name => onChange({ product_name, category_id: '', kw_id: '' })}
              onBlur={onNamed}
            />
            {pen}
          </View>
          <View style={styles.box}>
            <Picture source={images.rupesImage} size={numbers.pen} />
            <TextInput
              allowFontScaling={false}
              {...field}
              placeholder="Price"
              keyboardType="numeric"
              value={product.price}
              onChangeText={text => onChange({ price: priceOf(text) })}
            />
            <View style={styles.divider} />
            <TextInput
              allowFontScaling={false}
              {...field}
              placeholder="Unit"
              autoCorrect={false}
              value={product.unit}
              onChangeText={text => {
                onChange({ unit: unitOf(text) });
                onUnitTyped(true);
              }}
            />
            {pen}
          </View>
        </View>
      </View>

      {isChoosingUnit && product.unit !== '' && (
        <CustomScrollView nestedScrollEnabled style={styles.units}>
          {getFilterlist(product.unit).map(({ id, label, value }) => (
            <Touch
              key={id}
              style={styles.unit}
              onPress={() => {
                Keyboard.dismiss();
                onChange({ unit: value });
                onUnitTyped(false);
              }}
            >
              <CustomText numberOfLines={2} size={12} weight="Regular" color={colors.darkBlue} style={styles.unitText}>
                {label}
              </CustomText>
            </Touch>
          ))}
        </CustomScrollView>
      )}
    </View>
  );
}
