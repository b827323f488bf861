/*
 * Shows one web application through WebViewApp, at an address from remote configuration. With
 * onboarding unsupported, its address never gets the onboarding query.
 */
import { useRemoteConfigStringValue } from '@/app/configuration/remoteTexts';
import { useTranslation } from '@/i18n/useTranslation';
import { WebViewApp } from './WebViewApp';

export function DigitalSavingsWebView() {
  const { t } = useTranslation();
  return (
    <WebViewApp
      appName="DIGITAL_SAVINGS"
      url={useRemoteConfigStringValue('digitalSavingsUrl')}
      supportsOnboarding={false}
      title={t('Profile.MenuCardTitle.DigitalSavings')}
    />
  );
}
