import { View } from 'react-native';

import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Header } from '@/components/headers/Header';
import { LoadView } from '@/components/placeholders/LoadView';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { settings } from '@/constants/settings';
import { useLoad } from '@/hooks/useLoad';
import type { ScreenProps } from '@/navigation';
import type { ScreenParams } from '@/navigation/routes';
import { WebPage } from '@/platform/WebPage';
import { useAppSelector } from '@/state';
import { clearInvoice, createInvoiceRequest } from '@/state/orderHistory/slice';
import { openAppLink } from '@/utils/handOff';
import { Invoicescreenstyles as styles } from './styles/Orderhistory';

export const InvoiceScreen = ({ route: { params }, navigation }: ScreenProps<'InvoiceScreen'>) => (
  <ScreenFrame header={<Header title="Invoice" onBackPress={() => navigation.goBack()} />}>
    {settings.invoiceKey && params.order_id ? (
      <Invoice {...params} />
    ) : (
      <NoDataFoundComponent screenName="InvoicesUnavailable" />
    )}
  </ScreenFrame>
);

function Invoice({ order_id, merchant_param5 = '', userid }: ScreenParams['InvoiceScreen']) {
  const html = useAppSelector(state => state.orderHistoryReducer.invoice.RECIEPT);
  const load = useLoad({
    request: () => createInvoiceRequest(order_id, merchant_param5, userid),
    clear: clearInvoice,
    key: order_id,
    isEmpty: !html,
  });

  return (
    <LoadView load={load}>
      <View style={styles.invoice}>
        <WebPage html={html} scripts={false} onAppLink={openAppLink} />
      </View>
    </LoadView>
  );
}
