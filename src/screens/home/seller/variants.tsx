import type { ComponentType } from 'react';

import { Source } from '@/constants/options';
import { freeSellerRows, paidSellerRows } from '@/push';
import type { PushRouteTable } from '@/push/rows';
import * as home from '@/state/home/slice';
import { requestMessage, requestMyRequirment } from '@/state/inquiry/slice';
import { appProdouctRequest, getSellerCatalog, notificationRequest } from '@/state/product/slice';
import { BelowTheFold } from '../parts/BelowTheFold';
import { BuyerRepliesSection } from './buyers/BuyerRepliesSection';
import { LatestBuyLeadComponent } from './buyers/LatestBuyLeadComponent';
import { LeadCategoriesSection } from './buyers/LeadCategoriesSection';
import { QuickRequirementForm } from './buyers/QuickRequirementForm';
import { AllCategoriesSection } from './frame/AllCategoriesSection';
import { PlanOfferBanner } from './frame/PlanOfferBanner';
import { RatingComponent } from './frame/RatingComponent';
import { catalogWording, profileWording } from './frame/shareText';
import { StoreShareCard } from './frame/StoreShareCard';
import type { Requests } from './HomeRequests';
import { BusinessSummaryBar } from './paid/BusinessSummaryBar';
import { BuyLeadBalanceSection } from './paid/BuyLeadBalanceSection';
import { MissedCallsSection } from './paid/MissedCallsSection';
import { YourRequirementsSection } from './paid/YourRequirementsSection';
import { AddCompanyNameComponent } from './products/AddCompanyNameComponent';
import { CatalogProducts, FeaturedProducts, firstProducts } from './products/ManageProductsSection';
import { ProductPhotoPrompt } from './products/ProductPhotoPrompt';
import { freeSuggestionRoutes, paidSuggestionRoutes } from './suggestions/routes';
import { SuggestedActionsSection } from './suggestions/SuggestedActionsSection';

export interface Variant {
  /** Sent on every focus, in this order. */
  requests: Requests;
  /** Each section reads its own store fields and hides itself when it has nothing to show. */
  Sections: ComponentType<{ onNotificationPress: () => void }>;
  pushRows: PushRouteTable;
  /** The screen's name in the loan event. */
  loanScreen: string;
  hasAccountManager?: boolean;
  helpBottom?: number;
}

const latestLeads = () => home.requestLatestBuylead({ page_no: 1, message_type: 'lead', limit: 10 });
const buyerReplies = () => requestMessage({ page_no: 1, type: 'Received Inquiries', limit: 10 });
const leadCategories = () => home.requestBuyleadProduct({ limit: 30 });
const notifications = () => notificationRequest({ limit: 10, page_no: 1 });

export const freeSeller: Variant = {
  *requests({ homeReducer }) {
    yield home.requestSellerBanner();
    yield home.requestSuggestedAction();
    if (!homeReducer.contactAccountManager) yield home.requestContactAccountManager();
    yield latestLeads();
    yield buyerReplies();
    yield leadCategories();
    if (!homeReducer.categoryData.length) yield home.requestCategoryData();
    yield appProdouctRequest({ source: Source.featuredProduct, ...firstProducts });
    yield home.requestMyProductFreeSeller();
    yield notifications();
    yield home.requestgetVersion();
  },
  Sections: ({ onNotificationPress }) => (
    <>
      <PlanOfferBanner />
      <SuggestedActionsSection routes={freeSuggestionRoutes} onViewAllPress={onNotificationPress} />
      <BelowTheFold>
        <ProductPhotoPrompt />
        <AddCompanyNameComponent />
        <StoreShareCard wording={profileWording} />
        <BuyerRepliesSection />
        <FeaturedProducts />
        <LatestBuyLeadComponent screenTag="SellerFreeScreen" reservesFlag />
        <LeadCategoriesSection />
        <QuickRequirementForm />
        <AllCategoriesSection />
        <RatingComponent />
      </BelowTheFold>
    </>
  ),
  pushRows: freeSellerRows,
  loanScreen: 'Free seller screen',
};

const paidScreenTag = 'SellerPaidScreen';

export const paidSeller: Variant = {
  *requests({ homeReducer }) {
    yield home.requestSellerBanner();
    if (!homeReducer.contactAccountManager) yield home.requestContactAccountManager();
    yield home.requestSuggestedAction(true);
    yield buyerReplies();
    yield requestMyRequirment({ page_no: 1, type: 'My Requirements', limit: 3 });
    yield latestLeads();
    yield leadCategories();
    if (!homeReducer.categoryData.length) yield home.requestCategoryData();
    yield home.requestMisscall({ limit: 3, page_no: 1 });
    yield getSellerCatalog();
    yield home.requestBuyleadBalance();
    yield notifications();
  },
  Sections: ({ onNotificationPress }) => (
    <>
      <SuggestedActionsSection routes={paidSuggestionRoutes} onViewAllPress={onNotificationPress} />
      <MissedCallsSection />
      <BelowTheFold>
        <BusinessSummaryBar />
        <StoreShareCard wording={catalogWording} />
        <LatestBuyLeadComponent screenTag={paidScreenTag} indentsLabel closesOnBlur />
        <BuyerRepliesSection showsLabels />
        <LeadCategoriesSection showsEmpty />
        <BuyLeadBalanceSection />
        <CatalogProducts />
        <QuickRequirementForm />
        <YourRequirementsSection screenTag={paidScreenTag} />
        <AllCategoriesSection />
        <RatingComponent />
      </BelowTheFold>
    </>
  ),
  pushRows: paidSellerRows,
  loanScreen: 'Paid seller screen',
  hasAccountManager: true,
  helpBottom: 90,
};
