import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { LocationSvg, LocationWhiteSvg, RupesSvg, RupesWhiteSvg, UnitSvg, UnitWhiteSvg } from '@/resources/icons';
import { colors } from '@/theme/colors';
import { commonLayouts, widthPixels } from '@/theme/scaling';

const facts = [
  { name: 'quantity', Icon: UnitSvg, WhiteIcon: UnitWhiteSvg },
  { name: 'city', Icon: LocationSvg, WhiteIcon: LocationWhiteSvg },
  { name: 'price', Icon: RupesSvg, WhiteIcon: RupesWhiteSvg },
] as const;

interface FactBandProps {
  quantity?: string;
  city?: string;
  price?: string;
  /** White on a blue band across the screen. */
  isBlue?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A requirement's quantity, city and price, each only when present. */
export const FactBand = ({ isBlue, style, ...values }: FactBandProps) => (
  <View style={[styles.row, isBlue && styles.blue, style]}>
    {facts
      .filter(({ name }) => values[name])
      .map(({ name, Icon, WhiteIcon }) => (
        <View key={name} style={styles.fact}>
          {isBlue ? <WhiteIcon {...iconSize} /> : <Icon {...iconSize} />}
          <CustomText
            numberOfLines={1}
            size={12}
            weight="Regular"
            color={isBlue ? colors.white : colors.cyanBlue}
            style={styles.text}
          >
            {values[name]}
          </CustomText>
        </View>
      ))}
  </View>
);

const iconSize = { width: widthPixels(15), height: widthPixels(15) };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: widthPixels(12) },
  blue: { paddingHorizontal: commonLayouts.sideMargin, backgroundColor: colors.blue },
  fact: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: widthPixels(5) },
  text: { flexShrink: 1 },
});
