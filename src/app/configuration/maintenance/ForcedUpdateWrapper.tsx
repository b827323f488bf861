import { type ReactNode, useState } from 'react';
import { env } from '@/app/buildSettings';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { CTAModal } from '@/ui/modals/CTAModal';
import { RemoteConfig } from '../RemoteConfig';
import { useRemoteConfig } from '../useRemoteConfig';
import { isNewerThanInstalled } from './installedVersion';
import { updateApp } from './updateApp';
import { UsableQRCode } from './UsableQRCode';
import { useRecommendedUpdate } from './useRecommendedUpdate';

const isUpdateForced = () =>
  !env.isDebugBuild &&
  isNewerThanInstalled(RemoteConfig.getValue('minSupportedVersion').asString());

/** Closes versions that the back end no longer serves, and recommends updates to the others. */
export function ForcedUpdateWrapper({ children }: { children?: ReactNode }) {
  // Decided at the start: nobody is thrown out of what they are doing. It may be taken back.
  const [isForced, setIsForced] = useState(isUpdateForced);
  const isStillForced = useRemoteConfig(isUpdateForced);
  if (isForced && !isStillForced) setIsForced(false);
  useRecommendedUpdate(!isForced);
  return isForced ? <ForcedUpdate /> : children;
}

function ForcedUpdate() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <CTAModal
      visible
      mode="secondary"
      title={t('Global.ForcedUpdate.HeroMessage')}
      description={t('Global.ForcedUpdate.BodyCopy')}
      buttons={
        <View style={styles.button}>
          <Button.Primary
            title={t('Global.ForcedUpdate.PrimaryButton')}
            testID={makeTestID('forcedUpdate')}
            onPress={updateApp}
          />
        </View>
      }
    >
      <UsableQRCode />
    </CTAModal>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  button: { marginVertical: spacing.xs, marginHorizontal: spacing.m },
}));
