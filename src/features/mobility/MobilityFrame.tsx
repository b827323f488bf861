import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import { UnconfirmedGuard } from '@/identity/guards/UnconfirmedGuard';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { MobilityMaintenanceWrapper } from './MobilityMaintenanceWrapper';

type Props = {
  /** What the guards say is closed to customers without an account or with an unconfirmed address. Absent: no guards. */
  guardTexts?: 'Mobility' | 'Charging' | 'Fueling';
  children: ReactNode;
};

/**
 * Around each stack of fuelling and charging:
 *
 *     const ChargingFrame: Frame = ({ Stack }) => (
 *       <MobilityFrame guardTexts="Charging">
 *         <Stack />
 *       </MobilityFrame>
 *     );
 */
export const MobilityFrame = ({ guardTexts, children }: Props) => (
  <ThemeProvider theme="petrava">
    <MobilityMaintenanceWrapper>
      {guardTexts ? <Guards texts={guardTexts}>{children}</Guards> : children}
    </MobilityMaintenanceWrapper>
  </ThemeProvider>
);

function Guards({ texts, children }: { texts: NonNullable<Props['guardTexts']> } & Props) {
  const { t } = useTranslation();
  return (
    <UnauthorizedGuard
      title={t(`Home.UnauthorizedState.${texts}.Unregistered.HeroMessage`)}
      description={t(`Home.UnauthorizedState.${texts}.Unregistered.BodyCopy`)}
    >
      <UnconfirmedGuard
        title={t(`Home.UnauthorizedState.${texts}.Unconfirmed.HeroMessage`)}
        description={t(`Home.UnauthorizedState.${texts}.Unconfirmed.BodyCopy`)}
      >
        {children}
      </UnconfirmedGuard>
    </UnauthorizedGuard>
  );
}
