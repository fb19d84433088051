import type { ApiEnvelope } from '@/services/envelope';
import type { ProductDataItem } from '@/services/home';
import type {
  CallLogPage,
  CityRecord,
  CollectionRecord,
  CustomFieldForm,
  EditableProductRecord,
  IlclBlocks,
  ListingBannerRecord,
  MeetingDetailRecord,
  MicroCatListing,
  MyProductPage,
  NewSearchResult,
  NotificationRecord,
  PrivateCategoryDetail,
  ProductDetailRecord,
  ProductKey,
  SellerCatalogRecord,
  ShowcaseItem,
  SimilarCategoryRow,
  WishlistToggle,
} from '@/services/product';
import { listIn } from '@/utils/records';
import { defineSlice } from '../defineSlice';

/** The filters of all listings; each listing reads the keys that its own sheet writes. */
export type ListingFilter = Partial<
  Record<'city' | 'minimumRating' | 'minimumOrderQuantity' | 'dispatchTime', string> &
    Record<'veriseal' | 'manufacturer' | 'traders' | 'exporter' | 'wholesaler_or_distributor', boolean> &
    Record<'isOvTrusted' | 'isManufacturer' | 'isTrader' | 'isExporter' | 'isDistributer', boolean> &
    Record<'isOvShopping' | 'isAssisted' | 'isActiveSupplier', boolean>
>;

/** The result of a bulk add; `failed` holds the indexes of the rejected products. */
export type BulkAddResponse = ApiEnvelope & { failed: number[] };

const listing = {
  searchResponseData: {} as Partial<NewSearchResult>,
  productsList: [] as unknown[],
  productListData: [] as ProductDataItem[],
  supplierListData: [] as ProductDataItem[],
  noDataProductList: '',
  productListMicroCatData: {} as Partial<MicroCatListing>,
  noDataMicroCatList: '',
  productBanerData: {} as Partial<ListingBannerRecord>,
  similarCategoryData: [] as SimilarCategoryRow[],
  ilclProduct: {} as IlclBlocks,
  noDataILCLProduct: '',
  productShowcaseData: [] as ShowcaseItem[],
  searchCities: [] as CityRecord[],
  filters: {} as ListingFilter,
  searchFilterJson: {} as ListingFilter,
  sorting: '',
  listing_data: {},
};

const page = {
  /** Empty until loaded; undefined if loading failed. */
  productDetail: {} as Partial<ProductDetailRecord> | undefined,
  similarProduct: [] as ProductDataItem[],
  moreFromSeller: [] as ProductDataItem[],
  wishListIDData: [] as { product_id: number | string }[],
  wishtListData: [] as ProductDataItem[],
  wislistNoData: '',
  addRemoveWishList: {} as Partial<ApiEnvelope> & WishlistToggle,
  sendInqResponse: undefined as
    (ApiEnvelope<{ seller_profile_id?: number } | undefined> & { routeKey?: string }) | undefined,
  postRecentProduct: {},
  whatsappReply: {} as { redirectUrl?: string },
};

const catalogue = {
  getProductDetail: {} as Partial<ApiEnvelope<EditableProductRecord[]>>,
  basicResponse: {} as Partial<ApiEnvelope<ProductKey>>,
  availbilityResponse: {} as Partial<ApiEnvelope>,
  customField: {} as CustomFieldForm,
  postCustomField: {} as Partial<ApiEnvelope>,
  myproductData: [] as CollectionRecord[],
  myproductNoData: '',
  appproductData: undefined as Partial<MyProductPage> | undefined,
  appproductNoData: '',
  productCount: {} as { total_category?: number },
  producactive: '',
  sellerCatalog: [] as SellerCatalogRecord[],
  sellerCategory: [] as { cat_id: number; cat_name: string }[],
  sellerPrivateCategoryDetail: {} as Partial<PrivateCategoryDetail>,
};

const activity = {
  calllogData: {} as Partial<CallLogPage>,
  calllogMoreData: {},
  calllogNoData: '',
  userInquiryContacts: {} as Partial<CallLogPage>,
  userInquiryMoreContacts: {},
  contactbookNoData: '',
  callLogResponse: {},
  notificationData: [] as NotificationRecord[],
  notificatioNoData: '',
  notificatioLoadMoreNoData: '',
  markIrrelevantResponse: '',
  pushResponseData: {},
  meetingResponse: {} as Partial<MeetingDetailRecord>,
};

export const product = defineSlice({
  saved: {
    bulkproductResponse: {} as Partial<BulkAddResponse>,
    notificationCount: '' as number | string,
  },
  notSaved: { ...listing, ...page, ...catalogue, ...activity, noData: '' },
  ownTypesOnly: true,
});

/** Most responses also clear the no-data message. */
export const withoutNoData = { noData: '' };

type State = ReturnType<typeof product.reducer>;

/** Appends a page to a list nested in a field, keeping the field's other keys from the first page. */
export const appendTo = <Field extends keyof State & string, Key extends string>(
  type: string,
  field: Field,
  list: keyof NonNullable<State[Field]> & string,
  key: Key,
  also?: Partial<State>,
) =>
  product.on(
    type,
    (page: State[Field]) => ({ [key]: page }) as Record<Key, State[Field]>,
    (payload, state) =>
      ({
        ...also,
        [field]: {
          ...(state[field] as object),
          [list]: [...listIn(state[field], list), ...listIn(payload[key], list)],
        },
      }) as Partial<State>,
  );
