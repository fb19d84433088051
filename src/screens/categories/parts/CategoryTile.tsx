import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { Touch, type TouchProps } from '@/components/base/Touch';
import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { Categorystyles, CategorySubtitlestaticNumber as numbers, CategorySubtitlestyles as styles } from '../styles';

interface CategoryTileProps extends TouchProps {
  name: string;
  imageUrl?: string;
}

/** A category's image above its name, in a grid or on the rail. */
export const CategoryTile = ({ name, imageUrl, style, ...rest }: CategoryTileProps) => (
  <Touch {...rest} style={[styles.node, style]}>
    <Picture source={{ uri: imageUrl }} fallback={images.DefaultProductImage} style={Categorystyles.image} />
    <CustomText
      numberOfLines={numbers.numberLineTwo}
      size={9}
      weight="Regular"
      color={colors.darkBlue}
      style={styles.name}
    >
      {name}
    </CustomText>
  </Touch>
);
