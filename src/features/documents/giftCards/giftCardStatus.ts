import { GiftCardStatus } from '@/api/schema/enums';
import { formatDate, type FormatDateOptions } from '@/app/dates/formatDate';
import type { Translate } from '@/i18n/engine';
import type { GiftCard } from './useGiftCards';

/** None of them holds for a status that the app doesn't know. */
export const getGiftCardStatus = (status: GiftCardStatus | null | undefined) => ({
  isValid: status === GiftCardStatus.Valid,
  isBlocked: status === GiftCardStatus.Blocked,
  isUsed: status === GiftCardStatus.Used,
  isExpiringSoon: status === GiftCardStatus.ExpiresSoon,
  isExpired: status === GiftCardStatus.Expired,
});

/** The line below the name of a card. One that is used up has nothing more to tell. */
export function describeStatus(
  { status, validUntil, daysUntilExpiration }: GiftCard,
  t: Translate,
  dates: FormatDateOptions = { format: 'dd/MM/yyyy' },
): string | undefined {
  const { isValid, isBlocked, isExpiringSoon, isExpired } = getGiftCardStatus(status);
  const date = formatDate(validUntil, dates);
  if (isExpiringSoon) {
    return t('Profile.GiftCards.Overview.ExpiresIn', { count: daysUntilExpiration ?? 0 });
  }
  if (isBlocked) return t('Profile.GiftCards.Overview.TemporarilyBlocked');
  if (isExpired) return t('Profile.GiftCards.Overview.ExpiredOn', { date });
  if (isValid) return t('Profile.GiftCards.Overview.ValidUntil', { date });
  return undefined;
}
