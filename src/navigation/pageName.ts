/** What the screen that a press opens is called in measurements. */
export const getPageName = (route: string, title?: string | null) => `${route}: ${title ?? ''}`;
