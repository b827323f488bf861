import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react';
import { Tracing } from '@/identity/tracing/tracing';
import { FallBackComponent } from './FallBackComponent';

type Props = {
  children?: ReactNode;
  /** Stands in place of what has failed. */
  FallBack?: ComponentType<{ error: unknown }>;
};

type State = { failure?: { error: unknown } };

/** Keeps a screen that can't be drawn from taking the whole app with it. */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = {};

  static getDerivedStateFromError(error: unknown): State {
    return { failure: { error } };
  }

  override componentDidCatch(error: unknown, info: ErrorInfo) {
    void Tracing.traceException(error, { ...info, isRenderError: true });
  }

  override render() {
    const { FallBack = FallBackComponent, children } = this.props;
    const { failure } = this.state;
    return failure ? <FallBack error={failure.error} /> : children;
  }
}
