import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { StyleSheet } from 'react-native';

import { images } from '@/constants/images';
import { LinearGradient } from '@/platform/gradient';
import { ovlendingUrl } from '@/services/endpoints';
import { colors } from '@/theme/colors';
import { heightPixels, scaledFont, widthPixels } from '@/theme/scaling';
import { tones } from '@/theme/tones';
import { openBrowserWithLink } from '@/utils/handOff';
import { CustomText } from '../base/CustomText';
import { Picture } from '../base/Picture';
import { Touch } from '../base/Touch';
import { PopupCard } from './PopupCard';

interface ModalPopupItemOneProps {
  title?: string;
  desc?: string;
  /** The button's label; "OK" by default. */
  OK?: string;
  onOkPress?: () => void;
  /** Offers a business loan under the button. */
  showBanner?: boolean;
}

/** The success popup. */
export const ModalPopupItemOne = ({ title, desc, OK, onOkPress, showBanner }: ModalPopupItemOneProps) => (
  <PopupCard
    picture={images.SuccessImage}
    title={title}
    titleStyle={styles.title}
    text={desc}
    buttons={[{ title: OK || 'OK', onPress: onOkPress, textStyle: OK ? styles.longLabel : styles.okLabel }]}
  >
    {showBanner && <LoanBanner />}
  </PopupCard>
);

const LoanBanner = () => (
  <LinearGradient
    colors={[tones.loanBannerStart, tones.loanBannerEnd]}
    start={{ x: 0, y: 0 }}
    end={{ x: 1, y: 0 }}
    style={styles.banner}
  >
    <CustomText size={16} weight="Regular" color={colors.white} style={styles.offer}>
      Get an Instant
      <CustomText weight="Bold" color={colors.white}>
        {' '}
        Business Loan{' '}
      </CustomText>
      up-to{' '}
      <CustomText weight="Bold" color={colors.white}>
        {' '}
        50 Lacs{' '}
      </CustomText>
      with in
      <CustomText weight="Bold" color={colors.white}>
        {' '}
        48 Hours{' '}
      </CustomText>
    </CustomText>
    <Touch activeOpacity={0.7} hitSlop={6} style={styles.apply} onPress={() => openBrowserWithLink(ovlendingUrl)}>
      <CustomText size={12} color={colors.darkBlue} style={styles.applyText}>
        {'Apply Now      '}
      </CustomText>
      <ArrowRight size={14} color={colors.darkBlue} style={styles.arrow} />
    </Touch>
    <Picture source={images.LotteryBag} style={styles.bag} />
  </LinearGradient>
);

const styles = StyleSheet.create({
  title: { fontSize: scaledFont(16) },
  longLabel: { fontSize: scaledFont(14) },
  okLabel: { letterSpacing: heightPixels(2) },
  banner: {
    width: widthPixels(296),
    marginTop: heightPixels(26),
    padding: widthPixels(16),
    paddingRight: widthPixels(12),
    borderRadius: widthPixels(18),
  },
  offer: { paddingRight: widthPixels(80), lineHeight: heightPixels(24) },
  apply: {
    width: '40%',
    height: heightPixels(32),
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: heightPixels(18),
    borderRadius: widthPixels(8),
    backgroundColor: colors.white,
  },
  arrow: { position: 'absolute', right: widthPixels(10) },
  applyText: { lineHeight: scaledFont(16) },
  bag: {
    position: 'absolute',
    top: widthPixels(16),
    right: widthPixels(12),
    width: widthPixels(108),
    height: heightPixels(122),
    pointerEvents: 'none',
  },
});
