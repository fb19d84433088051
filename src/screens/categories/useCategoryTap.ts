import { AnalyticsEvents } from '@/constants/events';
import { open, openListing } from '@/navigation';
import type { CategoryNodeRecord } from '@/services/search';
import { useAppSelector } from '@/state';
import { analyticsTracker } from '@/utils/analytics';

type Tap = (node: CategoryNodeRecord) => void;

const paramsOf = ({ cat_name, cat_id }: CategoryNodeRecord) => ({ title: cat_name, catId: cat_id });

const searchByName: Tap = ({ cat_name }) => openListing(cat_name, `from_categoryScreen?Keyword=${cat_name}`);
const subCategories: Tap = ({ cat_id, cat_name }) =>
  open({
    navigator: 'CategoryStackNavigations',
    screen: 'CategorySubtitleScreen',
    params: { cat_id, title: cat_name },
  });
const microCategories: Tap = node =>
  open({ navigator: 'CategoryStackNavigations', screen: 'MicroCategoryScreen', params: paramsOf(node) });
const searchListing: Tap = node =>
  open({ navigator: 'ProductStackNavigations', screen: 'ProductListingScreen', params: paramsOf(node) });
const categoryListing: Tap = node =>
  open({ navigator: 'ProductStackNavigations', screen: 'ProductListingOldScreen', params: paramsOf(node) });
const microListing: Tap = node =>
  open({
    navigator: 'MicrocategoryListingStackNavigations',
    screen: 'ProductListingForMicroCategoryScreen',
    params: paramsOf(node),
  });

type Outcome = Tap | 'inPlace' | undefined;

/** What a tap does, by where the node is shown and by its `children_count`. */
const taps = {
  top: { event: AnalyticsEvents.ClickedOnCategory, none: searchByName, one: subCategories, more: subCategories },
  sub: { event: AnalyticsEvents.ClickedOnSubCategory, none: categoryListing, one: microCategories, more: 'inPlace' },
  rail: { event: AnalyticsEvents.ClickedOnMicroCategory, none: searchListing, one: 'inPlace', more: undefined },
  micro: { event: undefined, none: microListing, one: 'inPlace', more: undefined },
} satisfies Record<string, { event?: string } & Record<'none' | 'one' | 'more', Outcome>>;

/** `inPlace` handles the taps that stay on the screen. */
export function useCategoryTap(place: keyof typeof taps, inPlace?: Tap): Tap {
  const userId = useAppSelector(state => state.authReducer.profileData?.userid);

  return node => {
    const { cat_id, cat_name, children_count } = node;
    const { event, none, one, more } = taps[place];
    if (event) analyticsTracker(event, { userid: String(userId ?? ''), cat_id: String(cat_id ?? ''), title: cat_name });
    if (cat_id == null) return;
    const outcome = children_count === 0 ? none : children_count === 1 ? one : more;
    (outcome === 'inPlace' ? inPlace : outcome)?.(node);
  };
}
