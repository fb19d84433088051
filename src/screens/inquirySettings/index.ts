export { InquiriesSettingsScreen } from './InquiriesSettingsScreen';
export { ManageKeywordsScreen } from './ManageKeywordsScreen';
export { ManageLocationScreen } from './ManageLocationScreen';
export { ManageMoqsScreen } from './ManageMoqsScreen';
