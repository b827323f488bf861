import { FullScreenError } from '@/app/errors/FullScreenError';
import { useTranslation } from '@/i18n/useTranslation';
import { reloadApp } from '@/platform/reloadApp';

/** For what fails outside of every stack: there is no navigation left that could lead anywhere. */
export function LastResort({ error }: { error: unknown }) {
  const { t } = useTranslation();
  return (
    <FullScreenError
      error={error}
      buttonTitle={t('errors:GlobalErrorScreen.GenericError.TertiaryButton')}
      onPress={reloadApp}
    />
  );
}
