import ArrowLeft from 'lucide-react-native/icons/arrow-left';

import { images } from '@/constants/images';
import { IconButton, type IconButtonProps } from './IconButton';

/** Without it nobody finds back, so it shows even when no picture does. */
export const BackButton = (props: Omit<IconButtonProps, 'label' | 'StandIn'>) => (
  <IconButton label="Back" source={images.backArrowOutline} StandIn={ArrowLeft} {...props} />
);
