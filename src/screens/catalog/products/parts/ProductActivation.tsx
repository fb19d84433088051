import { type Ref, useImperativeHandle, useState } from 'react';

import { ModalPopup } from '@/components/overlays/ModalPopup';
import { ModalPopupItemOne } from '@/components/overlays/ModalPopupItemOne';
import { PopupCard } from '@/components/overlays/PopupCard';
import { images } from '@/constants/images';
import { useRequest } from '@/hooks/useRequest';
import type { CatalogProductRow } from '@/services/product';
import { useAppDispatch } from '@/state';
import { clearProductActive, productActiveRequest } from '@/state/product/slice';
import type { ProductSheetHandle } from './ProductOpenRbSheet';

/** Confirms switching a product on or off and shows the service's message. The rows don't offer the switch yet. */
export function ProductActivation({ ref }: { ref?: Ref<ProductSheetHandle> }) {
  const dispatch = useAppDispatch();
  const { send } = useRequest();
  const [product, setProduct] = useState<CatalogProductRow>();
  const [message, setMessage] = useState('');
  useImperativeHandle(ref, () => ({ open: setProduct }));

  const close = () => setProduct(undefined);
  const confirm = async ({ source, product_id, inactive }: CatalogProductRow) => {
    close();
    const { status, response } = await send(productActiveRequest({ source, product_id, inactive: !inactive }));
    if (status !== 'success') return;
    dispatch(clearProductActive());
    setMessage(response.msg);
  };

  return (
    <>
      {product && (
        <ModalPopup visible onRequestClose={close}>
          <ModalPopupActive
            activeDeativebollesn={!!product.inactive}
            onOkPress={() => void confirm(product)}
            onCancel={close}
          />
        </ModalPopup>
      )}
      <ModalPopup visible={!!message}>
        <ModalPopupItemOne desc={message} onOkPress={() => setMessage('')} />
      </ModalPopup>
    </>
  );
}

interface ModalPopupActiveProps {
  /** True to activate, false to deactivate. */
  activeDeativebollesn: boolean;
  onOkPress: () => void;
  onCancel: () => void;
}

const ModalPopupActive = ({ activeDeativebollesn: activates, onOkPress, onCancel }: ModalPopupActiveProps) => (
  <PopupCard
    picture={images.ActiveImage}
    title={`${activates ? 'Active' : 'Inactive'} Your Product`}
    text={`Are you sure you want to ${activates ? 'activated' : 'inactivated'} your product?`}
    buttons={[
      { title: 'No', onPress: onCancel },
      { title: 'Yes', onPress: onOkPress },
    ]}
  />
);
