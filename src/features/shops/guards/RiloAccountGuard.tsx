import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import { ThemeProvider } from '@/theme/ThemeProvider';

type Props = {
  children: ReactNode;
  /** The customer doesn't want to sign in. Without it the screen closes. */
  onClose?: () => void;
};

/** The second brand knows its customers by their accounts. */
export function RiloAccountGuard({ children, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <ThemeProvider theme="rilo">
      <UnauthorizedGuard
        stayOnScreen={Boolean(onClose)}
        title={t('rilo:UnauthorizedState.Unregistered.HeroMessage')}
        description={t('rilo:UnauthorizedState.Unregistered.BodyMessage')}
        onClose={onClose}
      >
        {children}
      </UnauthorizedGuard>
    </ThemeProvider>
  );
}
