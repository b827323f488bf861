import type { ComponentType } from 'react';

export type SeverityLevel = 'fatal' | 'error' | 'warning' | 'log' | 'info' | 'debug';

export type Breadcrumb = {
  category?: string;
  message?: string;
  data?: Record<string, unknown>;
  timestamp?: number;
};

/** What a report tells besides the failure itself. */
export type ReportScope = {
  level?: SeverityLevel;
  tags?: Record<string, string | boolean | undefined>;
  contexts?: Record<string, Record<string, unknown>>;
  user?: Record<string, unknown>;
  extra?: Record<string, unknown>;
  /** Where it happened, in the words of the server. */
  transactionName?: string;
};

/** A finished report, as far as the app has a say in it. */
export type CrashReport = {
  tags?: Record<string, unknown>;
  fingerprint?: string[];
};

export type CrashReporterOptions = {
  dsn: string;
  /** Where the local back end collects reports; they then go nowhere else. */
  localAddress: string | undefined;
  isEnabled: boolean;
  environment: string;
  sampleRate: number;
  profilesSampleRate: number;
  /** Errors of scripts from these addresses are nobody's concern. */
  denyUrls: RegExp[];
  normalizeDepth: number;
  /** Changes or drops (null) a report; `error` is what was thrown. */
  beforeSend<Report extends CrashReport>(report: Report, error: unknown): Report | null;
  beforeBreadcrumb<Crumb extends Breadcrumb>(breadcrumb: Crumb): Crumb;
};

/** A measurement that runs until its end is told. */
export type Timing = { end(details?: Record<string, number>): void };

/** The part of a navigation container that reports need. */
export type NavigationReference = {
  isReady(): boolean;
  getCurrentRoute(): { name: string } | undefined;
};

export type CrashReporter = {
  /** Again with other options whenever the customer's choice changes. */
  start(options: CrashReporterOptions): void;
  flush(): Promise<void>;
  /** For every report from now on. */
  setScope(scope: Pick<ReportScope, 'tags' | 'contexts'>): void;
  setTags(tags: Record<string, string | undefined>): void;
  addBreadcrumb(breadcrumb: Breadcrumb): void;
  captureException(error: unknown, scope?: ReportScope): void;
  /** Gives the report's number. */
  captureMessage(message: string, scope?: ReportScope): string;
  startTiming(name: string): Timing;
  /** Errors belong to this timing until it is taken away. */
  setCurrentTiming(timing: Timing | undefined): void;
  registerNavigationContainer(container: NavigationReference): void;
  /** Ends the app outside its own code, to try the reporting. */
  crash(): void;
  /** Goes around the app's root component. */
  wrap<Properties extends Record<string, unknown>>(
    root: ComponentType<Properties>,
  ): ComponentType<Properties>;
};
