import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import { UnconfirmedGuard } from '@/identity/guards/UnconfirmedGuard';
import type { Frame } from '@/navigation/registry';

/** Around all screens of the statistics. */
export const PurchaseStatisticsFrame: Frame = ({ Stack }) => {
  const { t } = useTranslation();
  const getTexts = (state: 'Unregistered' | 'Unconfirmed') => ({
    title: t(`Profile.UnauthorizedState.PurchaseStatistics.${state}.HeroMessage`),
    description: t(`Profile.UnauthorizedState.PurchaseStatistics.${state}.BodyCopy`),
  });
  return (
    <UnauthorizedGuard {...getTexts('Unregistered')}>
      <UnconfirmedGuard {...getTexts('Unconfirmed')}>
        <Stack />
      </UnconfirmedGuard>
    </UnauthorizedGuard>
  );
};
