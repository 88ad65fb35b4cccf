import { makeVar } from '@apollo/client';
import { useReactiveVar } from '@apollo/client/react';
import { tokenStore } from '@/session/tokens';
import { serviceNow } from '@/shell/dates';
import type { CheckInWalkIn } from './context';

/** Queries whose answers contain today's check-ins. */
export const SHOWING_TICKETS = ['attendanceCheckinBooking', 'attendanceFastCheckin'];

export interface TicketNews {
  /** The id by which lists of tickets know it. For a booked class that is the booking's. */
  id: string;
  /** Undefined once the check-in was cancelled or has expired. */
  ticket?: CheckInWalkIn;
  partnerLogo?: string;
  /** When the app heard it. An answer that was requested later is newer. */
  heardAt: number;
}

const latest = makeVar<() => TicketNews | undefined>(() => undefined);

/**
 * Keeps what the service has just said about a check-in. A list that can't be loaded again knows
 * nothing of it, and neither does a ticket that is opened without a connection.
 */
export function noteTicket(news: Omit<TicketNews, 'heardAt'>): void {
  const known = latest()();
  const isLate =
    known?.id === news.id &&
    known.ticket?.transaction.status === 'CONFIRMED' &&
    news.ticket &&
    news.ticket.transaction.status !== 'CONFIRMED';
  if (isLate) return;
  latest(tokenStore.keepForSession({ ...news, heardAt: serviceNow() }));
}

/** The latest news of a check-in, whatever screen heard it. */
export const useTicketNews = (): TicketNews | undefined => useReactiveVar(latest)();

/** The ticket as the app last heard of it, with the time that is left by now. */
export function keptTicket(id: string | undefined): CheckInWalkIn | undefined {
  const news = latest()();
  if (!id || news?.id !== id || !news.ticket) return undefined;
  const { transaction } = news.ticket;
  if (transaction.timeUntilExpires === null) return news.ticket;
  const secondsSince = Math.floor((serviceNow() - news.heardAt) / 1000);
  const timeUntilExpires = transaction.timeUntilExpires - secondsSince;
  if (timeUntilExpires <= 0) return undefined;
  return { ...news.ticket, transaction: { ...transaction, timeUntilExpires } };
}
