/*
 * Draws two plain cards on `ResultItem`, each with one list of names and a press that returns the
 * card's own properties.
 */
import { ResultItem } from '@/components/result-item';
import type { CardProps } from './card-props';

export function PersonalTrainer(props: CardProps<{ activities?: unknown }>) {
  return (
    <ResultItem {...props} type="pt" onPress={() => props.onPress?.(props)}>
      <ResultItem.Activities data={props.activities} />
    </ResultItem>
  );
}

/**
 * The categories take the place of the activities.
 */
export function AppsItem(props: CardProps<{ categories?: unknown; slug?: string | null }>) {
  return (
    <ResultItem {...props} type="facility" onPress={() => props.onPress?.(props)}>
      <ResultItem.Activities data={props.categories} />
    </ResultItem>
  );
}
