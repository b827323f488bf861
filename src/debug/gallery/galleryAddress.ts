/** What the gallery shows stands in the browser's address, so that tests and colleagues can open just that. */
export type GalleryAddress = {
  /** The family on screen; none is the list of all. */
  gallery: string;
  theme: string;
  dark: boolean;
  fontScale: number;
  reducedMotion: boolean;
  screenReader: boolean;
  language: string;
};

export const START_ADDRESS: GalleryAddress = {
  gallery: '',
  theme: 'yelto',
  dark: false,
  fontScale: 1,
  reducedMotion: false,
  screenReader: false,
  language: 'en',
};

export function readAddress(search: string | undefined): GalleryAddress {
  const found = new URLSearchParams(search);
  const isOn = (name: string) => found.has(name) && found.get(name) !== '0';
  return {
    gallery: found.get('gallery') ?? '',
    theme: found.get('theme') || START_ADDRESS.theme,
    dark: isOn('dark'),
    fontScale: Number(found.get('fontScale')) || START_ADDRESS.fontScale,
    reducedMotion: isOn('reducedMotion'),
    screenReader: isOn('screenReader'),
    language: found.get('language') || START_ADDRESS.language,
  };
}

/** Leaves out what is as it was at the start. */
export function writeAddress(address: GalleryAddress): string {
  const parts = Object.entries(address)
    .filter(
      ([name, value]) =>
        name !== 'gallery' && value !== START_ADDRESS[name as keyof GalleryAddress],
    )
    .map(([name, value]) => `&${name}=${value === true ? 1 : value}`);
  return `?gallery=${address.gallery}${parts.join('')}`;
}
