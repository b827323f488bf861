import { ScrollView, View } from 'react-native';
import { formatDate } from '@/app/dates/formatDate';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { getDeviceName } from '@/platform/deviceInfo';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAlert } from '@/ui/alerts/useAlert';
import { Button } from '@/ui/buttons/Button';
import { Divider } from '@/ui/lists/Divider';
import { ListItem } from '@/ui/lists/ListItem';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { useDeviceEnrolment } from './useDeviceEnrolment';

/** What secures this device, and the way to take that back. */
export function FuellingShowDeviceSecurityScreen() {
  const { t } = useTranslation();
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
    <ScrollView style={styles.page}>
      {isSecurelyEnrolled && (
        <View style={styles.secured}>
          <Icon source="FunctionalCheck" color={theme.colors.colorPrimary500} />
          <Text.Body medium style={styles.securedText}>
            {t('Profile.Fuelling.ShowDeviceSecurity.HeroMessage')}
          </Text.Body>
        </View>
      )}
      <Divider />
      <SectionHeader
        title={t('Profile.Fuelling.ShowDeviceSecurity.DeviceDetailsView.SectionBreak')}
      />
      {currentDeviceInfo && (
        <>
          <DeviceFact name="DeviceName" value={getDeviceName()} />
          <DeviceFact name="OSVersion" value={currentDeviceInfo.osVersionCode} />
          <DeviceFact
            name="VerificationDate"
            value={formatDate(currentDeviceInfo.lastActivity, { format: 'dd/MM/yyyy HH:mm:ss' })}
          />
        </>
      )}
      <Button.Tertiary
        title={t('Profile.Fuelling.ShowDeviceSecurity.TertiaryButton')}
        titleStyle={isSecurelyEnrolled && styles.removal}
        disabled={!isSecurelyEnrolled}
        loading={isDeletingCertificateEnrolment}
        onPress={confirmRemoval}
        containerStyle={styles.button}
        testID={makeTestID('showDeviceSecurityButton')}
      />
    </ScrollView>
  );
}

type FactProps = {
  name: 'DeviceName' | 'OSVersion' | 'VerificationDate';
  value?: string | null;
};

function DeviceFact({ name, value }: FactProps) {
  const { t } = useTranslation();
  const label = t(`Profile.Fuelling.ShowDeviceSecurity.DeviceDetailsView.${name}`);
  return (
    <ListItem bottomDivider accessibilityLabel={label} accessibilityValue={{ text: value ?? '' }}>
      <ListItem.Content direction="horizontal">
        <ListItem.Title>{label}</ListItem.Title>
        <ListItem.Subtitle>{value}</ListItem.Subtitle>
      </ListItem.Content>
    </ListItem>
  );
}

function useConfirmRemoval(remove: () => Promise<unknown>) {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const leaveScreen = useLeaveScreen();
  return () =>
    showAlert({
      icon: 'error',
      title: t('Profile.Fuelling.ShowDeviceSecurity.AlertTitle'),
      description: t('Profile.Fuelling.ShowDeviceSecurity.AlertBodyCopy'),
      buttons: [
        {
          text: t('Profile.Fuelling.ShowDeviceSecurity.AlertPrimaryButton'),
          style: 'destructive',
          onPress: () => void remove().then(leaveScreen),
        },
        { text: t('Profile.Fuelling.ShowDeviceSecurity.AlertSecondaryButton'), style: 'cancel' },
      ],
      tracking: { topic: 'Fuelling: delete device security' },
    });
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  secured: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, padding: spacing.m },
  securedText: { flexShrink: 1, color: colors.colorPrimary500 },
  removal: { color: colors.errorForeground },
  button: { margin: spacing.m },
}));
