import { useState } from 'react';

import { Source } from '@/constants/options';
import { useFocus } from '@/hooks/useFocus';
import { type Form, useFormValue } from '@/hooks/useForm';
import { useSellerCatalog } from '@/hooks/useSellerCatalog';
import { useAppDispatch, useAppSelector } from '@/state';
import { clearCatResponse } from '@/state/requirement/slice';
import { type BasicDetails, isCatalogSource, noCategories } from './basicDetails';

interface ProductTypeOptions {
  /** A stored product keeps its kind: its id means nothing under the other source. */
  isStored: boolean;
  /** The product to edit hasn't arrived yet. */
  isUnknown: boolean;
  onChanged: () => void;
}

/** The choice between a featured product and one in a catalogue. */
export function useProductType(details: Form<BasicDetails>, { isStored, isUnknown, onChanged }: ProductTypeOptions) {
  const dispatch = useAppDispatch();
  const catalogCount = useAppSelector(state => state.productReducer.sellerCatalog.length);
  const isCatalog = isCatalogSource(useFormValue(details, 'source'));
  const catalogId = useFormValue(details, 'catalogId');
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  useSellerCatalog();

  const canChange = !isUnknown && (!isStored || isCatalog);
  const isUnchosen = canChange && catalogId === 0 && catalogCount > 0;
  useFocus(() => isUnchosen && setIsSheetOpen(true), undefined, String(isUnchosen));

  const choose = (chosenId = 0) => {
    details.set({ source: chosenId ? Source.catalog : Source.featuredProduct, catalogId: chosenId });
    if (chosenId === catalogId) return;
    details.set(noCategories);
    details.clearError();
    dispatch(clearCatResponse());
    onChanged();
  };

  return {
    isCatalog,
    canChange,
    hasCatalogs: catalogCount > 0,
    lacksCatalog: isCatalog && catalogId === 0,
    openSheet: () => setIsSheetOpen(true),
    sheet: {
      visible: isSheetOpen,
      featured: isStored ? ('none' as const) : ('last' as const),
      onChoose: choose,
      onClose: () => setIsSheetOpen(false),
    },
  };
}
