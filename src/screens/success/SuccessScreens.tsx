import { StyleSheet } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { CustomGradientButton } from '@/components/buttons/CustomGradientButton';
import { SuccessPage } from '@/components/placeholders/SuccessPage';
import { images } from '@/constants/images';
import { SuccessScreenFromTitle } from '@/constants/options';
import { openListing, type ScreenProps } from '@/navigation';
import { colors } from '@/theme/colors';
import { scaledFont, widthPixels } from '@/theme/scaling';

const congratulations = { picture: images.SuccessImage, pictureSize: 100, title: 'Congratulations! ' };

const requirementPosted = (msg = '') => ({ subtitle: 'Requirement Submitted Successfully!', text: `${msg} ` });

/** Follows a booked call or a requirement posted from its own screen. */
export function SuccessScreen({ route, navigation }: ScreenProps<'SuccessScreen'>) {
  const { from, msg, keyword = '', dateAndTimeSlot } = route.params ?? {};

  if (from === SuccessScreenFromTitle.BookMeeting) {
    // Returns to the list if the booking started there, otherwise replaces this page.
    const onGoToBookAppoin = () => navigation.popTo('MyAppointmentScreen');
    const text = (
      <>
        {'Your appointment has been successfully booked on '}
        <CustomText weight="Medium" color={colors.darkBlue}>
          {dateAndTimeSlot}
        </CustomText>
      </>
    );
    return (
      <SuccessPage {...congratulations} text={text}>
        <CustomGradientButton
          title="Go to My Appointment"
          style={styles.wideButton}
          textStyle={styles.label}
          onPress={onGoToBookAppoin}
        />
      </SuccessPage>
    );
  }

  if (from !== SuccessScreenFromTitle.Pbr) return <SuccessPage {...congratulations} />;

  const explore = () => {
    navigation.goBack();
    openListing(keyword, from);
  };
  return (
    <SuccessPage {...congratulations} {...requirementPosted(msg)}>
      <CustomGradientButton
        title="Explore more similar products"
        style={styles.button}
        textStyle={[styles.label, styles.longLabel]}
        onPress={explore}
      />
    </SuccessPage>
  );
}

/** Follows the quick requirement form of the seller homes. */
export function NewPbrSuccessScreen({ route, navigation }: ScreenProps<'NewPbrSuccessScreen'>) {
  const { from, msg } = route.params ?? {};
  const isPosted = from === SuccessScreenFromTitle.Pbr;
  return (
    <SuccessPage {...congratulations} top={150} {...(isPosted && requirementPosted(msg))}>
      {isPosted && (
        <CustomGradientButton
          title="OK"
          style={styles.button}
          textStyle={styles.okLabel}
          onPress={() => navigation.goBack()}
        />
      )}
    </SuccessPage>
  );
}

const styles = StyleSheet.create({
  wideButton: { width: widthPixels(328) },
  button: { width: widthPixels(280) },
  label: { letterSpacing: 0 },
  longLabel: { fontSize: scaledFont(14) },
  okLabel: { fontSize: scaledFont(18) },
});
