import { View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Picture } from '@/components/base/Picture';
import { IconButton } from '@/components/buttons/IconButton';
import { images } from '@/constants/images';
import { CrossSvg } from '@/resources/icons';
import { colors } from '@/theme/colors';
import { widthPixels } from '@/theme/scaling';
import { SerachScreenstyles as styles } from '../styles';

/** Shown while voice search is listening. */
export const ModalPopupMic = ({ title, onCancel }: { title?: string; onCancel: () => void }) => (
  <View style={styles.voiceCard}>
    <IconButton label="Close" size={crossSize} style={styles.voiceCross} onPress={onCancel}>
      <CrossSvg width={crossSize} height={crossSize} />
    </IconButton>
    <Picture source={images.voiceRecorg} size={widthPixels(72)} />
    {!!title && (
      <CustomText size={16} weight="Medium" color={colors.darkBlue} style={styles.voiceTitle}>
        {title}
      </CustomText>
    )}
  </View>
);

const crossSize = widthPixels(16);
