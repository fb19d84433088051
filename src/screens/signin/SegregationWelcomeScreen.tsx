import { View } from 'react-native';

import { CustomScrollView } from '@/components/base/containers';
import { CustomText } from '@/components/base/CustomText';
import { Heading } from '@/components/base/Heading';
import { Picture } from '@/components/base/Picture';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Touch } from '@/components/base/Touch';
import { Loader } from '@/components/placeholders/Loader';
import { images } from '@/constants/images';
import { useDirectCall } from '@/hooks/useDirectCall';
import { useStartSelling } from '@/hooks/useStartSelling';
import { accountServices } from '@/services/account';
import { useAppStore } from '@/state';
import { setProfileData } from '@/state/auth/slice';
import { colors } from '@/theme/colors';
import { tones } from '@/theme/tones';
import { finishRegistration } from './finishSignIn';
import { SegregationWelcomestyles as styles } from './styles';

/** Asks a new user whether to buy or to sell. */
export function SegregationWelcomeScreen() {
  const store = useAppStore();
  const { call, isPending } = useDirectCall();
  const selling = useStartSelling();

  const startBuying = async () => {
    const { status } = await call(accountServices.newUpdateProfile, { is_seller: false });
    if (status !== 'success') return;
    store.dispatch(setProfileData(null)); // may be a seller's, if "Sell" was pressed first; the home refetches it
    finishRegistration(store);
  };

  return (
    <ScreenFrame background={tones.registrationPage}>
      <CustomScrollView contentContainerStyle={styles.content}>
        <CustomText size={18} weight="Medium" color={colors.cyanBlue}>
          Welcome to
        </CustomText>
        <Heading size={36} style={styles.brand}>
          Orvanta
        </Heading>
        <CustomText size={18} weight="SemiBold" color={colors.lightNessBlue} style={styles.explore}>
          Explore Your Opportunities
        </CustomText>
        <CustomText size={14} weight="Regular" color={colors.cyanBlue} style={styles.text}>
          Buyers, connect instantly with trusted sellers to meet your needs
        </CustomText>
        <CustomText size={14} weight="Regular" color={colors.cyanBlue} style={styles.text}>
          Sellers, receive targeted inquiries and buy trade leads by updating your product details.
        </CustomText>

        <View style={styles.tiles}>
          <Touch activeOpacity={1} style={[styles.tile, styles.buyTile]} onPress={startBuying}>
            <Picture source={images.DownloadCartImage} style={styles.picture} />
            <TileLabel word="Buy" hindi="खरीदना है" />
          </Touch>
          <Touch activeOpacity={1} style={[styles.tile, styles.sellTile]} onPress={selling.startSelling}>
            <Picture source={images.SellNewImage} style={styles.picture} />
            <TileLabel word="Sell" hindi="बेचना है" />
          </Touch>
        </View>
      </CustomScrollView>
      <Loader loading={isPending || selling.isPending} />
    </ScreenFrame>
  );
}

const TileLabel = ({ word, hindi }: { word: string; hindi: string }) => (
  <>
    <CustomText size={18} weight="Medium" color={colors.white} style={styles.tileText}>
      Want to{' '}
      <CustomText weight="SemiBold" color={colors.white}>
        {word}
      </CustomText>
    </CustomText>
    <CustomText size={16} weight="Medium" color={colors.white} style={styles.tileText}>
      {hindi}
    </CustomText>
  </>
);
