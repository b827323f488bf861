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

const useAppLink = () =>
  useStore(({ appLinkUrl, appLinkTab, appLinkTime, setAppLinkUrl }) => ({
    appLinkUrl,
    appLinkTab,
    appLinkTime,
    setAppLinkUrl,
  }));

/** For the sign-in screen: keeps the last such link that comes while it is there, or that the app began with. */
export function useApplinkReceiver(): void {
  const { setAppLinkUrl } = useAppLink();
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
  const { appLinkUrl, appLinkTab, appLinkTime, setAppLinkUrl } = useAppLink();
  const isComplete = useIsUserProfileComplete();
  const isDataMissing = useIsUserRegistered() && isNo(isComplete);
  const isQuestionFirst = useIsQuestionFirst();
  const isFree = !isDataMissing && !isQuestionFirst && appLinkTab === THIS_TAB;
  const link = isFree && isHeld(appLinkUrl) ? appLinkUrl : null;
  useEffect(() => {
    // Whoever signs in days later may be somebody else.
    if (link && Date.now() - appLinkTime < TIME_ONE_DAY) void openUrl(link, { linkTo });
  }, [link, appLinkTime]);
  // Nobody waits for a slow profile. When it brings questions, the link opens once more after them.
  const isThrough = link !== null && isComplete.is === 'some';
  useEffect(() => {
    if (isThrough) setAppLinkUrl(null);
  }, [isThrough, setAppLinkUrl]);
}
