import type { Motif } from '../../pictures/names';

export type Metric = 'steps' | 'check_ins' | 'points';

export interface Challenge {
  id: string;
  title: string;
  description: string;
  motif: Motif;
  /** In a solo challenge everybody has the same goal. A group has one goal together, or none. */
  type: 'solo' | 'group';
  metric: Metric;
  /** The goal; 0 if the highest score wins. */
  goal: number;
  /** Points for a check-in and for a step, if the challenge counts points. */
  multipliers: { checkIn: number; step: number };
  firstDay: string;
  lastDay: string;
  /** Whether a new round starts after the end. */
  repeats?: boolean;
  /** Whether the owner has to approve each participant. */
  isPrivate: boolean;
  promotedBy: 'teams' | 'companies' | 'kestova' | 'partners';
  creatorName: string;
  ownerId: string | null;
  /** Limits the challenge to people of this employer. */
  employerId: string | null;
  /** Counts only visits to this partner. */
  partnerId: string | null;
  /** The made-up participants, as a range of `neighbours`, so that they needn't be stored. */
  crowd: { first: number; count: number };
  participants: Entry[];
  requests: Entry[];
}

/** A participant or a request to join, with its time. */
export interface Entry {
  personId: string;
  at: number;
}

export type ChallengeStatus =
  'ended' | 'comingSoon' | 'participating' | 'available' | 'pendingApproval';

export interface Person {
  id: string;
  name: string;
  /** The number for `pictures.portrait`. */
  portrait: number;
}
