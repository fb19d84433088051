import type { LucideIcon } from 'lucide-react-native';

import { colors } from '@/theme/colors';
import { Picture, type PictureSource } from '../base/Picture';
import { Touch, type TouchProps } from '../base/Touch';

const leastTouchArea = 44;

export interface IconButtonProps extends Omit<TouchProps, 'hitSlop'> {
  label: string;
  /** The picture; a drawing goes in as the child. */
  source?: PictureSource;
  /** Shows where the button is when its picture can't be had. */
  StandIn?: LucideIcon;
  size?: number;
  tintColor?: string;
}

/** A picture to press. However small it is drawn, a finger finds it. */
export const IconButton = ({ source, StandIn, size = 24, tintColor, children, ...rest }: IconButtonProps) => (
  <Touch hitSlop={Math.max(0, (leastTouchArea - size) / 2)} {...rest}>
    {children ?? (
      <Picture
        source={source}
        size={size}
        tintColor={tintColor}
        drawing={StandIn && <StandIn size={size} color={tintColor ?? colors.darkBlue} />}
      />
    )}
  </Touch>
);
