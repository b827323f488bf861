/*
 * Lets the customer pick one of several suggested addresses, then accept it or cancel. The choice
 * is kept in the sheet until the primary button hands it to the caller. Both buttons merely
 * report, and removing the sheet is up to the caller. Its unmounting is reported separately, so
 * that a dismissal without either button is noticed too.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useFullAddress } from '@/app/addresses/fullAddress';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { moveThroughChoices } from '@/ui/accessibility/moveThroughRows';
import { Button } from '@/ui/buttons/Button';
import { RadioButton } from '@/ui/choices/RadioButton';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';
import type { AddressValues } from './addressFields';

type Props = {
  suggestedAddresses: readonly AddressValues[];
  /**
   * Gets the very object from suggestedAddresses, not a copy. onGone still follows once the sheet
   * is unmounted.
   */
  onAccept: (address: AddressValues) => void;
  onCancel: () => void;
  /** However the sheet went away. */
  onGone: () => void;
};

/**
 * Up to three addresses take the height they need. From the fourth on the list gets a fixed height
 * and scrolls.
 */
const MOST_IN_FULL = 3;

/** A French address can mean several places. */
export function AddressSuggestionsSheet({ suggestedAddresses, onAccept, onCancel, onGone }: Props) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // Compared with the rows by identity, so the suggestions have to remain the same objects while
  // the sheet is open. Empty at first, which keeps the primary button disabled.
  const [chosen, setChosen] = useState<AddressValues>();
  // Calls the latest onGone without being a dependency of the effect. If onGone were one, a new
  // function from the parent would trigger the cleanup and report the sheet gone while it is still
  // open.
  const tellGone = useEffectEvent(onGone);
  useEffect(() => () => tellGone(), []);
  const title = t('Profile.ManageProfile.UserInfo.Address.AddressSuggestionsSheet.Title');
  // The row keys join all values of an address with line breaks, so two suggestions must differ in
  // at least one value. The title is also the label of the radio group, which tells a screen
  // reader what the choices are for.
  return (
    <View style={styles.sheet}>
      <Text.Header4 style={styles.text}>{title}</Text.Header4>
      <Text.Body style={styles.text}>
        {t('Profile.ManageProfile.UserInfo.Address.AddressSuggestionsSheet.Subtitle')}
      </Text.Body>
      <ScrollView
        role="radiogroup"
        aria-label={title}
        onKeyDown={moveThroughChoices}
        style={suggestedAddresses.length > MOST_IN_FULL && styles.list}
      >
        {suggestedAddresses.map((address) => (
          <SuggestedAddressListItem
            key={Object.values(address).join('\n')}
            address={address}
            isChosen={address === chosen}
            onPress={() => setChosen(address)}
          />
        ))}
      </ScrollView>
      <View style={styles.buttons}>
        <Button.Primary
          title={t(
            'Profile.ManageProfile.UserInfo.Address.AddressSuggestionsSheet.Actions.PrimaryButton',
          )}
          disabled={!chosen}
          onPress={() => chosen && onAccept(chosen)}
          testID={makeTestID('primaryButton')}
        />
        <Button.Tertiary
          title={t(
            'Profile.ManageProfile.UserInfo.Address.AddressSuggestionsSheet.Actions.TertiaryButton',
          )}
          onPress={onCancel}
          testID={makeTestID('tertiaryButton')}
        />
      </View>
    </View>
  );
}

type ItemProps = { address: AddressValues; isChosen: boolean; onPress: () => void };

/**
 * A component of its own because the text comes from a hook, and hooks can't be called in a loop
 * whose length may change.
 */
function SuggestedAddressListItem({ address, isChosen, onPress }: ItemProps) {
  const { styles } = useThemedStyles(themedStyles);
  // The country is added here for the formatting only; onAccept gets the address without it. The
  // same text is shown and read out.
  const text = useFullAddress({ ...address, countryCode: 'FR' });
  return (
    <ListItem
      bottomDivider
      accessibilityRole="radio"
      accessibilityLabel={text}
      accessibilityState={{ selected: isChosen, checked: isChosen }}
      onPress={onPress}
      testID={makeTestID('addressChoiceListItem')}
    >
      <RadioButton checked={isChosen} testID={makeTestID('languageListItemSelected')} />
      <Text.Body medium={isChosen} style={styles.address}>
        {text}
      </Text.Body>
    </ListItem>
  );
}

/**
 * A window 880 high gives a list of 400.
 */
const themedStyles = ThemedStyleSheet.create(({ metrics: { height }, spacing }) => ({
  sheet: { gap: spacing.s, paddingTop: spacing.m },
  text: { textAlign: 'center', marginHorizontal: spacing.m },
  // On most phones this cuts through a row, which tells that there are more.
  list: { height: height / 2.2 },
  address: { flex: 1, marginLeft: spacing.m },
  buttons: { gap: spacing.s, margin: spacing.m },
}));
