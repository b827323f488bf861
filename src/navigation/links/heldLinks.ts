import { useEffect } from 'react';
import { openUrl } from '@/app/links/openUrl';
import { useStore } from '@/app/store/useStore';
import { THIS_TAB } from '@/platform/otherTabs';
import { followIncomingLinks } from '@/platform/systemLinks';
import { linkTo } from './linkTo';
import { takeStartLink } from './startLink';

/** What customers send to people who don't have the app yet. */
const SHARED = ['home/recipe', 'sharedlist/'];

/** Such a link waits until someone has signed in. */
const isHeld = (link: string | null): link is string => SHARED.some((path) => link?.includes(path));

export const useAppLinkUrl = () =>
  useStore(({ appLinkUrl, setAppLinkUrl }) => ({ appLinkUrl, setAppLinkUrl }));

/** For the sign-in screen: keeps the last such link that comes while it is there, or that the app began with. */
export function useApplinkReceiver(): void {
  const { setAppLinkUrl } = useAppLinkUrl();
  useEffect(() => {
    const hold = (link: string | null) => {
      if (isHeld(link)) setAppLinkUrl(link);
    };
    void takeStartLink().then(hold);
    return followIncomingLinks(hold);
  }, [setAppLinkUrl]);
}

/** For the home screen: opens the link that was kept, once, in the tab that has received it. */
export function useOpenReceivedApplink(): void {
  const { appLinkUrl, setAppLinkUrl } = useAppLinkUrl();
  useEffect(() => {
    // Someone else may have opened it since this was drawn.
    const present = useStore.getState();
    if (!isHeld(appLinkUrl) || present.appLinkUrl !== appLinkUrl) return;
    if (present.appLinkTab !== THIS_TAB) return;
    setAppLinkUrl(null);
    void openUrl(appLinkUrl, { linkTo });
  }, [appLinkUrl, setAppLinkUrl]);
}
