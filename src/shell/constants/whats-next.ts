/** How a what's-next prompt was reached. */
export const whatsNextType = {
  STIMULUS: 'STIMULUS',
  PUSH: 'PUSH',
} as const;
