import { type ComponentProps, useState } from 'react';
import type { EnergyType } from '@/api/schema/enums';
import { isNo } from '@/app/cache/answer';
import { useLatestCallback } from '@/app/helpers/useLatestCallback';
import { useOneAtATime } from '@/app/helpers/useOneAtATime';
import { useTranslation } from '@/i18n/useTranslation';
import { useShowOutcome } from '@/navigation/useShowOutcome';
import { Button } from '@/ui/buttons/Button';
import { Text } from '@/ui/text/Text';
import { ActionFailure } from '../stations/action/ActionFailure';
import { useIsNearStation } from '../stations/useIsNearStation';

type Props = Omit<ComponentProps<typeof Button.Primary>, 'loading' | 'onPress'> & {
  energyType: EnergyType;
  energyStationId: string | number;
  /** For developers at their desk. */
  isMocked: boolean;
  onStart: () => void;
};

/** Releases a pump or a plug, for who stands there at the press. */
export function StartButton({ energyType, energyStationId, isMocked, onStart, ...button }: Props) {
  const { t } = useTranslation();
  const showOutcome = useShowOutcome();
  const { isNear, isLocated, lookAgain } = useIsNearStation(energyType, energyStationId);
  const [isLooking, setIsLooking] = useState(false);
  // Another pump or plug can be chosen while we look: what starts is the one that shows.
  const startChosen = useLatestCallback(onStart);
  const look = useOneAtATime(async (onThere?: () => void) => {
    setIsLooking(true);
    const isThere = await lookAgain();
    setIsLooking(false);
    // Who has left meanwhile wants nothing any more.
    if (isThere && onThere) showOutcome(onThere);
  });

  if (isMocked) return <Button.Primary {...button} onPress={onStart} />;
  if (isNear.is === 'failed') {
    // With the permission a phone may still find nothing, as under the roof of a station.
    const title = isLocated ? undefined : t('errors:geoLocation.getCurrentPosition');
    return <ActionFailure title={title} onRetry={isNear.retry} />;
  }
  if (isNo(isNear)) {
    return (
      <>
        <Text.Body>{t(`EnergyStationFinder.ActionButton.Disclaimer${energyType}`)}</Text.Body>
        <Button.Secondary
          title={t('errors:GlobalErrorScreen.GenericError.TertiaryButton')}
          loading={isLooking}
          onPress={() => look()}
        />
      </>
    );
  }
  return (
    <Button.Primary
      {...button}
      loading={isLooking || isNear.is === 'unknown'}
      onPress={() => look(startChosen)}
    />
  );
}
