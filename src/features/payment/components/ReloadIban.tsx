import { useTranslation } from '@/i18n/useTranslation';
import { Button } from '@/ui/buttons/Button';

/** In place of an account number that couldn't be read. */
export function ReloadIban({ onPress }: { onPress: () => unknown }) {
  const { t } = useTranslation();
  return (
    <Button.Tertiary
      title={t('Profile.Payments.Overview.ReloadIban')}
      onPress={() => void onPress()}
    />
  );
}
