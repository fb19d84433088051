import { StyleSheet } from 'react-native';

import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { scaledFont, widthPixels } from '@/theme/scaling';
import { PopupCard } from './PopupCard';

interface ModalPopupItemTwoProps {
  desc?: string;
  onOkPress?: () => void;
}

/** Shows an error message. */
export const ModalPopupItemTwo = ({ desc, onOkPress }: ModalPopupItemTwoProps) => (
  <PopupCard
    picture={images.CancelImage}
    pictureSize={170}
    text={desc}
    textStyle={styles.message}
    buttons={[{ title: 'OK', onPress: onOkPress, style: styles.button }]}
    style={styles.card}
  />
);

const styles = StyleSheet.create({
  card: { backgroundColor: colors.lightGolden },
  message: { marginTop: 0, fontSize: scaledFont(20), color: colors.darkBlue },
  button: { width: widthPixels(80) },
});
