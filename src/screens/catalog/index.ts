export { AddBulkProductScreen } from './bulk/AddBulkProductScreen';
export { AddNewProductScreen } from './form/AddNewProductScreen';
export { AddProductSucessScreen, ProductAddSuccessfullyScreen } from './form/SavedScreens';
export { MyProductScreen } from './products/MyProductScreen';
export { NewCollectionScreen } from './products/NewCollectionScreen';
export { CatalogProgressReportScreen } from './report/CatalogProgressReportScreen';
