import { Component, type ComponentType, type ErrorInfo, type ReactNode } from 'react';
import { Tracing } from '@/identity/tracing/tracing';
import { ReadAnswers, ReadAnswersContext } from '../cache/readAnswers';
import { FallBackComponent } from './FallBackComponent';

type Props = {
  children?: ReactNode;
  /** Stands in place of what has failed. */
  FallBack?: ComponentType<{ error: unknown }>;
};

type State = { failure?: { error: unknown; isFinal?: boolean } };

/** In milliseconds. What breaks again so soon isn't the answers' fault, or the server gives the same ones. */
const SOON = 60_000;

/**
 * Keeps a screen that can't be drawn from taking the whole app with it. A malformed answer that was kept on the device
 * would break every start, so what was read is first asked for anew.
 */
export class ErrorBoundary extends Component<Props, State> {
  override state: State = {};
  private readonly answers = new ReadAnswers();
  private lastTry = -Infinity;

  static getDerivedStateFromError(error: unknown): State {
    return { failure: { error } };
  }

  override componentDidCatch(error: unknown, info: ErrorInfo) {
    void Tracing.traceException(error, { ...info, isRenderError: true });
    const isAgain = Date.now() - this.lastTry < SOON;
    this.lastTry = Date.now();
    const isAskedAnew = !isAgain && this.answers.throwAway();
    this.setState({ failure: isAskedAnew ? undefined : { error, isFinal: true } });
  }

  override render() {
    const { FallBack = FallBackComponent, children } = this.props;
    const { failure } = this.state;
    // Until it is known whether this is the end, nothing shows.
    if (failure) return failure.isFinal ? <FallBack error={failure.error} /> : null;
    return <ReadAnswersContext value={this.answers}>{children}</ReadAnswersContext>;
  }
}
