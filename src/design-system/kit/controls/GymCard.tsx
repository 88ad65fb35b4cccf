import type { ReactElement } from 'react';
import { Card, type CardProps } from './Card';

export type GymCardProps = CardProps;

export function GymCard(props: GymCardProps): ReactElement {
  return <Card {...props} />;
}

GymCard.displayName = 'GymCard';
