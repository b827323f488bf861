import { View } from 'react-native';
import { formatDate } from '@/app/dates/formatDate';
import { noop } from '@/app/helpers/functions';
import { makeTestID } from '@/app/testing/testId';
import { useDeviceEnrolment } from '@/features/mobility';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { getDeviceName } from '@/platform/deviceInfo';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAlert } from '@/ui/alerts/useAlert';
import { Button } from '@/ui/buttons/Button';
import { Divider } from '@/ui/lists/Divider';
import { ListItem } from '@/ui/lists/ListItem';
import { MenuPage } from '@/ui/lists/MenuPage';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';

/** What the back end knows of this device. Without it, securing the device can be tried again. */
export function MobilityShowDeviceSecurityScreen() {
  const { styles, theme } = useThemedStyles(themedStyles);
  const {
    isLoadingCertificate,
    isSecurelyEnrolled,
    currentDeviceInfo,
    deleteCertificateEnrolment,
    isDeletingCertificateEnrolment,
  } = useDeviceEnrolment();
  const confirmRemoval = useConfirmRemoval(deleteCertificateEnrolment);

  if (isLoadingCertificate) return <ActivityIndicator />;
  return (
    <MenuPage>
      {isSecurelyEnrolled && (
        <View style={styles.secured}>
          <Icon source="FunctionalCheck" color={theme.colors.colorPrimary500} />
          <Text.Body medium style={styles.securedText}>
            Your device is secured
          </Text.Body>
        </View>
      )}
      <Divider />
      <SectionHeader title="Your device" />
      {currentDeviceInfo && (
        <>
          <DeviceFact title="Name" value={getDeviceName()} />
          <DeviceFact title="OS version" value={currentDeviceInfo.osVersionCode} />
          <DeviceFact
            title="Secured on"
            value={formatDate(currentDeviceInfo.lastActivity, { format: 'dd/MM/yyyy HH:mm:ss' })}
          />
        </>
      )}
      <Button.Tertiary
        title="Remove security"
        titleStyle={isSecurelyEnrolled && styles.removal}
        disabled={!isSecurelyEnrolled}
        loading={isDeletingCertificateEnrolment}
        onPress={confirmRemoval}
        containerStyle={styles.button}
        testID={makeTestID('showDeviceSecurityButton')}
      />
    </MenuPage>
  );
}

function DeviceFact({ title, value }: { title: string; value?: string | null }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <ListItem bottomDivider>
      <ListItem.Content direction="horizontal">
        <Text.Body>{title}</Text.Body>
        <Text.Body medium style={styles.value}>
          {value}
        </Text.Body>
      </ListItem.Content>
    </ListItem>
  );
}

function useConfirmRemoval(remove: () => Promise<unknown>) {
  const showAlert = useAlert();
  const leaveScreen = useLeaveScreen();
  return () =>
    showAlert({
      icon: 'error',
      title: 'Remove mobility security?',
      description:
        'If you remove the mobility security from this device, you will have to onboard again when using mobility services.',
      buttons: [
        {
          text: 'Remove security',
          style: 'destructive',
          onPress: () => void remove().catch(noop).then(leaveScreen),
        },
        { text: 'Cancel', style: 'cancel' },
      ],
      tracking: { topic: 'Fuelling: delete device security' },
    });
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  secured: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, padding: spacing.m },
  securedText: { flexShrink: 1, color: colors.colorPrimary500 },
  value: { flexShrink: 1, textAlign: 'right' },
  removal: { color: colors.errorForeground },
  button: { margin: spacing.m },
}));
