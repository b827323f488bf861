/** Facts about this installation that every crash report carries; each owner writes its own fields. */
export type TracingContext = {
  apiEnv?: string;
  apiEndpoint?: string;
  appLanguage?: string | null;
  appCountry?: string | null;
  ecoID?: string | null;
  platformID?: string | null;
  unregistered?: boolean;
};

export type BreadcrumbCategory = 'auth' | 'connection';
export type SeverityLevel = 'fatal' | 'error' | 'warning' | 'log' | 'info' | 'debug';

/** A running measurement. One that was stored and restored has no `end` any more. */
export type TracingTransaction = { end?: () => void };

/** Crash reports and breadcrumbs. Whatever is reported before `init` is dropped. */
class TracingService {
  initialized = false;
  isEnabled = true;
  private ctx: TracingContext = {};

  set context(fields: TracingContext) {
    this.ctx = { ...this.ctx, ...fields };
  }

  get context(): TracingContext {
    return this.ctx;
  }

  breadcrumb(_message: string, _category?: BreadcrumbCategory, _data?: Record<string, unknown>) {}

  async traceException(
    _error: unknown,
    _additionalData?: Record<string, unknown>,
    _level?: SeverityLevel,
  ): Promise<void> {}

  startTransaction(_transaction: { name: string }): TracingTransaction | null {
    return null;
  }
}

export const Tracing = new TracingService();
