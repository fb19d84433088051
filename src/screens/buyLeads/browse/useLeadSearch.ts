import { useState } from 'react';

import { countryFullName } from '@/constants/countries';
import { useFocusLoad } from '@/hooks/useFocusLoad';
import { usePagedList } from '@/hooks/usePagedList';
import type { BuyLeadCard } from '@/services/buyLead';
import { useAppSelector } from '@/state';
import * as inquiry from '@/state/inquiry/slice';
import type { LeadSearchValues } from './LeadSearchForm';

export type LeadSearch = LeadSearchValues & { city?: string };

const limit = 10;
const noLeads: BuyLeadCard[] = [];

function searchPage({ searchText, countryText, dayText, city }: LeadSearch, page: number) {
  const country = countryFullName.find(({ label }) => label === countryText)?.country;
  const query = { keyword: searchText.trim(), country, duration: dayText, city };
  return page === 1 ? inquiry.requestBuyLeadSearch(query) : inquiry.requestMoreBuyLeadSearch({ ...query, page, limit });
}

const categoryPage = (category_id: string | number, page: number) =>
  (page === 1 ? inquiry.requestBuyLeadCategoryListing : inquiry.requestMoreBuyLeadCategoryListing)({
    category_id,
    limit,
    page,
  });

/** Lists the search that was sent last or, until there is one, the category. Later pages ignore edits to the form. */
export function useLeadSearch(initial: LeadSearchValues, categoryId: string | number) {
  const [search, setSearch] = useState<LeadSearch | undefined>(initial.searchText ? initial : undefined);
  const [searchCount, setSearchCount] = useState(0);
  const hasQuery = Boolean(search || categoryId);

  const list = usePagedList({
    rows: useAppSelector(({ inquiryReducer }) =>
      search
        ? (inquiryReducer.responseBuyLeadSearch.listing_data ?? noLeads)
        : inquiryReducer.responseBuyLeadCatListing,
    ),
    request: page => (search ? searchPage(search, page) : categoryPage(categoryId, page)),
    clear: () => [inquiry.newBuyLeadNoDataClear(), inquiry.clearBuyLeadCategoryListing(), inquiry.clearBuyLeadSearch()],
  });
  // Also on return from a lead, whose related leads have replaced the category listing.
  useFocusLoad(() => hasQuery && list.load(), list.clear, searchCount);

  const startSearch = (next: LeadSearch) => {
    setSearch(next);
    setSearchCount(count => count + 1);
  };

  return { list, search, hasQuery, startSearch };
}
