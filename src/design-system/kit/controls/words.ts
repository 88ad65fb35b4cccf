/** What screen readers call the parts that a control brings itself. */
export const words = {
  clear: 'Clear',
  close: 'Close',
  lowest: 'Minimum',
  highest: 'Maximum',
} as const;
