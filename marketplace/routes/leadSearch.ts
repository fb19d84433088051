/*
 * Lets a user look through buy trade leads by category or by words, and open one with its buyer's
 * details. The lead lists start from what `onOffer` or `onOfferFor` returns for the user, narrow
 * that down, and turn the leads into cards. Requests for a single lead go through `withLead` from
 * `leads.ts`. The handlers here write nothing to the world, so opening the details doesn't add the
 * user to the lead's `readBy`.
 */
import type { BuyLeadDetailRecord, SuggestedLeadCategories } from '../../src/services/buyLead';
import type { LeadCategoryTile } from '../../src/services/home';
import { picture } from '../data/urls';
import { companiesWithoutApp } from '../data/buyers';
import { leadCategories, leadCategoriesOf, leadGroups } from '../data/leads';
import { now } from '../data/time';
import { accountOf } from '../model/conversations';
import { card, onOffer, onOfferFor } from '../model/leads';
import { withLead } from './leads';
import { none, ok, page, routes } from './route';

/** Browsing and searching leads outside the inbox. */
export const leadSearchRoutes = routes({
  'GET restapi/latest_buylead': ({ user }, world) =>
    ok(
      onOfferFor(world, user)
        .slice(0, 10)
        .map(lead => card(world, lead)),
    ),

  'GET restapi/buylead_categories': ({ query, user }, world) => {
    // Uses the same source and test as `category_buylead_listing`, so the number on a category
    // agrees with the rows listed when it is opened. The leads are filtered anew for each
    // category.
    const count = (id: number) => onOffer(world, user).filter(({ category_id }) => category_id === id).length;
    const groups = page(leadGroups, query.page, query.limit).map(({ name, categories }) => {
      const sub_cat_data = categories.map(category => ({
        sub_cat_id: category.id,
        sub_cat: category.name,
        sub_cat_count: count(category.id),
        sub_cat_img: picture('products', category.name),
      }));
      return [name, { sub_cat_data }];
    });
    // The group names become object keys, so two groups of the same name on a page would collapse
    // into the later one.
    return groups.length ? ok<SuggestedLeadCategories>(Object.fromEntries(groups)) : none('No more categories');
  },

  'GET restapi/buylead_search': ({ query, user }, world) => {
    // One matching word is enough: "cotton yarn" also finds "Cotton shirts". Without a keyword the
    // list is `['']`, and since each text includes the empty string, every lead passes this test.
    const words = (query.keyword ?? '').toLowerCase().split(' ');
    const found = onOffer(world, user).filter(lead => {
      const { country_code_id } = accountOf(world, lead.buyer);
      // The `!` demands that each lead's `category_id` exists in `leadCategories`; an unknown id
      // would make the search throw.
      const group = leadCategories.find(({ id }) => id === lead.category_id)!.name;
      const text = `${lead.product_name} ${group}`.toLowerCase();
      // The duration is in days and `posted` in seconds: 7 gives 7 × 86400 = 604800 seconds back
      // from now. Country and duration are skipped when absent.
      return (
        words.some(word => text.includes(word)) &&
        (!query.country || query.country === country_code_id) &&
        (!query.duration || lead.posted >= now() - Number(query.duration) * 86400)
      );
    });
    // Counted before the city filter, so the other cities stay available after one is chosen. With
    // 3 leads in Surat and 2 in Pune, choosing Pune lists 2, yet `city_data` still holds both
    // numbers.
    const city_data: Record<string, number> = {};
    for (const { buyer } of found) {
      const { city } = accountOf(world, buyer);
      city_data[city] = (city_data[city] ?? 0) + 1;
    }
    const rows = found.filter(({ buyer }) => !query.city || accountOf(world, buyer).city === query.city);
    const listing_data = page(rows, query.page, 10).map(lead => card(world, lead));
    return listing_data.length ? ok({ listing_data, city_data }) : none('No buy trade leads found');
  },

  'GET restapi/category_buylead_listing': ({ query, user }, world) => {
    // A missing `category_id` becomes `NaN`, which matches no lead and leads to the `none` answer.
    const rows = onOffer(world, user).filter(({ category_id }) => category_id === Number(query.category_id));
    const cards = page(rows, query.page, query.limit).map(lead => card(world, lead));
    return cards.length ? ok(cards) : none('No buy trade leads found');
  },

  'GET restapi/buylead_details': withLead((lead, _, world) => {
    const { name, co_name, address, city, default_mobile } = accountOf(world, lead.buyer);
    return ok<BuyLeadDetailRecord>({
      ...card(world, lead),
      username: name,
      co_name,
      address: [address, city].filter(Boolean).join(', '),
      mobile: default_mobile,
      category_id: lead.category_id,
    });
  }),

  'GET restapi/check_app/': withLead(({ buyer }, _, world) =>
    ok({ app_exists: !companiesWithoutApp.includes(accountOf(world, buyer).co_name ?? '') }),
  ),

  // The seller's own trade comes first.
  'GET profile/product_buyleads': ({ query, user }, world) => {
    // The `Set` keeps the first occurrence, so with own trade B and categories A, B, C the order
    // is B, A, C. It compares by identity, so this works only if `leadCategoriesOf` returns the
    // same objects that `leadCategories` holds. A missing or zero limit means 30.
    const own = leadCategoriesOf(world.products, user.profile_id);
    return ok(
      [...new Set([...own, ...leadCategories])]
        .slice(0, Number(query.limit) || 30)
        .map(({ name }): LeadCategoryTile => ({ category_name: name, category_image: picture('tiles', name) })),
    );
  },
});
