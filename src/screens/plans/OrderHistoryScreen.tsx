import { useEffect, useState } from 'react';

import { CustomFlatList } from '@/components/base/containers';
import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Header } from '@/components/headers/Header';
import { LoadView } from '@/components/placeholders/LoadView';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { settings } from '@/constants/settings';
import { useLoad } from '@/hooks/useLoad';
import type { ScreenProps } from '@/navigation';
import type { ScreenParams } from '@/navigation/routes';
import { type OrderHistoryQuery, orderHistoryToken, type OrderRecord } from '@/services/orderHistory';
import { useAppSelector } from '@/state';
import { clearOrderHistory, getOrderHistory } from '@/state/orderHistory/slice';
import { OrderHistoryItem, OrderhistoryShimmer } from './parts/OrderHistoryItem';

type InvoiceParams = ScreenParams['InvoiceScreen'];

interface Credentials {
  user: OrderHistoryQuery;
  token: string;
}

/** Undefined until the digest has been computed. */
function useCredentials() {
  const profileID = useAppSelector(state => state.authReducer.profileData?.profile_id ?? 0);
  const userID = useAppSelector(state => state.authReducer.profileData?.userid ?? 0);
  const [credentials, setCredentials] = useState<Credentials>();

  useEffect(() => {
    const user = { profileID, userID };
    // Without a token the service refuses, which ends in "Retry" instead of endless placeholders.
    void orderHistoryToken(user)
      .catch(() => '')
      .then(token => setCredentials({ user, token }));
  }, [profileID, userID]);

  return credentials;
}

export function OrderHistoryScreen({ navigation }: ScreenProps<'OrderHistoryScreen'>) {
  const credentials = useCredentials();
  const openInvoice = (params: InvoiceParams) => navigation.navigate('InvoiceScreen', params);

  return (
    <ScreenFrame header={<Header title="Order History" onBackPress={() => navigation.goBack()} />}>
      {!settings.orderHistoryKey ? (
        <NoDataFoundComponent screenName="OrdersUnavailable" />
      ) : credentials ? (
        <OrderHistoryServices {...credentials} onOpenInvoice={openInvoice} />
      ) : (
        <OrderhistoryShimmer />
      )}
    </ScreenFrame>
  );
}

interface OrderHistoryServicesProps extends Credentials {
  onOpenInvoice: (params: InvoiceParams) => void;
}

function OrderHistoryServices({ user, token, onOpenInvoice }: OrderHistoryServicesProps) {
  const response = useAppSelector(state => state.orderHistoryReducer.orderHistoryResponse);
  const orders = Array.isArray(response) ? response : [];
  const load = useLoad({
    request: () => getOrderHistory(user, token),
    clear: clearOrderHistory,
    key: token,
    isEmpty: orders.length === 0,
  });

  const createInvoice = ({ order_id, merchant_param5 }: OrderRecord) =>
    onOpenInvoice({ order_id, merchant_param5, userid: user.userID });

  return (
    <LoadView
      load={load}
      placeholder={<OrderhistoryShimmer />}
      empty={<NoDataFoundComponent screenName="OrderhistoryScreen" />}
    >
      <CustomFlatList
        data={orders}
        keyExtractor={(order, index) => `${order.order_id}-${index}`}
        renderItem={({ item }) => <OrderHistoryItem item={item} createInvoice={createInvoice} />}
      />
    </LoadView>
  );
}
