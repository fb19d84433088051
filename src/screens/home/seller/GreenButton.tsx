import { StyleSheet } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture, type PictureSource } from '@/components/base/Picture';
import { Touch, type TouchProps } from '@/components/base/Touch';
import { LinearGradient } from '@/platform/gradient';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';

interface GreenButtonProps extends Omit<TouchProps, 'children'> {
  title: string;
  icon: PictureSource;
}

/** A pill for handing over to WhatsApp or the dialler. */
export const GreenButton = ({ title, icon, style, ...rest }: GreenButtonProps) => (
  <Touch hitSlop={6} {...rest} style={[styles.button, style]}>
    <LinearGradient colors={[tones.whatsappEnd, tones.whatsappStart]} style={styles.content}>
      <Picture source={icon} size={widthPixels(16)} />
      <CustomText size={12} weight="Medium" color={colors.white}>
        {title}
      </CustomText>
    </LinearGradient>
  </Touch>
);

const styles = StyleSheet.create({
  button: { height: heightPixels(30) },
  content: {
    height: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: widthPixels(6),
    paddingHorizontal: widthPixels(14),
    borderRadius: heightPixels(20),
  },
});
