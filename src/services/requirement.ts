import { post, raw } from './client';
import type { ApiResponse } from './envelope';
import { fieldSalesHeader } from './headers';
import { optional } from './shape';

export interface RequirementPostBody {
  product_name: string;
  quantity: string;
  unit: string;
  mobile?: string;
}

/** A category matching a product name, with its parent. */
export interface CategoryLookupRecord {
  id: number;
  text: string;
  cat_id: number;
  cat_name: string;
  p_cat_id: number;
  p_cat_name: string;
}

/** The field-sales service has an envelope of its own. */
export interface FieldSalesEnvelope {
  SUCCESS?: { DATA_DD: CategoryLookupRecord[] };
}

const postRequirement = (requirement: object): ApiResponse => post('POST_REQUIRMENT', requirement);

export const postByreqService = {
  getCat: (product: { product_name: string }): Promise<FieldSalesEnvelope | undefined> =>
    post('GET_CAT', product, {
      headers: fieldSalesHeader,
      ...raw,
      bodyShape: { SUCCESS: optional({ DATA_DD: [{ id: 'scalar', text: 'string' }] }) },
    }),

  postByReqSingleRequest: (requirement: RequirementPostBody) => postRequirement(requirement),
  // The three-step variant
  postByReqFirstRequest: postRequirement,
  postByReqSecondRequest: postRequirement,
  postByReqFinalRequest: postRequirement,
};
