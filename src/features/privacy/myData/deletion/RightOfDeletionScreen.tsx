/*
 * Explains in two paragraphs what a deletion means and offers the button that starts it. Title,
 * paragraphs and button are worded by whether the customer has an account. The press itself
 * deletes nothing yet: an alert comes first, and only its destructive button leads on to the
 * server.
 */
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useNavTitle } from '@/navigation/header/useNavHeader';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { Divider } from '@/ui/lists/Divider';
import { Text } from '@/ui/text/Text';
import { TextPage } from '../../components/TextPage';
import { useUserContext } from '../useUserContext';
import { useDeleteAccount } from './useDeleteAccount';

/** What it means to have one's account or data deleted, and the button that does it. */
export function RightOfDeletionScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const userContext = useUserContext();
  // `isDeleting` stays false while the alert is open. It then lasts until the mutation's success
  // handler is through, so for customers without an account it covers the reset of the app as
  // well.
  const { handleDeleteAccount, isDeleting } = useDeleteAccount();
  useNavTitle(t('Profile.Privacy.Consents.RightOfDeletion.FeatureTitle', userContext));
  return (
    <TextPage>
      <Text.Body style={styles.text}>
        {t('Profile.Privacy.MyData.RightOfDeletion.BodyTextOne', userContext).trim()}
      </Text.Body>
      <Text.Body style={styles.text}>
        {t('Profile.Privacy.MyData.RightOfDeletion.BodyTextTwo', userContext).trim()}
      </Text.Body>
      <Divider />
      <Button.Primary
        testID={makeTestID('deleteAccountButton')}
        title={t('Profile.Privacy.MyData.RightOfDeletion.PrimaryButtonText', userContext)}
        loading={isDeleting}
        onPress={handleDeleteAccount}
      />
    </TextPage>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  text: { color: colors.colorNeutral600 },
}));
