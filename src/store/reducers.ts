import { browserReducer } from './slices/browser';
import { configReducer } from './slices/config';
import { customAlertReducer } from './slices/custom-alert';
import { entryPointIndicatorsReducer } from './slices/entry-point-indicators';
import { feedbackAlertReducer } from './slices/feedback-alert';

/** The slices that belong to no feature. */
export const storeReducers = {
  browser: browserReducer,
  config: configReducer,
  customAlert: customAlertReducer,
  entryPointIndicators: entryPointIndicatorsReducer,
  feedbackAlert: feedbackAlertReducer,
};
