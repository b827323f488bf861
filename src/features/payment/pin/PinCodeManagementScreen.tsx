/*
 * Shows two rows, one leading to the screen for changing the PIN and one to the screen for a
 * forgotten PIN. It keeps no state and asks the server for nothing: whether a reset is already
 * running is found out by the forgotten-PIN screen itself. The route names must match those
 * registered with the navigator, as a press does nothing but navigate.
 */
import { useNavigation } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { COLUMN } from '@/theme/column';
import { ListItem } from '@/ui/lists/ListItem';

/** For whoever pays with the card: the PIN that the till asks for. */
export function PinCodeManagementScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  return (
    <ScrollView contentContainerStyle={COLUMN}>
      <ListItem
        bottomDivider
        onPress={() => navigation.navigate('PIN_CODE_CHANGE_SCREEN')}
        testID={makeTestID('changePinCodeListItem')}
      >
        <ListItem.Content>
          <ListItem.Title>{t('Profile.Payments.PinCodeManagement.PinCodeChange')}</ListItem.Title>
        </ListItem.Content>
        <ListItem.Chevron />
      </ListItem>
      <ListItem
        bottomDivider
        onPress={() => navigation.navigate('PIN_CODE_FORGOTTEN_SCREEN')}
        testID={makeTestID('forgotPinCodeListItem')}
      >
        <ListItem.Content>
          <ListItem.Title>{t('Profile.Payments.PinCodeManagement.ForgotPinCode')}</ListItem.Title>
        </ListItem.Content>
        <ListItem.Chevron />
      </ListItem>
    </ScrollView>
  );
}
