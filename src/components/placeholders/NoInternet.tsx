import WifiOff from 'lucide-react-native/icons/wifi-off';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { images } from '@/constants/images';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { commonLayouts, heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { CustomText } from '../base/CustomText';
import { Picture } from '../base/Picture';
import { CustomGradientButton } from '../buttons/CustomGradientButton';

/** The offline page. */
export function NoInternet({ onRetry }: { onRetry?: () => void }) {
  // Offline, the image only loads if it is cached.
  const [hasPicture, setHasPicture] = useState(false);

  return (
    <View style={styles.mainContainerStyle}>
      <View style={styles.noInternetConectionImageContainer}>
        {!hasPicture && <WifiOff size={widthPixels(112)} strokeWidth={1.25} color={colors.containsBlue} />}
        <Picture
          source={images.NoInternetImage}
          style={styles.noInternetImageStyle}
          onLoad={() => setHasPicture(true)}
        />
      </View>
      <View style={[styles.marginTop, styles.noInternetTextContainer]}>
        <CustomText role="heading" style={styles.noInternetConectionText}>
          {'No Internet Connection '}
        </CustomText>
      </View>
      <View style={styles.noInternetDescContainer}>
        <CustomText numberOfLines={numbers.numberLineTwo} style={styles.onInternetDescText}>
          Please check your internet connection and try again.
        </CustomText>
      </View>
      {onRetry && <CustomGradientButton title="Retry" style={styles.button} onPress={onRetry} />}
    </View>
  );
}

const numbers = { numberLineTwo: 2 };
const text = { alignItems: 'center', marginHorizontal: commonLayouts.sideMargin } as const;

const styles = StyleSheet.create({
  mainContainerStyle: { flex: 1, alignItems: 'center', backgroundColor: colors.white },
  noInternetConectionImageContainer: {
    width: widthPixels(182),
    height: widthPixels(182),
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: heightPixels(162),
  },
  noInternetImageStyle: { position: 'absolute', inset: 0, width: '100%', height: '100%' },
  marginTop: { marginTop: heightPixels(75) },
  noInternetTextContainer: text,
  noInternetConectionText: { fontFamily: fonts.SemiBold, fontSize: scaledFont(20), color: colors.darkBlue },
  noInternetDescContainer: { ...text, marginTop: heightPixels(21) },
  onInternetDescText: {
    width: widthPixels(284),
    fontFamily: fonts.Regular,
    fontSize: scaledFont(14),
    textAlign: 'center',
    color: colors.headingtext,
  },
  button: { width: widthPixels(200), marginTop: heightPixels(32) },
});

/** @public */
export { numbers as NoInternetConnectionstaticNumbers, styles as NoInternetConnectionstyles };
