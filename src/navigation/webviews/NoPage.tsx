import { useNavigation } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/buttons/Button';
import { EmptyState } from '@/ui/states/EmptyState';

/** In the place of a page whose address is missing or can't be read. */
export function NoPage() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <EmptyState
      isPage
      icon="FunctionalInfoCircle"
      title={t('Webview.NoPage.Title')}
      body={t('Webview.NoPage.Body')}
    >
      <Button.Tertiary title={t('accessibility:navButtons.back')} onPress={navigation.goBack} />
    </EmptyState>
  );
}
