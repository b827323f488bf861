import { useEffect } from 'react';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { useAppCountry } from '@/app/country/appCountry';
import { isObjectAndIsNotEmpty } from '@/app/helpers/values';
import { isValidString } from '@/app/text/isString';
import { useIsCookieConsentsAccepted } from '../consent/useCookies';
import { Analytics } from './analytics';
import { useAnalyticsActions } from './useMboxes';
import { useUserEcoId } from './useUserEcoId';

/** Runs as long as the app: fetches targeted content for who is there, in their language. */
export function useTealiumAnalytics(appLanguage: string, isAppLanguageUserDefined: boolean): void {
  const hasContent = useFeatureFlag('tealiumContent');
  const isConsentAnswered = useIsCookieConsentsAccepted();
  const ecoId = useUserEcoId();
  const appCountry = useAppCountry();
  const { setMboxes, resetMBoxes, setB2CTrackingInfo } = useAnalyticsActions();

  // Listens before the effects below ask.
  useEffect(
    () =>
      followContent(Analytics.fetchAdobeTarget, (text) => {
        if (isValidString(text)) setB2CTrackingInfo(text);
      }),
    [setB2CTrackingInfo],
  );
  useEffect(() => {
    if (!hasContent) return resetMBoxes();
    return followContent(Analytics.fetchMboxes, (boxes) => {
      if (isObjectAndIsNotEmpty(boxes)) setMboxes(boxes);
    });
  }, [hasContent, resetMBoxes, setMboxes]);

  useEffect(() => {
    if (isConsentAnswered) Analytics.prefetchB2C();
  }, [isConsentAnswered]);

  useEffect(() => {
    Analytics.setGlobalContext({ user_id_eco: ecoId });
    if (isAppLanguageUserDefined && hasContent) Analytics.prefetchAdobeTarget();
    // oxlint-disable-next-line react-hooks/exhaustive-deps, react/exhaustive-effect-dependencies -- content differs by language and country
  }, [ecoId, hasContent, isAppLanguageUserDefined, appLanguage, appCountry]);
}

/** Each request is answered in its own time, so the listening goes on after an answer. */
function followContent(next: () => Promise<unknown>, use: (content: unknown) => void) {
  let isFollowing = true;
  const follow = async () => {
    const content = await next();
    if (!isFollowing) return;
    use(content);
    void follow();
  };
  void follow();
  return () => {
    isFollowing = false;
  };
}
