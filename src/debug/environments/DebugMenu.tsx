/*
 * Fills the developer's bottom sheet with the actions on the environment, the remote configuration
 * and the app's state, and ends with the version. The caller decides what a change of environment
 * does. A refetch reports in an alert, while a reset closes the sheet itself.
 */
import { env } from '@/app/buildSettings';
import { RemoteConfig } from '@/app/configuration/RemoteConfig';
import { useRemoteConfigStringValue } from '@/app/configuration/remoteTexts';
import { useResetApp } from '@/app/store/reset/useResetApp';
import { useTranslation } from '@/i18n/useTranslation';
import { BottomSheetMenuItem } from '@/ui/sheets/BottomSheetMenuItem';
import { useBottomSheetActions } from '@/ui/sheets/useBottomSheetActions';
import { showSystemAlert } from '../parts/showSystemAlert';

export function DebugMenu({ onChangeEnvironment }: { onChangeEnvironment: () => void }) {
  const { t } = useTranslation();
  // Changing the environment uses the "session" reset instead.
  const resetApp = useResetApp('hard');
  // Called only after the reset has resolved, so the sheet stays up while the reset runs.
  const { closeBottomSheet } = useBottomSheetActions();
  // The part in brackets comes from the remote configuration; while that text is empty, the
  // version reads like "1.2.0 ()".
  const versionNo = `${env.versionNumber} (${useRemoteConfigStringValue('versionInfo')})`;
  return (
    <>
      {env.canChangeEnv && (
        <BottomSheetMenuItem
          accessibilityRole="button"
          title="Change environment"
          icon="FunctionalSettings"
          onPress={onChangeEnvironment}
        />
      )}
      <BottomSheetMenuItem
        accessibilityRole="button"
        title="Force refetch remote config"
        icon="FunctionalWarningCircle"
        onPress={refetchRemoteConfig}
      />
      <BottomSheetMenuItem
        accessibilityRole="button"
        title="Reset app"
        icon="FunctionalReset"
        onPress={() => void resetApp().then(closeBottomSheet)}
      />
      <BottomSheetMenuItem title={t('Profile.SectionBreak.Version', { versionNo })} />
    </>
  );
}

/**
 * The result tells whether the fetch brought a change, and each outcome has its own message.
 */
async function refetchRemoteConfig() {
  const hasChanged = await RemoteConfig.forceRefetch();
  showSystemAlert(hasChanged ? 'Remote config updated' : 'Local config already up-to-date');
}
