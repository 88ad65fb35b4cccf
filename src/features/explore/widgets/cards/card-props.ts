import type { ResultItemProps } from '@/components/result-item';

/** A card hands all that it was given back to `onPress`. */
export type CardProps<Fields> = Omit<ResultItemProps, 'onPress' | 'children'> &
  Fields & {
    index?: number;
    productPlans?: string[] | null;
    onPress?: (item: CardProps<Fields>) => void;
  };
