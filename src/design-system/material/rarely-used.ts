export { Chip } from './Chip';
export { List } from './list';
export { Result } from './result';
export { Stepper } from './Stepper';
export { Slider } from './slider';
