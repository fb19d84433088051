import { StyleSheet } from 'react-native';

import { PopupCard } from '@/components/overlays/PopupCard';
import { colors } from '@/theme/colors';
import { scaledFont } from '@/theme/scaling';

interface AddBulkProductModalPopupProps {
  title?: string;
  desc?: string;
  onOkPress: () => void;
}

export const AddBulkProductModalPopup = ({ title, desc, onOkPress }: AddBulkProductModalPopupProps) => (
  <PopupCard
    title={title}
    titleStyle={styles.title}
    text={desc}
    textStyle={styles.text}
    hasDivider
    buttons={[{ title: 'Ok', onPress: onOkPress, style: styles.button }]}
  />
);

const styles = StyleSheet.create({
  title: { fontSize: scaledFont(16) },
  text: { fontSize: scaledFont(14), color: colors.textColor },
  button: { width: '50%' },
});
