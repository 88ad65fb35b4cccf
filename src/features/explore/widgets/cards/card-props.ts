import type { ResultItemProps } from '@/components/result-item';

/** The properties of a card. It passes all of them to `onPress`. */
export type CardProps<Fields> = Omit<ResultItemProps, 'onPress' | 'children'> &
  Fields & {
    index?: number;
    productPlans?: string[] | null;
    onPress?: (item: CardProps<Fields>) => void;
  };
