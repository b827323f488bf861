import type { LanguageType } from '@/api/schema/enums';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { useTranslation } from '@/i18n/useTranslation';
import { Analytics } from '@/identity/analytics/analytics';
import { useSendSupportMail } from './useSendSupportMail';

const BODY: Record<LanguageType, string[]> = {
  nl: [
    'Omschrijving probleem:',
    '[vul aan]',
    '\n',
    'Stappen om het probleem te reproduceren:',
    '[vul aan]',
    '\n',
    'Technische info:',
  ],
  fr: [
    'Description du problème:',
    '[entrez le problème ici]',
    '\n',
    'Étapes pour reproduire le problème:',
    '[entrez les étapes ici]',
    '\n',
    'Info technique:',
  ],
  en: [
    'Description problem:',
    '[fill in]',
    '\n',
    'Steps to reproduce the problem:',
    '[fill in]',
    '\n',
    'Technical info:',
  ],
};

/** Opens a message in which the customer tells what doesn't work. */
export function useReportProblem() {
  const { t } = useTranslation();
  const { appLanguage } = useAppLanguage();
  const sendSupportMail = useSendSupportMail();
  return () => {
    Analytics.trackEvent({
      event_name: 'interaction',
      interaction_name: 'click: report a technical problem',
      event_details1: t('Profile.CustomerServices.MenuCardTitle.ReportProblem'),
    });
    void sendSupportMail({
      subject: 'Technical problem',
      bodyBlocks: BODY[appLanguage] ?? BODY.nl,
    });
  };
}
