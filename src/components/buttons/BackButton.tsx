import ArrowLeft from 'lucide-react-native/icons/arrow-left';

import { images } from '@/constants/images';
import { IconButton, type IconButtonProps } from './IconButton';

/** Falls back to a bundled icon, so that the user can go back even when images fail to load. */
export const BackButton = (props: Omit<IconButtonProps, 'label' | 'FallbackIcon'>) => (
  <IconButton label="Back" source={images.backArrowOutline} FallbackIcon={ArrowLeft} {...props} />
);
