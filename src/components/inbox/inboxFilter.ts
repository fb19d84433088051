import { noDays } from './DateRange';

/** An empty or missing key doesn't filter. */
export interface InboxFilter {
  date_from?: string;
  date_to?: string;
  location?: string;
  label?: string;
  /** A business keyword's `kw_id`. */
  categories?: number | string;
  order_value?: string;
  currency?: string;
  source?: string;
}

/** Received inquiries or buy leads. */
export type InboxMode = 'r' | 'b';

/** The sheet's current selections. */
interface InboxPicks {
  days: typeof noDays;
  location?: string;
  label?: string;
  source?: string;
  keyword?: number;
  orderValue?: string;
  currency: string;
}

export const noPicks: InboxPicks = { days: noDays, currency: 'INR' };
export const firstPicks: InboxPicks = { ...noPicks, location: 'All' };

const extractNumber = (text: string) => String(parseInt(text.replace(/\D/g, ''), 10));

/** Merges the selections into the filter, removing deselected options. */
export const filterBy = (current: InboxFilter, picks: InboxPicks, mode?: string): InboxFilter => ({
  ...current,
  ...(picks.days.from && { date_from: picks.days.from }),
  ...(picks.days.to && { date_to: picks.days.to }),
  ...(picks.location && { location: picks.location }),
  label: picks.label,
  ...(mode === 'b' && {
    categories: picks.keyword,
    order_value: picks.orderValue && extractNumber(picks.orderValue),
    currency: picks.currency,
  }),
  source: (mode === 'r' && picks.source) || '',
});

const empty: Required<InboxFilter> = {
  date_from: '',
  date_to: '',
  location: '',
  label: '',
  categories: '',
  order_value: '',
  currency: '',
  source: '',
};

export const unfiltered = (current: InboxFilter): InboxFilter => ({ ...current, ...empty });
