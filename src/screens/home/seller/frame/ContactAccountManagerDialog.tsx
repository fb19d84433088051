import { StyleSheet, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Picture } from '@/components/base/Picture';
import { IconButton } from '@/components/buttons/IconButton';
import { AppModal } from '@/components/overlays/AppModal';
import { images } from '@/constants/images';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { heightPixels, widthPixels } from '@/theme/scaling';
import { openDialScreen } from '@/utils/handOff';
import { GreenButton } from '../GreenButton';
import { sellerHomeStyles as shared } from '../styles';

export function ContactAccountManagerDialog({ onClose }: { onClose: () => void }) {
  const manager = useAppSelector(state => state.homeReducer.contactAccountManager);
  const { am_Image, am_name, designation, branch, mobile_number } = manager ?? {};

  const onCall = () => {
    onClose();
    openDialScreen(mobile_number);
  };

  return (
    <AppModal animationType="slide" onRequestClose={onClose}>
      <View style={[shared.fill, shared.centred, styles.backdrop]}>
        <View style={styles.box}>
          <View style={shared.row}>
            <Heading size={15} style={shared.fill}>
              Contact Account Manager
            </Heading>
            <IconButton label="Close" source={images.GreyCrossImage} size={widthPixels(22)} onPress={onClose} />
          </View>
          {manager && (
            <View style={[shared.row, styles.manager]}>
              {!!am_Image && <Picture source={{ uri: am_Image }} contentFit="cover" style={styles.photo} />}
              <View style={shared.fill}>
                {!!am_name && (
                  <CustomText size={14} weight="Medium" color={colors.darkBlue}>
                    {am_name}
                  </CustomText>
                )}
                {[designation, branch].filter(Boolean).map((line, index) => (
                  <CustomText key={index} size={12} weight="Regular" color={colors.cyanBlue}>
                    {line}
                  </CustomText>
                ))}
              </View>
            </View>
          )}
          <GreenButton
            title="Call "
            icon={images.DeviceCallImage}
            disabled={!mobile_number}
            style={styles.call}
            onPress={onCall}
          />
        </View>
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: `${colors.black}80` },
  box: {
    width: '80%',
    gap: heightPixels(18),
    padding: widthPixels(20),
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  manager: { gap: widthPixels(12) },
  photo: { width: widthPixels(50), height: widthPixels(50), borderRadius: widthPixels(25) },
  call: { height: heightPixels(40) },
});
