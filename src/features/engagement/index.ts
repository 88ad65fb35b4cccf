export {
  decliningUsageReducer,
  hasPendingPushDecliningUsage,
  hasPendingPushRating,
  hasPendingPushWhatsNext,
  ratingsReducer,
  SET_PENDING_PUSH_DECLINING_USAGE,
  SET_PENDING_PUSH_RATING,
  SET_PENDING_PUSH_WHATS_NEXT,
  setPendingPushDecliningUsage,
  setPendingPushRating,
  setPendingPushWhatsNext,
  whatsNextReducer,
} from './pending-pushes';
