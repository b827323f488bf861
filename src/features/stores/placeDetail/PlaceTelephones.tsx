/*
 * Lists telephone numbers under a header, and a press on a row opens the link of its number. One
 * formatted result serves the visible text, the spoken hint and the link, so all three start from
 * the same number.
 */
import { openUrl } from '@/app/links/openUrl';
import { formatPhoneNumber } from '@/app/phones/phoneNumber';
import { useTranslation } from '@/i18n/useTranslation';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { Text } from '@/ui/text/Text';

/**
 * The label is also the key of the row, so it must be unique within one list.
 */
type Phone = { label: string; number: string | null };

export function PlaceTelephones({ header, phones }: { header: string; phones: readonly Phone[] }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <>
      <SectionHeader title={header} />
      {phones.map(({ label, number }) => {
        // A null number is formatted as an empty string; its row is drawn all the same, so callers
        // leave out phones they don't want listed.
        const phone = formatPhoneNumber(number ?? '');
        return (
          <ListItem
            key={label}
            bottomDivider
            accessibilityRole="link"
            accessibilityLabel={label}
            accessibilityHint={t('accessibility:Global.CallNumber', { phoneNumber: phone.number })}
            onPress={() => void openUrl(phone.URL)}
          >
            <ListItem.Content direction="horizontal">
              <ListItem.Title>{label}</ListItem.Title>
              <Text.Body style={styles.number}>{phone.number}</Text.Body>
            </ListItem.Content>
          </ListItem>
        );
      })}
    </>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }, isDark) => ({
  number: { color: getReadablePrimary(colors, isDark) },
}));
