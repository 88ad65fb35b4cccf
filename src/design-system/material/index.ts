export { Avatar } from '../kit/controls/Avatar';
export { Divider } from '../kit/controls/Divider';
export { Button, type ButtonProps } from './button';
export { Icon, type IconProps } from './Icon';
export { Chip, List, Result, Slider, Stepper } from './late';
export { Tag, type TagProps, type TagVariant } from './Tag';
export { Text, type TextProps } from './Text';
export { ThemeProvider } from './theme';
