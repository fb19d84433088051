import { Pressable } from 'react-native';

import { useAppDispatch, useAppSelector } from '@/state';
import { clearError, isAlert } from '@/state/api/slice';
import { CustomText } from '../base/CustomText';
import { CustomGradientButton } from '../buttons/CustomGradientButton';
import { CommonAlertstyles as styles } from './CommonAlert.styles';
import { Topmost } from './Dialogs';

/** Shows the store's request error until the user dismisses it. */
export function CommonAlert() {
  const error = useAppSelector(state => state.apiReducer.error);
  const dispatch = useAppDispatch();
  if (!isAlert(error)) return null;

  const close = () => dispatch(clearError());
  return (
    <Topmost onBack={close}>
      <Pressable style={styles.container} onPress={close} accessible={false}>
        <Pressable role="alertdialog" aria-modal aria-label="Alert" style={styles.alertBox} onPress={close}>
          <CustomText style={styles.alertHeading}>Alert</CustomText>
          <CustomText style={styles.errorStyle}>{error}</CustomText>
          <CustomGradientButton title="OK" style={styles.gradientButtonStyle} onPress={close} />
        </Pressable>
      </Pressable>
    </Topmost>
  );
}
