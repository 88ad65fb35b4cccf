/*
 * Builds a React error boundary around a given reporter. An error in the children first becomes
 * state, so that `render` switches to the fallback, and `componentDidCatch` then passes it on
 * inside a scope of its own. The fallback gets `resetError`, which clears the state and lets the
 * children render again.
 */
import { Component, type ComponentType, type ErrorInfo } from 'react';
import type { ErrorBoundaryProps, ErrorReports } from './types';

type Reporter = Pick<ErrorReports, 'withScope' | 'captureException'>;

interface State {
  /**
   * The wrapper keeps a thrown null or undefined apart from "nothing caught".
   */
  caught: { error: unknown } | null;
}

export function createErrorBoundary(reporter: Reporter): ComponentType<ErrorBoundaryProps> {
  return class ErrorBoundary extends Component<ErrorBoundaryProps, State> {
    override state: State = { caught: null };

    static getDerivedStateFromError(error: unknown): State {
      return { caught: { error } };
    }

    override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
      const stack = componentStack ?? '';
      reporter.withScope((scope) => {
        scope.setContext('react', { componentStack: stack });
        this.props.beforeCapture?.(scope, error, stack);
        this.props.onError?.(error, stack, reporter.captureException(error));
      });
    }

    resetError = () => {
      // Runs before the state is cleared, so the caller can repair its data before the children
      // render again.
      this.props.onReset?.();
      this.setState({ caught: null });
    };

    override render() {
      const { caught } = this.state;
      if (!caught) return this.props.children;
      return this.props.fallback({ error: caught.error, resetError: this.resetError });
    }
  };
}
