export { learnServiceTime, serviceNow, toDeviceTime } from './clock';
export { formatDate, formatDay, formatMoment, toDate } from './format';
export { loadDateLocale } from './locale';
export { addToDay, gymTimeOf, gymToday, hourAtGym, learnGymZone, momentAtGym } from './zone';
