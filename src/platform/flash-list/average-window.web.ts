import * as bare from '@shopify/flash-list/dist/utils/AverageWindow';

export const { AverageWindow } = bare;

/**
 * Gives the rows that were not measured yet a whole number of pixels. Safari cuts the fraction off
 * a scroll offset, and a list that starts further down would show the line above its first row.
 */
export class MultiTypeAverageWindow extends bare.MultiTypeAverageWindow {
  override getCurrentValue(type: string | number) {
    return Math.round(super.getCurrentValue(type));
  }
}
