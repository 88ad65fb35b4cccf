export { learnServiceTime, serviceNow } from './clock';
export { formatDate, formatDay, formatMoment, toDate } from './format';
export { loadDateLocale } from './locale';
export { momentsIn } from './moments';
export { addToDay, gymTimeOf, gymToday, hourAtGym, learnGymZone, momentAtGym } from './zone';
