export {
  type DateLike,
  formatDate,
  formatDay,
  formatMoment,
  formatTimeAgo,
  toDate,
} from './format';
export { loadDateLocale } from './locale';
