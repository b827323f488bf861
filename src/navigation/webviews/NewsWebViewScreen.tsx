import { useRemoteConfigStringValue } from '@/app/configuration/remoteTexts';
import { GenericWebview } from './GenericWebview';

export const NewsWebViewScreen = () => (
  <GenericWebview url={useRemoteConfigStringValue('yeltoNewsUrl')} />
);
