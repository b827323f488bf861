/** A phone has one copy of the app: nobody else hears it. */
export const joinTabs =
  <News>(_name: string, _hear: (news: News) => void) =>
  (_news: News): void =>
    undefined;
