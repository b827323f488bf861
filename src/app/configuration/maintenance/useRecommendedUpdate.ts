import { useEffect, useEffectEvent, useState } from 'react';
import { env } from '@/app/buildSettings';
import { useAppStorageString } from '@/app/storage/useAppStorage';
import { useTranslation } from '@/i18n/useTranslation';
import { useAlert } from '@/ui/alerts/useAlert';
import { RemoteConfig } from '../RemoteConfig';
import { isNewerThanInstalled } from './installedVersion';
import { updateApp } from './updateApp';

/** Asks the customer to update, until they decline: then not again before the next version. */
export function useRecommendedUpdate(isEnabled: boolean): void {
  const { t } = useTranslation();
  const showAlert = useAlert();
  const [recommended] = useState(() => RemoteConfig.getValue('reqSupportedVersion').asString());
  const [skipped, setSkipped] = useAppStorageString('RECOMMENDED_UPDATE_SKIPPED_VERSION');
  const installed = env.semverVersionNumber?.version;

  const askForUpdate = useEffectEvent(() => {
    const skip = () => setSkipped(installed);
    const skipAndClose = () => {
      skip();
      return true;
    };
    showAlert({
      title: t('Global.RecommendedUpdate.HeroMessage'),
      description: t('Global.RecommendedUpdate.BodyCopy'),
      buttons: [
        {
          text: t('Global.RecommendedUpdate.PrimaryButton'),
          style: 'primary',
          onPress: updateApp,
        },
        { text: t('Global.RecommendedUpdate.SecondaryButton'), style: 'secondary', onPress: skip },
      ],
      onOverlayPress: skip,
      onBackButtonPress: skipAndClose,
      tracking: { topic: 'Open app store for recommended update' },
    });
  });

  useEffect(() => {
    if (!isEnabled || env.isDebugBuild) return;
    if (skipped === recommended || skipped === installed) return;
    if (isNewerThanInstalled(recommended)) askForUpdate();
  }, [isEnabled, skipped, recommended, installed]);
}
