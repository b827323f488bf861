import { useEffect } from 'react';
import { FullScreenError } from '@/app/errors/FullScreenError';
import { clearCoreStorage } from '@/app/store/reset/clearCoreStorage';
import { useTranslation } from '@/i18n/useTranslation';
import { reloadApp } from '@/platform/reloadApp';
import { hideSplashScreen } from '@/platform/splashScreen';
import { Button } from '@/ui/buttons/Button';

/**
 * For what fails outside of every stack, where no navigation could lead away. Should the stored state be the cause,
 * a new start would fail again: the second button leaves all of it behind.
 */
export function LastResort({ error }: { error: unknown }) {
  const { t } = useTranslation();
  useEffect(hideSplashScreen, []);
  return (
    <FullScreenError error={error}>
      <Button.Primary
        title={t('errors:GlobalErrorScreen.GenericError.TertiaryButton')}
        onPress={reloadApp}
      />
      <Button.Tertiary title={t('Profile.MenuCardTitle.Logout')} onPress={startAfresh} />
    </FullScreenError>
  );
}

function startAfresh() {
  clearCoreStorage();
  reloadApp();
}
