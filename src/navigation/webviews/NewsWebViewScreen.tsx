/*
 * Shows the news page from a remotely configured address, with one translated title serving both
 * the navigation header and the page itself.
 */
import { useRemoteConfigStringValue } from '@/app/configuration/remoteTexts';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '../header/useNavHeader';
import { GenericWebview } from './GenericWebview';

export function NewsWebViewScreen() {
  const { t } = useTranslation();
  const title = t('Home.News.Title');
  useNavTitle(title);
  return <GenericWebview url={useRemoteConfigStringValue('yeltoNewsUrl')} title={title} />;
}
