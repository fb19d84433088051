import { type Ref, useImperativeHandle, useState } from 'react';

import { ModalPopup } from '@/components/overlays/ModalPopup';
import { ModalPopupItemOne } from '@/components/overlays/ModalPopupItemOne';
import { PopupCard } from '@/components/overlays/PopupCard';
import { images } from '@/constants/images';
import { useResponse } from '@/hooks/useResponse';
import type { CatalogProductRow } from '@/services/product';
import { useAppDispatch, useAppSelector } from '@/state';
import { clearProductActive, productActiveRequest } from '@/state/product/slice';
import type { ProductSheetHandle } from './ProductOpenRbSheet';

/** Confirms switching a product on or off and shows the service's message. The rows don't offer the switch yet. */
export function ProductActivation({ ref }: { ref?: Ref<ProductSheetHandle> }) {
  const dispatch = useAppDispatch();
  const response = useAppSelector(state => state.productReducer.producactive);
  const [product, setProduct] = useState<CatalogProductRow>();
  const [message, setMessage] = useState('');
  useImperativeHandle(ref, () => ({ open: setProduct }));
  useResponse(response, clearProductActive, setMessage);

  const close = () => setProduct(undefined);
  const confirm = ({ source, product_id, inactive }: CatalogProductRow) => {
    dispatch(productActiveRequest({ source, product_id, inactive: !inactive }));
    close();
  };

  return (
    <>
      {product && (
        <ModalPopup visible onRequestClose={close}>
          <ModalPopupActive
            activeDeativebollesn={!!product.inactive}
            onOkPress={() => confirm(product)}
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
