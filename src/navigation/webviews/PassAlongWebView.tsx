/*
 * Shows one web application through WebViewApp with onboarding supported, so its address carries
 * the onboarding query until the device has stored that this is done.
 */
import { useEffect } from 'react';
import { useRemoteConfigStringValue } from '@/app/configuration/remoteTexts';
import { useTranslation } from '@/i18n/useTranslation';
import { migrateDeprecatedPassAlongOnboardingKey } from './migrateDeprecatedPassAlongOnboardingKey';
import { WebViewApp } from './WebViewApp';

/** Points for good: customers give their points to a good cause. */
export function PassAlongWebView() {
  const { t } = useTranslation();
  // The empty list makes this run once for each mount, not after each render.
  useEffect(migrateDeprecatedPassAlongOnboardingKey, []);
  return (
    <WebViewApp
      appName="PASS_ALONG"
      url={useRemoteConfigStringValue('passAlongURL')}
      supportsOnboarding
      title={t('Profile.MenuCardTitle.PassAlong')}
    />
  );
}
