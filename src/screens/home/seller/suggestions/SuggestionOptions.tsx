import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Line } from '@/components/base/Line';
import { Picture, type PictureSource } from '@/components/base/Picture';
import { Touch } from '@/components/base/Touch';
import { IconButton } from '@/components/buttons/IconButton';
import { ModalPopup } from '@/components/overlays/ModalPopup';
import { Sheet } from '@/components/overlays/Sheet';
import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { sellerHomeStyles as shared } from '../styles';

const Option = ({ icon, title, onPress }: { icon: PictureSource; title: string; onPress?: () => void }) => (
  <Touch style={[shared.row, styles.option]} onPress={onPress}>
    <Picture source={icon} size={widthPixels(20)} />
    <CustomText size={14} weight="Regular" color={colors.darkBlue}>
      {title}
    </CustomText>
  </Touch>
);

interface OptionsSheetProps {
  visible: boolean;
  onClose: () => void;
  onDelete: () => void;
}

export const OptionsSheet = ({ visible, onClose, onDelete }: OptionsSheetProps) => (
  <Sheet label="Options" visible={visible} height={heightPixels(160)} hasGrip style={styles.sheet} onClose={onClose}>
    <Option icon={images.Delete} title="Delete" onPress={onDelete} />
    <Line />
    <Option icon={images.myRecentQueries} title="Need Help?" />
  </Sheet>
);

interface DeletePopupProps {
  onDeletePress: () => void;
  onCrossPress: () => void;
}

export const DeleteSuggestedActionPopup = ({ onDeletePress, onCrossPress }: DeletePopupProps) => (
  <ModalPopup visible onRequestClose={onCrossPress}>
    <View style={[shared.row, styles.bar]}>
      <Option icon={images.Delete} title="Notification deleted" onPress={onDeletePress} />
      <IconButton label="Close" source={images.GreyCrossImage} size={widthPixels(28)} onPress={onCrossPress} />
    </View>
  </ModalPopup>
);

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: widthPixels(20) },
  option: { gap: widthPixels(12), height: heightPixels(56) },
  bar: {
    position: 'absolute',
    bottom: heightPixels(100),
    justifyContent: 'space-between',
    width: widthPixels(328),
    paddingHorizontal: widthPixels(20),
    borderRadius: 42,
    backgroundColor: tones.deletedBar,
  },
});
