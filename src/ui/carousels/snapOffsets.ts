type Banners = { count: number; bannerSize: number; bannerMargin: number; gap: number };

/** Where the list may stop: each banner after the first rests 32 from the left edge. */
export const getSnapOffsets = ({ count, bannerSize, bannerMargin, gap }: Banners) =>
  Array.from({ length: count }, (_, index) =>
    index === 0 ? 0 : index * (bannerSize - gap - bannerMargin) + (index - 1) * gap,
  );
