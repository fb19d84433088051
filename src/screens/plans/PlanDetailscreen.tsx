import { useState } from 'react';

import { ScreenFrame } from '@/components/base/ScreenFrame';
import { WebPageView } from '@/components/base/WebPageView';
import { Header } from '@/components/headers/Header';
import { useBackKey } from '@/hooks/useBackKey';
import type { ScreenProps } from '@/navigation';
import { alert } from '@/platform/dialogs';
import { paymentPageUrl } from '@/services/orderHistory';
import { useAppStore } from '@/state';
import { colors } from '@/theme/colors';
import { PlanSummary } from './parts/PlanSummary';

export function PlanDetailscreen({ route, navigation }: ScreenProps<'PlanDetailscreen'>) {
  const { planData } = route.params;
  const store = useAppStore();
  // Built once: a profile that changes later must not reload the page in the middle of a payment.
  const [paymentUrl, setPaymentUrl] = useState<string>();

  const onActivate = () => setPaymentUrl(paymentPageUrl(store.getState().authReducer.profileData, planData));

  const onBackPress = () => {
    if (!paymentUrl) return navigation.goBack();
    alert('Alert', 'Do you want to close this transaction?', [
      { text: 'No', cancel: true },
      { text: 'Yes', onPress: () => navigation.goBack() },
    ]);
  };
  useBackKey(onBackPress, Boolean(paymentUrl));

  return (
    <ScreenFrame header={<Header title={paymentUrl ? 'Payment' : 'Plan Summary'} onBackPress={onBackPress} />}>
      {paymentUrl ? (
        <WebPageView url={paymentUrl} spinnerColor={colors.activityIndicator} loadingBackground={`${colors.white}80`} />
      ) : (
        <PlanSummary plan={planData} onActivate={onActivate} />
      )}
    </ScreenFrame>
  );
}
