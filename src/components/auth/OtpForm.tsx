import { useState } from 'react';
import { Keyboard, View } from 'react-native';

import { textPlaceholder } from '@/constants/formTexts';
import { useCountdown } from '@/hooks/useCountdown';
import { colors } from '@/theme/colors';
import { analyticsTracker } from '@/utils/analytics';
import { CustomText } from '../base/CustomText';
import { Touch } from '../base/Touch';
import { AuthButton } from './AuthButton';
import { AuthFrame, type AuthFrameProps, AuthTitle } from './AuthFrame';
import { CodeCells } from './CodeCells';
import { NewOtpstaticNumbers as numbers, NewOtpstyles as styles } from './NewOtp.styles';

export const otpPage = { page_name: 'OTP Page' };

interface OtpFormProps extends Pick<AuthFrameProps, 'logo' | 'loading' | 'onBack'> {
  /** The number or email address that the code was sent to. */
  target: string;
  /** Renders the target on its own line. */
  isTargetBelow?: boolean;
  onVerify: (code: string) => void;
  /** Without it there is no resend link and no countdown. */
  onResend?: () => void;
}

/** The form for a four-digit code. Each attempt clears the cells. */
export function OtpForm({ target, isTargetBelow, onVerify, onResend, ...frame }: OtpFormProps) {
  const [code, setCode] = useState('');

  const handleVerify = () => {
    if (code.length < numbers.codeLength) return;
    Keyboard.dismiss();
    onVerify(code);
    setCode('');
  };

  const sentTo = (
    <>
      {`${textPlaceholder.otpSend}${isTargetBelow ? '\n' : ' '}`}
      <CustomText weight="Bold" color={colors.darkBlue}>
        {target}
      </CustomText>
    </>
  );

  return (
    <AuthFrame heading={<AuthTitle title={textPlaceholder.otp} text={sentTo} />} {...frame}>
      <CodeCells code={code} setCode={setCode} onDone={handleVerify} />
      <AuthButton title={textPlaceholder.verifyAndProceed} hasArrow onPress={handleVerify} />
      {onResend && <ResendRow onResend={onResend} />}
    </AuthFrame>
  );
}

function ResendRow({ onResend }: { onResend: () => void }) {
  const [left, restart] = useCountdown(numbers.seconds);

  const handleResend = () => {
    if (left > 0) return;
    restart(numbers.seconds - 1);
    analyticsTracker('resend_otp', otpPage);
    onResend();
  };

  return (
    <View style={styles.resendRow}>
      <CustomText
        size={14}
        weight="Regular"
        color={colors.cyanBlue}
      >{`${textPlaceholder.didntReceiveOtp} `}</CustomText>
      <Touch hitSlop={12} onPress={handleResend}>
        <CustomText
          size={14}
          weight="Medium"
          color={left > 0 ? colors.pbrGrey : colors.textOrange}
          style={styles.resend}
        >
          {textPlaceholder.resendNow}
        </CustomText>
      </Touch>
      <CustomText size={14} weight="Medium" color={colors.darkBlue} style={styles.seconds}>{`00:${left}`}</CustomText>
    </View>
  );
}
