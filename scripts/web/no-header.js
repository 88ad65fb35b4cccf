/**
 * Offers the two header names with nothing behind them, so importing them yields `undefined`.
 */
export const Header = undefined;
export const HeaderBackButton = undefined;
