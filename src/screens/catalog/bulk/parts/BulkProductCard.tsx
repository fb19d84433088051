import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Tag } from '@/components/base/Tag';
import { Touch } from '@/components/base/Touch';
import { IconButton } from '@/components/buttons/IconButton';
import { NameSuggestionList } from '@/components/forms/NameSuggestionList';
import { CustomTextInput, ErrorText } from '@/components/inputs/CustomTextInput';
import { images } from '@/constants/images';
import { categoryKeywords, useNameSuggestions } from '@/hooks/useNameSuggestions';
import type { KeywordCategoryRow } from '@/services/search';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { type BulkProductRow, noKeyword, rowErrors } from '../bulkRows';
import { PriceDropDown, QuantityDropDown } from './AmountLines';

interface BulkProductCardProps {
  row: BulkProductRow;
  /** Starts at 1. */
  position: number;
  showsErrors: boolean;
  /** All rows share one list of suggestions, shown under the name that was typed last. */
  showsSuggestions: boolean;
  onChange: (id: number, changes: Partial<BulkProductRow>) => void;
  onNameTyped: (id: number) => void;
  onPhotoPress: (id: number) => void;
  onRemove?: (id: number) => void;
}

export function BulkProductCard(props: BulkProductCardProps) {
  const { row, position, showsErrors, showsSuggestions, onChange, onNameTyped, onPhotoPress, onRemove } = props;
  const { id, productName, image, isAdded } = row;
  const suggestions = useNameSuggestions(categoryKeywords);
  const errors = showsErrors ? rowErrors(row) : {};
  const change = (changes: Partial<BulkProductRow>) => onChange(id, changes);

  const onType = (text: string) => {
    onNameTyped(id);
    change({ productName: text, ...noKeyword });
    suggestions.update(text);
  };

  const onPick = (entry: KeywordCategoryRow) => {
    suggestions.pick(entry);
    change({ productName: entry.keyword, kw_id: entry.kw_id, productCategoryId: entry.category_id });
  };

  return (
    <View role="group" aria-label={`Product ${position}`} style={[styles.card, isAdded && styles.added]}>
      {isAdded && <Tag title="Added" tagColor={colors.tagHexGreen} tagContainerStyle={styles.corner} />}
      {onRemove && !isAdded && (
        <IconButton
          label="Remove product"
          source={images.CloseImages}
          size={25}
          style={styles.corner}
          onPress={() => onRemove(id)}
        />
      )}
      <View style={styles.top}>
        <View style={styles.photoColumn}>
          <View>
            <Touch
              label={image && 'Change photo'}
              disabled={isAdded}
              style={styles.photoBox}
              onPress={() => onPhotoPress(id)}
            >
              <Picture source={image ?? images.UploadImage} size={widthPixels(image ? 85 : 28)} />
              {!image && (
                <CustomText size={12} weight="Regular" color={colors.cyanBlue}>
                  Add photo
                </CustomText>
              )}
            </Touch>
            {image && !isAdded && (
              <IconButton
                label="Remove photo"
                source={images.Deletes}
                size={16}
                style={styles.removePhoto}
                onPress={() => change({ image: undefined })}
              />
            )}
          </View>
          {errors.image && <ErrorText>{errors.image}</ErrorText>}
        </View>
        <View style={styles.name}>
          <CustomTextInput
            placeholder="Product Name"
            aria-label="Product Name"
            editable={!isAdded}
            value={productName}
            onChangeText={onType}
          />
          {errors.name && <ErrorText>{errors.name}</ErrorText>}
          {showsSuggestions && productName.length > 2 && (
            <NameSuggestionList entries={suggestions.entries} onPick={onPick} />
          )}
        </View>
      </View>
      <QuantityDropDown row={row} errors={errors} onChange={change} />
      <PriceDropDown row={row} errors={errors} onChange={change} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: heightPixels(12),
    minHeight: heightPixels(241),
    marginTop: heightPixels(14),
    padding: widthPixels(12),
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.borderGrey,
  },
  added: { borderColor: colors.tagHexGreen, backgroundColor: colors.screenBackground },
  corner: { alignSelf: 'flex-end', marginVertical: -heightPixels(4) },
  top: { flexDirection: 'row', justifyContent: 'space-between' },
  photoColumn: { width: widthPixels(90) },
  photoBox: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: heightPixels(4),
    height: widthPixels(90),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 8,
    borderColor: colors.inputBorderColor,
  },
  removePhoto: {
    position: 'absolute',
    right: -6,
    bottom: -6,
    padding: 5,
    borderRadius: 13,
    backgroundColor: colors.white,
    boxShadow: `0 1px 3px ${colors.black}40`,
  },
  name: { width: widthPixels(195) },
});
