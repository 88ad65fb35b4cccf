export type { Paint } from '../assets/tokens';
export { createTheme, nivraTheme, ThemeProvider, theme, useNivra, v3theme } from '../theme';
export { ActionRequirement } from './controls/ActionRequirement';
export { Avatar } from './controls/Avatar';
export { Banner } from './controls/Banner';
export { Card } from './controls/Card';
export { Checkbox } from './controls/Checkbox';
export { Chips } from './controls/Chips';
export { Divider } from './controls/Divider';
export { Dropdown } from './controls/Dropdown';
export { EventCard } from './controls/EventCard';
export { GymCard } from './controls/GymCard';
export { Input } from './controls/Input';
export { List } from './controls/List';
export { PlanCard } from './controls/PlanCard';
export { Progress } from './controls/Progress';
export { RadioGroup } from './controls/RadioGroup';
export { Rating } from './controls/Rating';
export { Result } from './controls/Result';
export { Slider } from './controls/Slider';
export { Snackbar, type SnackbarHandle, type SnackbarProps } from './controls/Snackbar';
export { Stepper } from './controls/Stepper';
export { Tag } from './controls/Tag';
export { TextArea } from './controls/TextArea';
export {
  Box,
  type BoxProps,
  Button,
  type ButtonProps,
  type Color,
  Icon,
  type IconProps,
  resolveColor,
  Skeleton,
  SkeletonGroup,
  type Spacing,
  Text,
  type TextProps,
  useSaidWaiting,
  waiting,
} from './core';
