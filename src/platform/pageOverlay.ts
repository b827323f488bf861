import { openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';

/** Shows a web page over the app until the customer closes it. */
export async function showPage(address: string): Promise<void> {
  await openBrowserAsync(address, {
    presentationStyle: WebBrowserPresentationStyle.PAGE_SHEET,
    showTitle: true,
  });
}
