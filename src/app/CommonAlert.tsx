import { Pressable, StyleSheet } from 'react-native';

import { CustomGradientButton } from '../components/CustomGradientButton';
import { CustomText } from '../components/CustomText';
import { Topmost } from '../components/Dialogs';
import { useAppDispatch, useAppSelector } from '../state';
import { clearError, isAlert } from '../state/api/slice';
import { colors } from '../theme/colors';
import { fonts } from '../theme/fonts';
import { heightPixels, scaledFont, widthPixels } from '../theme/scaling';

/** Shows what a request has failed with, until the user has seen it. */
export function CommonAlert() {
  const error = useAppSelector(state => state.apiReducer.error);
  const dispatch = useAppDispatch();
  if (!isAlert(error)) return null;

  const close = () => dispatch(clearError());
  return (
    <Topmost>
      <Pressable style={styles.layer} onPress={close} accessible={false}>
        <Pressable role="alertdialog" aria-modal aria-label="Alert" style={styles.box} onPress={close}>
          <CustomText style={styles.heading}>Alert</CustomText>
          <CustomText style={styles.text}>{error}</CustomText>
          <CustomGradientButton title="OK" style={styles.button} onPress={close} />
        </Pressable>
      </Pressable>
    </Topmost>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    zIndex: 10000,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${colors.white}80`,
  },
  box: {
    width: '85%',
    alignItems: 'center',
    padding: widthPixels(20),
    borderRadius: 5,
    backgroundColor: colors.white,
    boxShadow: `0 4px 24px ${colors.black}30`,
  },
  heading: { fontFamily: fonts.SemiBold, fontSize: scaledFont(16), color: colors.textBlack },
  text: {
    marginTop: heightPixels(10),
    fontFamily: fonts.Regular,
    fontSize: scaledFont(14),
    textAlign: 'center',
    color: colors.textBlack,
  },
  button: { width: '100%', maxWidth: widthPixels(200), marginTop: widthPixels(10) },
});
