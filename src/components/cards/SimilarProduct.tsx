import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';

import { colors } from '@/theme/colors';
import { heightPixels, screenWidth } from '@/theme/scaling';
import { CustomText } from '../base/CustomText';

interface SimilarProductProps {
  similar: Record<'title' | 'value1' | 'value2' | 'value3', string>;
  textStyle?: StyleProp<TextStyle>;
}

export const SimilarProduct = ({ similar, textStyle }: SimilarProductProps) => (
  <View style={styles.card}>
    <CustomText weight="Bold" style={styles.title}>
      {similar.title}
    </CustomText>
    <View style={styles.row}>
      {[`${similar.value1} `, `${similar.value2} `, similar.value3].map((value, index) => (
        <View key={index} style={styles.cell}>
          <CustomText style={textStyle}>{value}</CustomText>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { alignSelf: 'center', width: screenWidth, backgroundColor: colors.headerWhite },
  title: { paddingVertical: heightPixels(8), textAlign: 'center', backgroundColor: colors.backgraundColorCateogry },
  row: { flexDirection: 'row', paddingVertical: heightPixels(8), backgroundColor: colors.white },
  cell: { flex: 1, alignItems: 'center' },
});
