/*
 * Shows the app's version at the foot of the profile tab, with a remark from the remote
 * configuration if there is one. The same area hides a long press that flips the debugging
 * setting, attached only where the build allows it.
 */
import { env } from '@/app/buildSettings';
import { useRemoteConfigStringValue } from '@/app/configuration/remoteTexts';
import { useDebugActions, useIsDebuggingAllowed } from '@/app/configuration/useDebug';
import { makeTestID } from '@/app/testing/testId';
import { isValidString } from '@/app/text/isString';
import { useTranslation } from '@/i18n/useTranslation';
import { haptics } from '@/platform/haptics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { Text } from '@/ui/text/Text';

/** The version of the app. In builds for developers a press of three seconds shows or hides their tab. */
export function VersionInfo() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const remark = useRemoteConfigStringValue('versionInfo');
  const toggleDebugging = useToggleDebugging();
  const version = t('Profile.SectionBreak.Version', { versionNo: env.versionNumber });
  // The area itself is hidden from screen readers and the text inside is exposed instead, so the
  // version is read as plain text. With a version text of "Version 1.2" and the remark "beta" it
  // reads "Version 1.2 (beta)".
  return (
    <PressableArea
      accessible={false}
      delayLongPress={3_000}
      onLongPress={env.canDebug ? toggleDebugging : undefined}
      testID={makeTestID('versionInfo')}
      style={styles.area}
    >
      <Text.Body accessible style={styles.text}>
        {isValidString(remark) ? `${version} (${remark})` : version}
      </Text.Body>
    </PressableArea>
  );
}

function useToggleDebugging() {
  const isAllowed = useIsDebuggingAllowed();
  const { setDebuggingAllowed } = useDebugActions();
  // Flips the value seen at the last render: true becomes false, and false becomes true. The
  // haptic tick confirms the press.
  return () => {
    haptics.selection();
    setDebuggingAllowed(!isAllowed);
  };
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  area: { padding: spacing.m },
  text: { color: colors.colorNeutral600 },
}));
