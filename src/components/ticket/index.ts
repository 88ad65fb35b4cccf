export { DashedDivisor } from './dashed-divisor';
