import { StyleSheet, View } from 'react-native';

import { CustomGradientButton } from '../components/CustomGradientButton';
import { CustomText } from '../components/CustomText';
import { Picture } from '../components/Picture';
import { images } from '../constants/images';
import { colors } from '../theme/colors';
import { fonts } from '../theme/fonts';
import { heightPixels, scaledFont, widthPixels } from '../theme/scaling';

export const NoInternet = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.page}>
    <Picture source={images.NoInternetImage} size={widthPixels(182)} />
    <CustomText role="heading" style={styles.title}>
      {'No Internet Connection '}
    </CustomText>
    <CustomText numberOfLines={2} style={styles.text}>
      Please check your internet connection and try again.
    </CustomText>
    <CustomGradientButton title="Retry" style={styles.button} onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingTop: heightPixels(162), backgroundColor: colors.white },
  title: { marginTop: heightPixels(75), fontFamily: fonts.SemiBold, fontSize: scaledFont(20), color: colors.darkBlue },
  text: {
    width: widthPixels(284),
    marginTop: heightPixels(21),
    fontFamily: fonts.Regular,
    fontSize: scaledFont(14),
    textAlign: 'center',
    color: colors.headingtext,
  },
  button: { width: widthPixels(200), marginTop: heightPixels(32) },
});
