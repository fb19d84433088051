import SendHorizontal from 'lucide-react-native/icons/send-horizontal';
import { Platform } from 'react-native';

import { IconButton, type IconButtonProps } from '@/components/buttons/IconButton';
import { images } from '@/constants/images';
import { widthPixels } from '@/theme/scaling';

// In a browser, mouse-down would blur the input, and the composer would hide this button before the click.
const keepsInputFocus = Platform.OS === 'web' && { onMouseDown: (event: Event) => event.preventDefault() };

export const SendButton = ({ label = 'Send', ...rest }: Partial<IconButtonProps>) => (
  <IconButton
    {...keepsInputFocus}
    label={label}
    source={images.LargeBlueArrow}
    FallbackIcon={SendHorizontal}
    size={widthPixels(32)}
    {...rest}
  />
);
