/*
 * Shows a title and a text only: there is nothing to press until the overview has been made.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { StatusPage } from './StatusPage';

/** While the overview is being made. */
export function InProgressScreen() {
  const { t } = useTranslation();
  return (
    <StatusPage
      title={t('Profile.Privacy.MyData.RightOfAccess.Requested.Header5')}
      body={t('Profile.Privacy.MyData.RightOfAccess.Requested.BodyText')}
    />
  );
}
