import { ScrollView, type StyleProp, type TextStyle, View } from 'react-native';
import { toAnswer } from '@/app/cache/answer';
import { formatDate } from '@/app/dates/formatDate';
import { noop } from '@/app/helpers/functions';
import { makeTestID } from '@/app/testing/testId';
import { useLeaveScreen } from '@/navigation/useLeaveScreen';
import { getDeviceName } from '@/platform/deviceInfo';
import { COLUMN } from '@/theme/column';
import { Icon } from '@/theme/icons/Icon';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { useAlert } from '@/ui/alerts/useAlert';
import { Button } from '@/ui/buttons/Button';
import { Divider } from '@/ui/lists/Divider';
import { ListItem } from '@/ui/lists/ListItem';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { Text } from '@/ui/text/Text';
import { useDeviceEnrolment } from './useDeviceEnrolment';
import { useGetDeviceCertificateInfo } from './useGetDeviceCertificateInfo';

export type DeviceSecurityTexts = {
  isSecured: string;
  device: string;
  name: string;
  version: string;
  securedOn: string;
  remove: string;
  question: { title: string; description: string; confirm: string; cancel: string };
};

type DeviceSecurityProps = { texts: DeviceSecurityTexts; valueStyle?: StyleProp<TextStyle> };

/** What secures this device, and the way to take that back. Developers have it too, in their own words. */
export function DeviceSecurity({ texts, valueStyle }: DeviceSecurityProps) {
  const { styles, theme } = useThemedStyles(themedStyles);
  const {
    isSecurelyEnrolled,
    currentDeviceInfo,
    deleteCertificateEnrolment,
    isDeletingCertificateEnrolment,
  } = useDeviceEnrolment();
  const certificate = toAnswer(useGetDeviceCertificateInfo());
  const confirmRemoval = useConfirmRemoval(deleteCertificateEnrolment, texts.question);

  if (certificate.is === 'unknown') return <ActivityIndicator />;
  if (certificate.is === 'failed') return <FailureState onRetry={certificate.retry} />;
  return (
    <ScrollView style={styles.page} contentContainerStyle={COLUMN}>
      {isSecurelyEnrolled && (
        <View style={styles.secured}>
          <Icon source="FunctionalCheck" color={theme.colors.colorPrimary500} />
          <Text.Body medium style={styles.securedText}>
            {texts.isSecured}
          </Text.Body>
        </View>
      )}
      <Divider />
      <SectionHeader title={texts.device} />
      {currentDeviceInfo && (
        <>
          <DeviceFact label={texts.name} value={getDeviceName()} style={valueStyle} />
          <DeviceFact
            label={texts.version}
            value={currentDeviceInfo.osVersionCode}
            style={valueStyle}
          />
          <DeviceFact
            label={texts.securedOn}
            value={formatDate(currentDeviceInfo.lastActivity, { format: 'dd/MM/yyyy HH:mm:ss' })}
            style={valueStyle}
          />
        </>
      )}
      <Button.Tertiary
        title={texts.remove}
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

type DeviceFactProps = { label: string; value?: string | null; style?: StyleProp<TextStyle> };

function DeviceFact({ label, value, style }: DeviceFactProps) {
  return (
    <ListItem bottomDivider accessibilityLabel={label} accessibilityValue={{ text: value ?? '' }}>
      <ListItem.Content direction="horizontal">
        <ListItem.Title>{label}</ListItem.Title>
        <ListItem.Subtitle style={style}>{value}</ListItem.Subtitle>
      </ListItem.Content>
    </ListItem>
  );
}

function useConfirmRemoval(
  remove: () => Promise<unknown>,
  { title, description, confirm, cancel }: DeviceSecurityTexts['question'],
) {
  const showAlert = useAlert();
  const leaveScreen = useLeaveScreen();
  return () =>
    showAlert({
      icon: 'error',
      title,
      description,
      buttons: [
        // A failure is told by the removal itself.
        {
          text: confirm,
          style: 'destructive',
          onPress: () => void remove().then(leaveScreen, noop),
        },
        { text: cancel, style: 'cancel' },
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
