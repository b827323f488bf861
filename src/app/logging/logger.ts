type Log = (...values: unknown[]) => void;

type Levels = Record<'log' | 'debug' | 'info' | 'error' | 'warn' | 'verbose', Log>;

export type Logger = Levels & { setScope: (scope: string) => Levels };

const discard: Log = () => {};

const levels: Levels = {
  log: discard,
  debug: discard,
  info: discard,
  error: discard,
  warn: discard,
  verbose: discard,
};

/**
 * Marks the places where a developer would want a trace. Nothing is written anywhere, so nothing
 * may depend on it: a failure that matters goes to crash tracing.
 */
export function createLogger(_scope?: string, _options: { verbose?: boolean } = {}): Logger {
  return { ...levels, setScope: () => ({ ...levels }) };
}

const logger = createLogger();
export default logger;
