import { type Banner, trackBannerAnalytics } from './bannerEvents';

/** From the last movement until the banners measure themselves, and until those in sight count as seen. */
export const MEASURE_BANNER_TIME = 500;
export const IMPRESSION_THRESHOLD = 1500;

type Timer = ReturnType<typeof setTimeout>;

/** The clock of one screen: whatever moves the banners starts it anew. */
export class ImpressionClock {
  private readonly visible = new Map<string, string>();
  private readonly measures = new Set<() => void>();
  private reported: string[] = [];
  private timers: Timer[] = [];

  invokeImpression = (): void => {
    this.stop();
    this.timers = [
      setTimeout(() => this.measures.forEach((measure) => measure()), MEASURE_BANNER_TIME),
      setTimeout(this.report, IMPRESSION_THRESHOLD),
    ];
  };

  stop = (): void => {
    this.timers.forEach(clearTimeout);
    this.timers = [];
  };

  leaveScreen = (): void => this.visible.clear();

  readonly context = {
    invokeImpression: this.invokeImpression,
    addVisibleBanner: ({ id, mbox }: Banner): void => void this.visible.set(id, mbox),
    removeVisibleBanner: ({ id }: Banner): void => void this.visible.delete(id),
    /** Calls the banners to measure themselves. */
    emitter: {
      addListener: (_signal: 'measureVisibleBanners', measure: () => void) => {
        this.measures.add(measure);
        return { remove: () => void this.measures.delete(measure) };
      },
    },
  };

  /** Standing still at the same banners is no new impression. */
  private readonly report = () => {
    const ids = [...this.visible.keys()];
    if (ids.join('\n') === this.reported.join('\n')) return;
    trackBannerAnalytics([...this.visible].map(([id, mbox]) => ({ id, mbox })));
    this.reported = ids;
  };
}

export type BannerTracking = ImpressionClock['context'];
