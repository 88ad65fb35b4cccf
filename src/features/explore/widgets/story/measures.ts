/**
 * Names the two story card sizes and sets two heights.
 */
export type CardType = 'small' | 'large';

export const heightContain = 468;
export const heightContainCollapse = 252;
