/*
 * Shows a warning that paying is blocked, with a button that opens the matching FAQ page in the
 * app's language.
 */
import { YeltoFAQBlockedPaymentFunction } from '@/app/configuration/appConstants';
import { useAppLanguage } from '@/app/language/useAppLanguage';
import { openUrl } from '@/app/links/openUrl';
import { useTranslation } from '@/i18n/useTranslation';
import { useThemedStyles } from '@/theme/themedStyles';
import { Divider } from '@/ui/lists/Divider';
import { MessageListItem } from '@/ui/lists/MessageListItem';

/** The customer can't pay until something is settled, and where to read what. */
export function BlockedMessageItem({ topDivider = false }: { topDivider?: boolean }) {
  // The divider is off unless asked for; the overview asks for it, because the item follows
  // straight on the limit card there.
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  // Serves as the key into the FAQ addresses, so a language added to the app needs an address
  // there too.
  const { appLanguage } = useAppLanguage();
  return (
    <>
      {topDivider && <Divider />}
      <MessageListItem
        title={t('Profile.Payments.Blocked.Title')}
        subtitle={t('Profile.Payments.Blocked.Subtitle')}
        subtitleColor={colors.colorNeutral600}
        iconSource="FunctionalWarningCircle"
        iconColor={colors.colorNeutral800}
        backgroundColor={colors.colorNeutral000}
        buttonTitle={t('Profile.Payments.Blocked.FaqButtonTitle')}
        onPressButton={() => void openUrl(YeltoFAQBlockedPaymentFunction[appLanguage])}
      />
    </>
  );
}
