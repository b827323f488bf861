import { useRemoteConfigStringValue } from '@/app/configuration/remoteTexts';
import { WebViewApp } from './WebViewApp';

export const DigitalSavingsWebView = () => (
  <WebViewApp
    appName="DIGITAL_SAVINGS"
    url={useRemoteConfigStringValue('digitalSavingsUrl')}
    supportsOnboarding={false}
  />
);
