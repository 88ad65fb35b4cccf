export { Avatar } from '../kit/controls/Avatar';
export { Divider } from '../kit/controls/Divider';
export { Button, type ButtonProps } from './button';
export { Icon } from './Icon';
export { Chip, List, Result, Slider, Stepper } from './late';
export { Tag } from './Tag';
export { Text } from './Text';
export { ThemeProvider } from './theme';
