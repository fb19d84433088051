import { ScreenFrame } from '@/components/base/ScreenFrame';
import { Header } from '@/components/headers/Header';
import { LoadView } from '@/components/placeholders/LoadView';
import { NoDataFoundComponent } from '@/components/placeholders/NoDataFoundComponent';
import { RowPlaceholders } from '@/components/placeholders/RowPlaceholders';
import { useFocusLoad } from '@/hooks/useFocusLoad';
import { useLoad } from '@/hooks/useLoad';
import type { ScreenProps } from '@/navigation';
import { useAppSelector } from '@/state';
import { clearPbrConnectedSellerResponse, requestPbrConnectedSeller } from '@/state/account/slice';
import { useBuyerFeedback } from './feedback/useBuyerFeedback';
import { BuyLeadServices } from './parts/BuyLeadServices';
import { FactBand } from './parts/FactBand';
import { PbrBySellerstyles as styles } from './styles';

/** The sellers who are connected to one requirement. */
export function PbrBySellerScreen({ navigation, route }: ScreenProps<'PbrBySellerScreen'>) {
  const { title, quick_inq_id, quantity, city, price } = route.params;
  const goBack = () => navigation.goBack();
  const sellers = useAppSelector(state => state.accountReducer.pbrConncetedSelllerData);
  const load = useLoad({
    request: () => requestPbrConnectedSeller({ offset: 1, limit: 50, quick_inq_id }),
    clear: clearPbrConnectedSellerResponse,
    key: quick_inq_id,
    isEmpty: !sellers.length,
  });
  const feedback = useBuyerFeedback({ goToMyRequirement: goBack });
  useFocusLoad(() => feedback.openIfDue(quick_inq_id), undefined, quick_inq_id);

  return (
    <ScreenFrame header={<Header title={title} onBackPress={goBack} />}>
      <FactBand isBlue quantity={quantity} city={city} price={price} style={styles.band} />
      <LoadView
        load={load}
        placeholder={<RowPlaceholders />}
        empty={<NoDataFoundComponent screenName="PbrBySellerScreen" />}
      >
        <BuyLeadServices sellers={sellers} />
      </LoadView>
      {feedback.popup}
    </ScreenFrame>
  );
}
