import { View } from 'react-native';
import { formatPhoneNumber, getNumberFromPhone, type Phone } from '@/app/phones/phoneNumber';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { Icon } from '@/theme/icons/Icon';
import { getReadablePrimary } from '@/theme/readablePrimary';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { RadioButtonItem } from '@/ui/choices/RadioButtonItem';
import { ListItem } from '@/ui/lists/ListItem';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { Text } from '@/ui/text/Text';
import { EditLink } from './EditLink';

type PektoCheckoutSummaryAlternativePhoneNumberFormProps = {
  phones: readonly Phone[];
  selectedPhone: Phone | undefined;
  /** There is room for one more. */
  canAdd: boolean;
  onSelect: (phone: Phone) => void;
  onPressAddNumber: () => void;
};

/** On which number the delivery person calls. */
export function PektoCheckoutSummaryAlternativePhoneNumberForm({
  phones,
  selectedPhone,
  canAdd,
  onSelect,
  onPressAddNumber,
}: PektoCheckoutSummaryAlternativePhoneNumberFormProps) {
  const { t } = useTranslation();
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  return (
    <View testID={makeTestID('alternativePhoneNumberForm')}>
      <SectionHeader title={t('pekto:Checkout.Summary.HomeDelivery.Phone.Title')} />
      {phones.map((phone, index) => (
        <View key={phone.number} style={styles.row}>
          <View style={styles.choice}>
            <RadioButtonItem
              title={t(
                index === 0
                  ? 'pekto:Checkout.Summary.HomeDelivery.RadioButton.YeltoPhoneNumber'
                  : 'pekto:Checkout.Summary.HomeDelivery.RadioButton.AlternativePhoneNumber',
              )}
              checked={phone.number === selectedPhone?.number}
              onPress={() => onSelect(phone)}
            />
            {index === 0 ? (
              <Icon source="ShopYelto" color={theme.colors.colorPrimary500} />
            ) : (
              <EditLink onPress={onPressAddNumber} />
            )}
          </View>
          <Text.Subtext style={styles.number}>
            {formatPhoneNumber(getNumberFromPhone(phone)).number || getNumberFromPhone(phone)}
          </Text.Subtext>
        </View>
      ))}
      {canAdd && (
        <ListItem accessibilityRole="button" onPress={onPressAddNumber}>
          <ListItem.Content>
            <ListItem.Title style={{ color: getReadablePrimary(theme.colors, isDark) }}>
              {t('pekto:Checkout.Summary.HomeDelivery.Phone.ActionButton.Add')}
            </ListItem.Title>
          </ListItem.Content>
        </ListItem>
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, metrics, spacing }) => ({
  row: {
    padding: spacing.m,
    backgroundColor: colors.colorNeutral000,
    borderBottomWidth: 1,
    borderBottomColor: colors.colorNeutral200,
  },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.m,
  },
  /** Below the title, beside the ring. */
  number: {
    marginLeft: 3 * metrics.gridSize + RadioButtonItem.marginLeft,
    color: colors.colorNeutral600,
  },
}));
