import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { colors } from '@/theme/colors';
import { scaledFont, widthPixels } from '@/theme/scaling';
import { CustomText } from './CustomText';

interface TagProps {
  title?: string;
  /** A six-digit hex colour; the background is a tint of it. */
  tagColor?: string;
  tagStyle?: StyleProp<TextStyle>;
  tagContainerStyle?: StyleProp<ViewStyle>;
  numberOfLines?: number;
}

export function Tag({ title, tagColor = colors.tagOrange, tagStyle, tagContainerStyle, numberOfLines }: TagProps) {
  const tint = /^#[\da-f]{6}$/i.test(tagColor) && { backgroundColor: `${tagColor}1a` };
  return (
    <View style={[styles.container, tagContainerStyle]}>
      <CustomText
        numberOfLines={numberOfLines}
        size={9}
        weight="Regular"
        color={tagColor}
        style={[styles.label, tint, tagStyle]}
      >
        {title?.trim()}
      </CustomText>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { borderRadius: 10, overflow: 'hidden', margin: 2 },
  label: {
    lineHeight: scaledFont(15),
    paddingHorizontal: widthPixels(10),
    borderRadius: widthPixels(5),
    textAlignVertical: 'center',
  },
});
