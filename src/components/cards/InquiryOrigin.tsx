import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { toggleValue } from '@/utils/records';
import { CustomText } from '../base/CustomText';
import { IconButton } from '../buttons/IconButton';
import type { ProductCardRecord } from './records';

const preferences: Record<string, { source: { uri: string }; text: string }> = {
  1: { source: images.ProductListD, text: 'Accepts only domestic inquiry' },
  2: { source: images.ProductListF, text: 'Accepts only foreign inquiry' },
};

/** Icon for a seller who only accepts domestic or foreign inquiries; a press toggles its tooltip. */
export function InquiryOrigin({ preference }: { preference: ProductCardRecord['isF'] }) {
  const [isExplained, setIsExplained] = useState(false);
  const mark = preferences[String(preference)];
  if (!mark) return null;

  const onFPress = () => setIsExplained(toggleValue);
  return (
    <View style={styles.place}>
      {isExplained && (
        <View style={styles.tooltip}>
          <CustomText numberOfLines={1} size={8} weight="Regular" color={colors.white} style={styles.text}>
            {mark.text}
          </CustomText>
          <View style={styles.pointer} />
        </View>
      )}
      <IconButton label={mark.text} source={mark.source} size={widthPixels(19)} onPress={onFPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginLeft: 'auto' },
  tooltip: {
    position: 'absolute',
    right: widthPixels(25),
    top: heightPixels(-2),
    width: widthPixels(130),
    paddingVertical: heightPixels(4),
    borderRadius: 4,
    backgroundColor: colors.darkBlue,
  },
  text: { textAlign: 'center' },
  pointer: {
    position: 'absolute',
    top: heightPixels(7),
    right: -3,
    width: 7,
    height: 7,
    transform: [{ rotate: '45deg' }],
    backgroundColor: colors.darkBlue,
  },
});
