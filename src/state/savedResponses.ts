import { clearCatalogProgressReport, clearGetManageMoq } from './account/slice';
import { requestGetProfileData } from './auth/slice';
import { resetHomeReducer, setCurrentScreen } from './home/slice';
import { resetInquiryReducer } from './inquiry/slice';
import { resetPostBuyReducer } from './requirement/slice';
import { resetSearchReducer } from './search/slice';
import { resetSellerReducer } from './seller/slice';
import { appStore } from './store';

const resets = [
  resetHomeReducer,
  resetSearchReducer,
  resetInquiryReducer,
  resetSellerReducer,
  resetPostBuyReducer,
  clearCatalogProgressReport,
  clearGetManageMoq,
];

/** After a crash: a persisted response could break the screen again, even after a restart. The session stays. */
export function dropSavedResponses() {
  const { authReducer, homeReducer } = appStore.getState();
  for (const reset of resets) appStore.dispatch(reset());
  appStore.dispatch(setCurrentScreen(homeReducer.currentScreen));
  if (authReducer.profileData) appStore.dispatch(requestGetProfileData());
}
