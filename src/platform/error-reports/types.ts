/*
 * Sets out what callers hand to the error reports and what they get back. Options are given once
 * through `init`, while scopes and capture contexts add data to single reports. Both end up merged
 * in the event that `beforeSend` sees.
 */
import type { ComponentType, ReactNode } from 'react';

export interface Breadcrumb {
  message?: string;
  level?: 'debug' | 'info' | 'warning' | 'error';
  type?: string;
  category?: string;
  data?: Record<string, unknown>;
}

export interface ErrorEvent {
  eventId: string;
  message?: string;
  /**
   * Plain fields instead of the error object, which reaches `beforeSend` separately as the hint.
   */
  error?: { name: string; message: string; stack?: string };
  user?: Record<string, unknown>;
  tags: Record<string, string>;
  contexts: Record<string, Record<string, unknown>>;
  extra: Record<string, unknown>;
  breadcrumbs: Breadcrumb[];
}

export interface ErrorReportOptions {
  dsn: string | undefined;
  environment: string;
  /**
   * A share from 0 to 1, drawn anew for each event.
   */
  sampleRate: number;
  /**
   * Also a share from 0 to 1, drawn separately from `sampleRate`.
   */
  tracesSampleRate: number;
  enableAppHangTracking: boolean;
  tracePropagationTargets: readonly string[];
  /** A transaction that is still open after this many ms is finished then. */
  finalTimeout: number;
  /** Every outgoing record passes here; returning null drops it. */
  beforeSend: (event: ErrorEvent, hint: { originalException?: unknown }) => ErrorEvent | null;
}

export interface ErrorScope {
  setTag(name: string, value: string): void;
  /**
   * Null removes the context of that name.
   */
  setContext(name: string, context: Record<string, unknown> | null): void;
  getContext(name: string): Record<string, unknown> | undefined;
}

/**
 * Additions to a single report, which leave the current scope unchanged.
 */
export interface CaptureContext {
  extra?: Record<string, unknown>;
  /**
   * Ends up in the event's `extra`, where an entry of `extra` with the same name wins.
   */
  data?: Record<string, unknown>;
  tags?: Record<string, string>;
}

export interface ErrorBoundaryProps {
  children?: ReactNode;
  fallback: (props: { error: unknown; resetError: () => void }) => ReactNode;
  beforeCapture?: (scope: ErrorScope, error: unknown, componentStack: string) => void;
  onError?: (error: unknown, componentStack: string, eventId: string) => void;
  onReset?: () => void;
}

export interface ErrorReports {
  init(options: ErrorReportOptions): void;
  /**
   * Returns the event's id, even when sampling or `beforeSend` drops the event.
   */
  captureException(error: unknown, context?: CaptureContext): string;
  captureMessage(message: string, context?: CaptureContext): string;
  addBreadcrumb(breadcrumb: Breadcrumb): void;
  withScope(callback: (scope: ErrorScope) => void): void;
  /**
   * Undefined removes the tag.
   */
  setTag(name: string, value: string | undefined): void;
  setUser(user: Record<string, unknown> | null): void;
  setMeasurement(name: string, value: number, unit: string): void;
  /**
   * A value without the expected methods is accepted, but its navigations aren't measured.
   */
  registerNavigationContainer(container: unknown): void;
  ErrorBoundary: ComponentType<ErrorBoundaryProps>;
  wrap<Props extends object>(root: ComponentType<Props>): ComponentType<Props>;
}
