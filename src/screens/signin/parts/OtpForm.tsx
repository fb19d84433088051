import { useState } from 'react';
import { Keyboard, View } from 'react-native';

import { CustomText } from '@/components/base/CustomText';
import { Touch } from '@/components/base/Touch';
import { textPlaceholder } from '@/constants/formTexts';
import { colors } from '@/theme/colors';
import { analyticsTracker } from '@/utils/analytics';
import { NewOtpstaticNumbers as numbers, NewOtpstyles as styles } from '../styles';
import { useCountdown } from '@/hooks/useCountdown';
import { AuthButton } from './AuthButton';
import { AuthFrame, AuthTitle } from './AuthFrame';
import { CodeCells } from './CodeCells';

export const otpPage = { page_name: 'OTP Page' };

interface OtpFormProps {
  /** Where the code went. */
  target: string;
  /** Gives the target a line of its own. */
  isTargetBelow?: boolean;
  loading?: boolean;
  onBack?: () => void;
  onVerify: (code: string) => void;
  onResend: () => void;
}

/** Takes the four digits that were sent, and asks for others once their time is up. */
export function OtpForm({ target, isTargetBelow, loading, onBack, onVerify, onResend }: OtpFormProps) {
  const [code, setCode] = useState('');
  const [left, restart] = useCountdown(numbers.seconds);

  const handleVerify = () => {
    if (code.length < numbers.codeLength) return;
    Keyboard.dismiss();
    onVerify(code);
    setCode('');
  };

  const handleResend = () => {
    if (left > 0) return;
    restart(numbers.seconds - 1);
    analyticsTracker('resend_otp', otpPage);
    onResend();
  };

  const sentTo = (
    <>
      {`${textPlaceholder.otpSend}${isTargetBelow ? '\n' : ' '}`}
      <CustomText style={styles.target}>{target}</CustomText>
    </>
  );

  return (
    <AuthFrame heading={<AuthTitle title={textPlaceholder.otp} text={sentTo} />} loading={loading} onBack={onBack}>
      <CodeCells code={code} setCode={setCode} onDone={handleVerify} />
      <AuthButton title={textPlaceholder.verifyAndProceed} hasArrow onPress={handleVerify} />
      <View style={styles.resendRow}>
        <CustomText style={styles.resendText}>{`${textPlaceholder.didntReceiveOtp} `}</CustomText>
        <Touch hitSlop={12} onPress={handleResend}>
          <CustomText style={[styles.resend, { color: left > 0 ? colors.pbrGrey : colors.textOrange }]}>
            {textPlaceholder.resendNow}
          </CustomText>
        </Touch>
        <CustomText style={styles.seconds}>{`00:${left}`}</CustomText>
      </View>
    </AuthFrame>
  );
}
