import { Linking } from 'react-native';

/** Hands a link to whichever app of the device opens it. */
export const openSystemLink = async (link: string): Promise<void> => {
  await Linking.openURL(link);
};

/** For pages that lead back to the app. In browsers they take its place; phones show them beside it. */
export const openInSameTab = (link: string): Promise<void> => openSystemLink(link);

/** Whether the device has an app for links like this one. */
export const canOpenSystemLink = (link: string): Promise<boolean> => Linking.canOpenURL(link);

/** Tells every link that other apps, or this one, open in the app while it runs. Returns how to stop. */
export function followIncomingLinks(tell: (link: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => tell(url));
  return () => subscription.remove();
}

/** The link that started the app, if one did. */
export const getStartLink = async (): Promise<string | null> =>
  (await Linking.getInitialURL()) ?? null;

/** The site that the app is, where it is one. */
export const getAppOrigin = (): string | undefined => undefined;
