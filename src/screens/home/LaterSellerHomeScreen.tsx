import { StyleSheet } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { freeSellerRows, paidSellerRows } from '@/push';
import { useAppSelector } from '@/state';
import { colors } from '@/theme/colors';
import { fonts } from '@/theme/fonts';
import { commonLayouts, heightPixels, scaledFont } from '@/theme/scaling';
import { CollapsingHeader } from './parts/CollapsingHeader';
import { helpItems } from './parts/HelpMenu';
import { HomeFrame } from './parts/HomeFrame';
import { useHomeShell } from './useHomeShell';

/** Gives sellers their menu and notifications until their homes are built. */
export function LaterSellerHomeScreen() {
  const isPaid = useAppSelector(state => Boolean(state.authReducer.profileData?.ifpaid));
  const shell = useHomeShell();
  return (
    <HomeFrame
      shell={shell}
      pushRows={isPaid ? paidSellerRows : freeSellerRows}
      helpItems={helpItems.seller}
      header={<CollapsingHeader {...shell.header}>{null}</CollapsingHeader>}
    >
      <CustomText style={styles.text}>
        This home is still being built. The menu leads to the rest of the app.
      </CustomText>
    </HomeFrame>
  );
}

const styles = StyleSheet.create({
  text: {
    marginVertical: heightPixels(80),
    marginHorizontal: commonLayouts.sideMargin,
    fontFamily: fonts.Regular,
    fontSize: scaledFont(14),
    textAlign: 'center',
    color: colors.darkBlue,
  },
});
