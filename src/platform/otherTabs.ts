/** Tells the tabs of a browser apart, also once their pages are loaded again. A phone has one copy of the app. */
export const THIS_TAB = 'app';

/** Nobody else hears it. */
export const joinTabs =
  <News>(_name: string, _hear: (news: News) => void) =>
  (_news: News): void =>
    undefined;
