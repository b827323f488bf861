import { useEffect } from 'react';
import { isNo } from '@/app/cache/answer';
import { TIME_ONE_DAY } from '@/app/configuration/appConstants';
import { openUrl } from '@/app/links/openUrl';
import { useStore } from '@/app/store/useStore';
import { useIsUserRegistered } from '@/identity/session/authAccessors';
import { useIsUserProfileComplete } from '@/identity/session/customerHooks';
import { THIS_TAB } from '@/platform/otherTabs';
import { followIncomingLinks } from '@/platform/systemLinks';
import { useIsQuestionFirst } from '../useIsQuestionFirst';
import { linkTo } from './linkTo';
import { takeStartLink } from './startLink';

/** What customers send to people who don't have the app yet. */
const SHARED = ['home/recipe', 'sharedlist/'];

/** Such a link waits until someone has signed in. */
const isHeld = (link: string | null): link is string => SHARED.some((path) => link?.includes(path));

/** For the sign-in screen: keeps the last such link that comes while it is there, or that the app began with. */
export function useApplinkReceiver(): void {
  const setAppLinkUrl = useStore((state) => state.setAppLinkUrl);
  useEffect(() => {
    const hold = (link: string | null) => {
      if (isHeld(link)) setAppLinkUrl(link);
    };
    void takeStartLink().then(hold);
    return followIncomingLinks(hold);
  }, [setAppLinkUrl]);
}

/**
 * For the tabs: opens the link that was kept, once, in the tab that has received it. The server's questions about the
 * customer come first: after the last answer the app begins anew, without what was open.
 */
export function useOpenReceivedApplink(): void {
  const { setAppLinkUrl, setIsAppLinkOpened, ...kept } = useStore((state) => ({
    url: state.appLinkUrl,
    tab: state.appLinkTab,
    time: state.appLinkTime,
    isOpened: state.isAppLinkOpened,
    setAppLinkUrl: state.setAppLinkUrl,
    setIsAppLinkOpened: state.setIsAppLinkOpened,
  }));
  const { time, isOpened } = kept;
  const link = isHeld(kept.url) && kept.tab === THIS_TAB ? kept.url : null;
  const isComplete = useIsUserProfileComplete();
  const isKnown = isComplete.is === 'some';
  const isDataMissing = useIsUserRegistered() && isNo(isComplete);
  const isQuestionFirst = useIsQuestionFirst() || isDataMissing;
  useEffect(() => {
    if (!link) return;
    if (isQuestionFirst) return setIsAppLinkOpened(false);
    // Whoever signs in days later may be somebody else.
    if (!isOpened && Date.now() - time < TIME_ONE_DAY) void openUrl(link, { linkTo });
    // Nobody waits for a slow profile. When it brings questions, the link opens once more after them.
    if (isKnown) setAppLinkUrl(null);
    else setIsAppLinkOpened(true);
  }, [link, time, isOpened, isKnown, isQuestionFirst, setAppLinkUrl, setIsAppLinkOpened]);
}
