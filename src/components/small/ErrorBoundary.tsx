import { Component, type ErrorInfo, type ReactNode } from 'react';
import { Analytics } from '@/services/analytics/Analytics';

type ErrorBoundaryProps = {
  /** What failed, for the report. */
  name: string;
  /** Stands in for what failed, which `retry` draws anew. Nothing does by default. */
  fallback?: (retry: () => void) => ReactNode;
  children: ReactNode;
};

/** Keeps what throws while it is drawn from taking the rest of the app with it. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    const { name } = this.props;
    Analytics.trackError('ERROR_WHILE_DRAWING', { name, error, componentStack });
  }

  retry = () => this.setState({ hasFailed: false });

  render() {
    const { fallback, children } = this.props;
    return this.state.hasFailed ? fallback?.(this.retry) : children;
  }
}
