/*
 * Puts the loyalty code screen inside the guard and hands the guard the title and body for a
 * visitor without an account, so the screen itself holds no such check.
 */
import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import { YeltoCodeScreen } from './YeltoCodeScreen';

/** Only an account has a code of its own. */
export function GuardedYeltoCodeScreen() {
  const { t } = useTranslation();
  return (
    <UnauthorizedGuard
      title={t('Home.UnauthorizedState.Yeltocard.UnRegistered.HeroMessage')}
      description={t('Home.UnauthorizedState.Yeltocard.UnRegistered.BodyCopy')}
    >
      <YeltoCodeScreen />
    </UnauthorizedGuard>
  );
}
