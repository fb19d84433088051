import type { LucideIcon } from 'lucide-react-native';

import { colors } from '@/theme/colors';
import { Picture, type PictureSource } from '../base/Picture';
import { Touch, type TouchProps } from '../base/Touch';

const minTouchTarget = 44;

export interface IconButtonProps extends Omit<TouchProps, 'hitSlop'> {
  label: string;
  /** The icon's image. For an SVG, pass it as the child instead. */
  source?: PictureSource;
  /** Rendered if the image fails to load. */
  FallbackIcon?: LucideIcon;
  size?: number;
  tintColor?: string;
}

/** An icon button whose touch target is at least 44 points, whatever the icon's size. */
export const IconButton = ({ source, FallbackIcon, size = 24, tintColor, children, ...rest }: IconButtonProps) => (
  <Touch hitSlop={Math.max(0, (minTouchTarget - size) / 2)} {...rest}>
    {children ?? (
      <Picture
        source={source}
        size={size}
        tintColor={tintColor}
        drawing={FallbackIcon && <FallbackIcon size={size} color={tintColor ?? colors.darkBlue} />}
      />
    )}
  </Touch>
);
