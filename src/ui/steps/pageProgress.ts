/** How many pages have gone by, in parts of a page. A page that isn't measured yet has none. */
export function pageProgress(offset: number, pageWidth: number) {
  'worklet';
  return pageWidth > 0 ? offset / pageWidth : 0;
}
