/*
 * Prepares a feedback mail in the app's language, with a place to write and a heading for
 * technical details; nothing opens until the returned function is called.
 */
import type { LanguageType } from '@/api/schema/enums';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { useSendSupportMail } from '@/features/support';

const BODY: Record<LanguageType, string[]> = {
  en: ['Give your feedback here:', '[fill in]', '\n', 'Technical info:'],
  nl: ['Geef hier uw feedback:', '[vul aan]', '\n', 'Technische info:'],
  fr: ['Donnez votre avis ici:', '[ajouter ici]', '\n', 'Info technique:'],
};

/** Opens a message to customer service. */
export function useFeedbackMail() {
  const { appLanguage } = useAppLanguage();
  const sendSupportMail = useSendSupportMail();
  // A language that the table lacks at run time gets the Dutch text.
  return () =>
    sendSupportMail({ subject: 'Feedback Yelto App', bodyBlocks: BODY[appLanguage] ?? BODY.nl });
}
