import type { CatalogProgressRecord, InquiryKeywordRecord } from '../../src/services/account';
import { leadCategories } from '../data/leads';
import { states } from '../data/states';
import { dateText, hoursAgo } from '../data/time';
import { done, type Handler, none, ok, ownHost, routes } from '../route';

const saveLocations: Handler = ({ user, body }) => {
  user.business_states = states.filter(({ state_id }) => body.business_states.includes(state_id));
  return done('Your locations have been saved');
};

const stages = ['invoice_data', 'verification_date_time', 'mattersheet_data', 'devlopment_date_time'] as const;
const finished = 3;

/** What a seller wants inquiries for, and from where; and how far the catalogue has come. */
export const settingRoutes = routes({
  'GET restapi/manage_keyword': ({ user }, { keywordsOff }) =>
    ok(
      leadCategories.slice(0, 12).map(({ name: keyword }): InquiryKeywordRecord => ({
        keyword,
        status: keywordsOff[user.userid]?.includes(keyword) ? 'disable' : 'enable',
      })),
    ),

  'POST restapi/manage_keyword': ({ user, body }, { keywordsOff }) => {
    const others = (keywordsOff[user.userid] ?? []).filter(keyword => keyword !== body.keyword);
    keywordsOff[user.userid] = body.status === 'disable' ? [...others, body.keyword] : others;
    return done(`Keyword ${body.status === 'disable' ? 'deactivated' : 'activated'} successfully`);
  },

  'GET restapi/state_list': ({ query }) => {
    const found = states.filter(({ state }) => state.toLowerCase().includes((query.state ?? '').toLowerCase()));
    return found.length ? ok(found) : none('No such state');
  },
  'POST restapi/update_business_state_profile': saveLocations,
  'POST restapi/mobile_app/business-location-details-and-update': saveLocations,

  'GET housekeeping/odd/app_catalog_progress_report.html': ({ user }) => {
    const reached = stages.map((stage, index) => {
      const generated_on = dateText(hoursAgo((stages.length - index) * 110));
      return [stage, index < finished ? { status: 'completed', generated_on } : { status: 'pending' }] as const;
    });
    const { co_name, city, state } = user;
    const record: CatalogProgressRecord = {
      profile_data: { co_name, city, state, country: 'India' },
      ...Object.fromEntries(reached),
      invoice_data: { ...reached[0][1], invoice_no: `INV-${user.profile_id}` },
      catalog_url: `${ownHost}catalogue/${user.profile_id}`,
    };
    return ok([record]);
  },
});
