import type { LucideIcon } from 'lucide-react-native';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { images } from '@/constants/images';
import { LinearGradient } from '@/platform/gradient';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { CustomText } from '../base/CustomText';
import { Picture, type PictureSource } from '../base/Picture';
import { Touch } from '../base/Touch';

const gradients = {
  blue: [colors.containsBlue, colors.lightNessBlue],
  green: [tones.whatsappStart, tones.whatsappEnd],
} as const;

interface ContactButtonProps {
  fill: keyof typeof gradients | 'white';
  /** Accessible name, for icon-only buttons. */
  label?: string;
  title?: string;
  icon?: PictureSource;
  iconSize?: number;
  /** Rendered if the icon fails to load. */
  FallbackIcon?: LucideIcon;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  children?: ReactNode;
}

export function ContactButton({
  fill,
  label,
  title,
  icon,
  iconSize = 18,
  FallbackIcon,
  style,
  onPress,
  children,
}: ContactButtonProps) {
  const isWhite = fill === 'white';
  const color = isWhite ? colors.lightNessBlue : colors.white;
  const content = (
    <>
      {icon && (
        <Picture
          source={icon}
          size={widthPixels(iconSize)}
          drawing={FallbackIcon && <FallbackIcon size={widthPixels(iconSize)} color={color} />}
        />
      )}
      {title && (
        <CustomText numberOfLines={1} size={12} weight="Medium" color={color}>
          {title}
        </CustomText>
      )}
      {children}
    </>
  );

  return (
    <Touch label={label} style={[styles.button, style]} onPress={() => onPress?.()}>
      {isWhite ? (
        <View style={[styles.fill, styles.outline]}>{content}</View>
      ) : (
        <LinearGradient colors={gradients[fill]} start={{ x: 0, y: 1 }} end={{ x: 1, y: 0 }} style={styles.fill}>
          {content}
        </LinearGradient>
      )}
    </Touch>
  );
}

interface ContactButtonsProps {
  onCall: () => void;
  onInquire: () => void;
  onWhatsapp?: () => void;
  /** The product page's bottom bar, which puts the inquiry button first. */
  isPageBar?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function ContactButtons({ onCall, onInquire, onWhatsapp, isPageBar, style }: ContactButtonsProps) {
  const [call, inquiry, whatsapp] = isPageBar ? [80, 120, 110] : [90, 109, 100];
  const sized = (width: number) => ({ flexGrow: width, flexBasis: 0, height: heightPixels(isPageBar ? 40 : 36) });
  const callButton = (
    <ContactButton
      fill="white"
      title={isPageBar ? 'Call' : 'Call Now'}
      icon={images.callBlueCard}
      style={sized(call)}
      onPress={onCall}
    />
  );

  return (
    <View style={[styles.row, style]}>
      {!isPageBar && callButton}
      <ContactButton
        fill="blue"
        title="Send Inquiry"
        icon={images.UpArrow}
        iconSize={12}
        style={sized(inquiry)}
        onPress={onInquire}
      />
      {isPageBar && callButton}
      <ContactButton
        fill="green"
        title="WhatsApp"
        icon={images.WhatsaapN}
        style={sized(whatsapp)}
        onPress={onWhatsapp}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: widthPixels(6) },
  button: { borderRadius: widthPixels(6), overflow: 'hidden' },
  fill: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: widthPixels(4),
    borderRadius: widthPixels(6),
  },
  outline: { borderWidth: 1, borderColor: colors.containsBlue },
});
