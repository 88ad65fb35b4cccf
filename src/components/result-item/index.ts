export { namesOf } from './names';
export { PartnerItem } from './partner-item';
export { PartnerRating } from './partner-rating';
export { BrandBadge, WidgetImage } from './pictures';
export { PressableOpacity } from './pressable-opacity';
export { ResultItem, type ResultItemProps } from './result-item';
export { TinyTextIcon } from './tiny-text-icon';
