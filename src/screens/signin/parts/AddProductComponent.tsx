import { useState } from 'react';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { CustomGradientButton } from '@/components/buttons/CustomGradientButton';
import { PictureSheet } from '@/components/overlays/PictureSheet';
import { images } from '@/constants/images';
import { useKeyboard } from '@/hooks/useKeyboard';
import { alert } from '@/platform/dialogs';
import { searchService } from '@/services/search';
import { useAppDispatch } from '@/state';
import { requestRefreshToken } from '@/state/auth/slice';
import { colors } from '@/theme/colors';
import { emptyProduct, isUnnamed, type StarterProduct, uploadProducts } from '../starterProducts';
import { AddProductstaticNumbers as numbers, AddProductstyles as styles } from '../styles';
import { StarterProductCard } from './StarterProductCard';

interface AddProductComponentProps {
  /** Toggles the screen's loader during the upload. */
  setIsLoding: (isLoading: boolean) => void;
  /** Advances to the next step. */
  setShowAddProduct: (isShown: boolean) => void;
}

/** A new seller's first step: three starter products. */
export function AddProductComponent({ setIsLoding, setShowAddProduct }: AddProductComponentProps) {
  const dispatch = useAppDispatch();
  const [products, setProducts] = useState([emptyProduct, emptyProduct, emptyProduct]);
  const [isChecked, setIsChecked] = useState(false);
  const [unitRow, setUnitRow] = useState<number>();
  const [pictureRow, setPictureRow] = useState<number>();
  const isTyping = useKeyboard();

  const change = (row: number, changes: Partial<StarterProduct>) =>
    setProducts(latest => latest.map((product, index) => (index === row ? { ...product, ...changes } : product)));

  const findCategory = async (row: number) => {
    const { product_name } = products[row];
    const found = (await searchService.getSearchKeywordID(product_name))?.data?.[0];
    if (!found) return;
    const { category_id, kw_id } = found;
    // The name may have changed in the meantime.
    setProducts(latest =>
      latest.map((product, index) =>
        index === row && product.product_name === product_name ? { ...product, category_id, kw_id } : product,
      ),
    );
  };

  const submit = async () => {
    setIsChecked(true);
    if (products.some(isUnnamed)) return;
    setIsLoding(true);
    const { failed, hasExpired } = await uploadProducts(products);
    setIsLoding(false);
    if (failed.length) {
      alert('Some products could not be saved', failed.map(({ product_name }) => product_name).join('\n'));
    }
    if (!hasExpired) return setShowAddProduct(true);
    dispatch(requestRefreshToken());
    setUnitRow(undefined);
    setProducts(latest => latest.filter((_, row) => failed.includes(products[row])));
  };

  return (
    <>
      <CustomScrollView
        // The first tap only blurs the name field, which starts its category lookup.
        keyboardShouldPersistTaps="never"
        style={styles.page}
        contentContainerStyle={[styles.content, isTyping && styles.aboveKeyboard]}
      >
        <CustomText size={16} weight="Medium" color={colors.darkBlue} style={styles.congratulation}>
          Congrats! You’ve successfully registered as a seller
        </CustomText>
        {products.map((product, row) => (
          <StarterProductCard
            key={row}
            number={row + 1}
            product={product}
            isNameMissing={isChecked && isUnnamed(product)}
            isChoosingUnit={unitRow === row}
            onChange={changes => change(row, changes)}
            onNamed={() => findCategory(row)}
            onUnitTyped={isOpen => setUnitRow(isOpen ? row : undefined)}
            onUploadPhotoPress={() => setPictureRow(row)}
          />
        ))}
        <CustomGradientButton
          title="Continue"
          style={styles.button}
          textStyle={styles.buttonText}
          RightImage={<Picture source={images.LeftArrowWhite} size={numbers.arrow} />}
          onPress={submit}
        />
      </CustomScrollView>
      <PictureSheet
        visible={pictureRow !== undefined}
        onClose={() => setPictureRow(undefined)}
        onPick={image => pictureRow !== undefined && change(pictureRow, { image })}
        onFailure={error => console.warn('picture picker', error)}
      />
    </>
  );
}
