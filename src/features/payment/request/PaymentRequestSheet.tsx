/*
 * Shows one payment request with its shop, date and total, and takes the customer's yes or no. The
 * two handlers share the `isAnswered` ref, which lets through one answer at a time, while
 * `isConfirming` only drives the loading state of the primary button. Accepting waits for the
 * parent's promise and then opens the sheet for another answer; refusing is final. What happens to
 * the request, and when the sheet goes away, is up to the parent.
 */
import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import type { SeamlessPayTransactionFragment } from '@/api/schema';
import { formatDate } from '@/app/dates/formatDate';
import { formatPriceAmountToParts } from '@/app/numbers/formatPrice';
import { makeTestID } from '@/app/testing/testId';
import { getStoreLogoIcon, STORE_TYPE_LABELS } from '@/features/stores';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Divider } from '@/ui/lists/Divider';
import { Text } from '@/ui/text/Text';

type Props = {
  transaction: SeamlessPayTransactionFragment;
  /** Settles when the request can be answered again, or is settled. */
  onAccept: () => Promise<void>;
  onCancel: () => void;
};

/** What a till asks for, and the customer's two answers. */
export function PaymentRequestSheet({ transaction, onAccept, onCancel }: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const [isConfirming, setConfirming] = useState(false);
  /** While the sheet slides away its buttons can still be reached. */
  const isAnswered = useRef(false);

  // The ref is checked and set before anything is awaited. State alone wouldn't do: a second tap
  // before the next render would still see the old `isConfirming`.
  const accept = async () => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    setConfirming(true);
    // The lock holds for as long as this promise is pending, and a press on either button is
    // ignored meanwhile. The lines below run only once it resolves.
    await onAccept();
    // If accepting didn't work out, the customer can now try again or refuse.
    isAnswered.current = false;
    setConfirming(false);
  };
  // Unlike `accept`, this never lifts the lock: after a refusal this sheet takes no further
  // answer, even if it stays mounted for a moment.
  const refuse = () => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    onCancel();
  };
  // `place` may be missing, hence the optional access below; the shop row is then left out and the
  // rest of the sheet stays.
  const { amount, currency, createdAt, place } = transaction;
  return (
    <View style={styles.sheet}>
      <View style={styles.heading}>
        <Icon
          source="ToolsPayment"
          color={theme.colors.colorNeutral999}
          size={4 * theme.metrics.gridSize}
        />
        <Text.Header4 style={styles.title}>
          {t('Yeltocard.SeamlessPayPaymentRequestSheet.Title')}
        </Text.Header4>
      </View>
      <Shop storeType={place?.storeType} />
      <Row label={t('Yeltocard.SeamlessPayPaymentRequestSheet.Details.Date')}>
        <Text.Body>{formatDate(createdAt, { format: 'dd/MM/yyyy' })}</Text.Body>
      </Row>
      <Divider />
      <Row label={t('Yeltocard.SeamlessPayPaymentRequestSheet.Details.Total')}>
        <Text.Header4 accessibilityRole="text">
          {formatPriceAmountToParts({ amount, currency }).join('')}
        </Text.Header4>
      </Row>
      <View style={styles.buttons}>
        <Button.Primary
          title={t('Yeltocard.SeamlessPayPaymentRequestSheet.Actions.PrimaryButton')}
          testID={makeTestID('primaryButton')}
          loading={isConfirming}
          onPress={accept}
        />
        <Button.Tertiary
          title={t('Yeltocard.SeamlessPayPaymentRequestSheet.Actions.TertiaryButton')}
          testID={makeTestID('tertiaryButton')}
          onPress={refuse}
        />
      </View>
    </View>
  );
}

type Place = NonNullable<SeamlessPayTransactionFragment['place']>;

/** Some shops have no name of their own, and this version of the app may not know the newest brands. */
function Shop({ storeType }: Partial<Pick<Place, 'storeType'>>) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  // A missing store type and one that the label table doesn't know both end as a falsy name.
  const name = storeType && STORE_TYPE_LABELS[storeType];
  // Returns before the row is built, so that no label stands there without a value, and the logo
  // is looked up only for a brand with a label.
  if (!name) return null;
  return (
    <Row label={t('Yeltocard.SeamlessPayPaymentRequestSheet.Details.Shop')}>
      <Icon
        source={getStoreLogoIcon(storeType, 'freeform')}
        color={theme.colors.colorNeutral999}
        size={5.5 * theme.metrics.gridSize}
      />
      <Text.Body style={styles.shop}>{t(name)}</Text.Body>
    </Row>
  );
}

/**
 * Lays a label and its value out at opposite ends. The value's container can shrink, and so can
 * the shop's name in it, so that a long name wraps beside the logo instead of pushing past the
 * edge.
 */
function Row({ label, children }: { label: string; children: ReactNode }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.row}>
      <Text.Body style={styles.label}>{label}</Text.Body>
      <View style={styles.value}>{children}</View>
    </View>
  );
}

/**
 * In `sheet` the top padding is named after the general one and replaces it there, so the order of
 * the two says which is meant to win.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  sheet: { padding: spacing.m, paddingTop: spacing.xl },
  heading: { alignItems: 'center', gap: spacing.m, marginBottom: spacing.m },
  title: { textAlign: 'center' },
  // With large letters the value goes below its label.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: spacing.m,
    minHeight: spacing.xxl + spacing.s,
    paddingVertical: spacing.s,
  },
  label: { color: colors.colorNeutral600 },
  value: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: spacing.s },
  shop: { flexShrink: 1 },
  buttons: { gap: spacing.s, marginTop: spacing.l },
}));
