import { only200 } from '@/services/envelope';
import { searchService } from '@/services/search';
import { ignore, latest } from '../worker';
import * as category from './slice';

export const categoryWatchers = Object.values({
  workRequestGetCategory: latest(category.requestCategoryData, {
    call: () => searchService.getAllCategories(''),
    accept: only200,
    done: r => category.setCategoryData(r.data),
    other: ignore,
  }),
  workGetSubCategory: latest(category.requestSubCategory, {
    call: a => searchService.getSubCategories(a.data.cat_id),
    accept: only200,
    done: r => category.setSubCategory(r.data),
    other: ignore,
    cancelOn: [category.clearSubCategoryData],
  }),
  workGetMicroSubCategory: latest(category.requestMicroCategoryData, {
    call: a => searchService.getMicroCategories(a.data.cate_id),
    accept: only200,
    done: r => category.setMicroCategoryData(r.data),
    other: ignore,
    cancelOn: [category.clearMicroCategoryData],
  }),
});
