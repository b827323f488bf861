/*
 * Shows the discount code in use and whether another one is pending. The answer of useFuelDiscount
 * steers the screen: 'none' sends the customer to the screen for adding a code, a failure offers a
 * retry, and 'some' renders Progress and, for an active code, ActiveCode. The button in ActiveCode
 * first raises an alert, and only the destructive choice there leads on to the add screen.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { formatDate } from '@/app/dates/formatDate';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useFrontEffect } from '@/navigation/focus/useScreenEvents';
import { COLUMN } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAlert } from '@/ui/alerts/useAlert';
import { Button } from '@/ui/buttons/Button';
import { Divider } from '@/ui/lists/Divider';
import { ListItem } from '@/ui/lists/ListItem';
import { MessageListItem } from '@/ui/lists/MessageListItem';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { type FuelDiscount, useFuelDiscount } from './useFuelDiscount';

/** The code that counts, and whether another one is on its way. */
export function FuellingShowDiscountCodeScreen() {
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const discount = useFuelDiscount();
  // Stands before the early returns because React needs the same hooks in the same order on each
  // render. Replacing takes this screen off the stack, so going back from the add screen doesn't
  // land here and get sent forward again.
  useFrontEffect(discount.is === 'none', () =>
    navigation.dispatch(StackActions.replace('FUELLING_ADD_DISCOUNT_CODE_SCREEN')),
  );
  if (discount.is === 'failed') return <FailureState onRetry={discount.retry} />;
  // Covers 'none' as well, so the indicator stays up until the replacement above has happened.
  // Below this line the value is known to be there.
  if (discount.is !== 'some') return <ActivityIndicator />;
  // Can be empty even now, as selectDiscount also lets through a record that has only a pending
  // code. Progress then stands alone above the divider.
  const { activeDiscountCode } = discount.value;
  return (
    <ScrollView style={styles.page} contentContainerStyle={COLUMN}>
      <Progress {...discount.value} />
      <Divider />
      {activeDiscountCode && <ActiveCode code={activeDiscountCode} />}
    </ScrollView>
  );
}

/**
 * A pending code wins over an active one: with both set, only the message about the change
 * appears, while ActiveCode still shows the old code beneath it. With neither, nothing is drawn.
 */
function Progress({
  activeDiscountCode,
  pendingDiscountCode,
  pendingDiscountCodeDate,
}: FuelDiscount) {
  const { t } = useTranslation();
  const { colors } = useThemedStyles().theme;
  if (pendingDiscountCode) {
    const date = formatDate(pendingDiscountCodeDate, { format: 'dd/MM/yyyy' });
    // The same date in a second form, for the accessibility label, since the digits of dd/MM/yyyy
    // are meant for the eye.
    const readDate = formatDate(pendingDiscountCodeDate, { accessible: true });
    return (
      <MessageListItem
        iconSource="FunctionalWarningCircle"
        title={t('Profile.Fuelling.ShowDiscountCode.PendingChange', { date })}
        accessibilityLabel={t('Profile.Fuelling.ShowDiscountCode.PendingChange', {
          date: readDate,
        })}
        bottomDivider={false}
      />
    );
  }
  return activeDiscountCode ? (
    <MessageListItem
      iconSource="FunctionalCheck"
      iconColor={colors.colorSuccess500}
      title={t('Profile.Fuelling.ShowDiscountCode.HeroMessage')}
      bottomDivider={false}
    />
  ) : null;
}

/**
 * The row is a single accessible element with the label as its name and the code as its value, so
 * a screen reader gives both together instead of stopping at each text.
 */
function ActiveCode({ code }: { code: string }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const askForChange = useAskForChange();
  const label = t('Profile.Fuelling.ShowDiscountCode.DiscountCode');
  return (
    <>
      <SectionHeader title={t('Profile.Fuelling.ShowDiscountCode.SectionBreak')} />
      <ListItem
        bottomDivider
        accessible
        accessibilityLabel={label}
        accessibilityValue={{ text: code }}
      >
        <ListItem.Content direction="horizontal">
          <ListItem.Subtitle>{label}</ListItem.Subtitle>
          <ListItem.Title>{code}</ListItem.Title>
        </ListItem.Content>
      </ListItem>
      <Button.Tertiary
        title={t('Profile.Fuelling.ShowDiscountCode.TertiaryButton')}
        onPress={askForChange}
        containerStyle={styles.button}
        testID={makeTestID('showDiscountCodeButton')}
      />
    </>
  );
}

/** Until the new code is checked, none counts. */
function useAskForChange() {
  // The hooks run while rendering and the returned function runs on the press, since hooks can't
  // be called from an event handler.
  const { t } = useTranslation();
  const showAlert = useAlert();
  const navigation = useNavigation();
  return () =>
    showAlert({
      icon: 'error',
      title: t('Profile.Fuelling.ShowDiscountCode.AlertTitle'),
      description: t('Profile.Fuelling.ShowDiscountCode.AlertBodyCopy'),
      buttons: [
        {
          text: t('Profile.Fuelling.ShowDiscountCode.AlertPrimaryButton'),
          style: 'destructive',
          // Navigating leaves this screen beneath the add screen, so the popTo that follows a
          // requested code finds it there and comes back to it.
          onPress: () => navigation.navigate('FUELLING_ADD_DISCOUNT_CODE_SCREEN'),
        },
        { text: t('Profile.Fuelling.ShowDiscountCode.AlertSecondaryButton'), style: 'cancel' },
      ],
      tracking: { topic: 'Fuelling show discount code' },
    });
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  button: { margin: spacing.m },
}));
