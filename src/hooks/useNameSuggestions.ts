import { useState } from 'react';
import type { Action } from 'redux';

import type { KeywordCategoryRow } from '@/services/search';
import { type AppState, useAppDispatch, useAppSelector } from '@/state';
import { requestCat } from '@/state/requirement/slice';
import * as search from '@/state/search/slice';
import { useBlur } from './useFocus';

interface SuggestionSource<Entry> {
  select: (state: AppState) => Entry[];
  request: (text: string) => Action;
  /** Also cancels the pending request. */
  clear: () => Action;
  /** The shortest trimmed text that is looked up. */
  minLength: number;
  afterPick?: (entry: Entry) => Action;
}

/** Plain product names. A pick fetches the categories that fit it into `catResponse`. */
export const productNames: SuggestionSource<string> = {
  select: state => state.searchReducer.searchListData,
  request: search.requestSearchData,
  clear: search.clearSearchData,
  minLength: 3,
  afterPick: product_name => requestCat({ product_name }),
};

/** Keywords that come with their own id and their category's. */
export const categoryKeywords: SuggestionSource<KeywordCategoryRow> = {
  select: state => state.searchReducer.searchCategoryIdListData,
  request: search.requestSearchCategoryId,
  clear: search.clearSearchCategoryId,
  minLength: 1,
};

const none: never[] = [];

/**
 * Suggestions for a product name field, for `NameSuggestionList`. The caller keeps the text and calls `update` on every
 * change. Other screens fill the same store field, so `entries` is empty until this field has been typed in.
 */
export function useNameSuggestions<Entry>(source: SuggestionSource<Entry>) {
  const dispatch = useAppDispatch();
  const [isOpen, setIsOpen] = useState(false);
  const entries = useAppSelector(state => (isOpen ? source.select(state) : none));

  const close = () => {
    setIsOpen(false);
    dispatch(source.clear());
  };
  useBlur(() => isOpen && close());

  return {
    entries,
    close,
    update: (text: string) => {
      if (text.trim().length < source.minLength) return close();
      if (!isOpen) dispatch(source.clear());
      setIsOpen(true);
      dispatch(source.request(text));
    },
    pick: (entry: Entry) => {
      close();
      if (source.afterPick) dispatch(source.afterPick(entry));
    },
  };
}
