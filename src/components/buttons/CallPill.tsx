import { StyleSheet } from 'react-native';

import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { CustomText } from '../base/CustomText';
import { Picture } from '../base/Picture';
import { Touch, type TouchProps } from '../base/Touch';

export const CallPill = ({ style, ...rest }: Omit<TouchProps, 'children'>) => (
  <Touch hitSlop={8} {...rest} style={[styles.pill, style]}>
    <Picture source={images.callWhite} size={widthPixels(14)} />
    <CustomText size={12} weight="Medium" color={colors.white}>
      Call
    </CustomText>
  </Touch>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: widthPixels(6),
    height: heightPixels(30),
    paddingHorizontal: widthPixels(12),
    borderRadius: heightPixels(15),
    backgroundColor: colors.containsBlue,
  },
});
