export { GradientHeader } from './gradient-header';
export { ContainerShadow, Gradient, LegacyContainerShadow, Shadow } from './gradient-parts';
export { HeaderIcon } from './header-icon';
export { NavigationHeader, type NavigationHeaderProps } from './navigation-header';
export { NavigationHeading } from './navigation-heading';
export { mapRange } from './scroll-styles';
export type { HeaderIconConfig } from './types';
