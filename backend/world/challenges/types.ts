import type { Motif } from '../../pictures/names';

export type Metric = 'steps' | 'check_ins' | 'points';

export interface Challenge {
  id: string;
  title: string;
  description: string;
  motif: Motif;
  /** Solo: everybody has the goal for themselves. Group: all reach it together, or have none. */
  type: 'solo' | 'group';
  metric: Metric;
  /** 0 for none: whoever scores most wins. */
  goal: number;
  /** Points for one check-in and for one step, where the metric is points. */
  multipliers: { checkIn: number; step: number };
  firstDay: string;
  lastDay: string;
  /** When it has ended, a new round takes its place. */
  repeats?: boolean;
  /** Joined only with the owner's yes. */
  isPrivate: boolean;
  promotedBy: 'teams' | 'companies' | 'kestova' | 'partners';
  creatorName: string;
  ownerId: string | null;
  /** Only for the people of this employer. */
  employerId: string | null;
  /** Only visits to this partner count. */
  partnerId: string | null;
  /** The townspeople who take part, as a stretch of `neighbours`, so that they need no storing. */
  crowd: { first: number; count: number };
  participants: Entry[];
  requests: Entry[];
}

/** A member or a neighbour, and when they joined or asked. */
export interface Entry {
  personId: string;
  at: number;
}

export type ChallengeStatus =
  'ended' | 'comingSoon' | 'participating' | 'available' | 'pendingApproval';

export interface Person {
  id: string;
  name: string;
  /** For `pictures.portrait`. */
  portrait: number;
}
