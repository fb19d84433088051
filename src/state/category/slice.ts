import type { CategoryNodeRecord } from '@/services/search';
import { defineSlice } from '../defineSlice';

/** The category tree: the whole top level, and one branch of each lower level. */
export const category = defineSlice({
  saved: {},
  notSaved: {
    categoryData: [] as CategoryNodeRecord[],
    subCategoryData: [] as CategoryNodeRecord[],
    microCategoryData: [] as CategoryNodeRecord[],
  },
});
/** @public */
export const { reducer: categoryReducer, types } = category;
const { trigger, set, clear, reset } = category;

type Id = number | string;

export const requestCategoryData = trigger('REQUEST_GET_CATEGORY');
export const setCategoryData = set('SET_CATEGORY_DATA', 'categoryData', 'data');
/** @public */
export const clearCategoryData = clear('CLEAR_CATEGORY_DATA', 'categoryData');

export const requestSubCategory = trigger('REQUEST_GET_SUB_CATEGORY', (data: { cat_id: Id }) => ({ data }));
export const setSubCategory = set('SET_SUB_CATEGORY', 'subCategoryData', 'data');
export const clearSubCategoryData = clear('CLEAR_SUB_CATEGORY_DATA', 'subCategoryData');

export const requestMicroCategoryData = trigger('REQUEST_GET_MICRO_CATEGORY', (data: { cate_id: Id }) => ({ data }));
export const setMicroCategoryData = set('SET_MICRO_CATEGORY', 'microCategoryData', 'data');
export const clearMicroCategoryData = clear('CLEAR_MICRO_CATEGORY', 'microCategoryData');

/**
 * Shares its action type with the search slice's reset, which sign-out dispatches.
 * @public
 */
export const resetCategoryReducer = reset({ RESET_CATEGORY_REDUCER: 'RESET_SEARCH_REDUCER' });
