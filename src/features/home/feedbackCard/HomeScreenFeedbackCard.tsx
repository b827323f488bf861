/*
 * Decides from two usage counters whether the home screen may ask for feedback, and reports the
 * impression on mounting. Once the card is dismissed it asks for both to be reset, so use has to
 * build up again on top of the waiting time that FeedbackCard stores.
 */
import { useEffect } from 'react';
import {
  useUserInteractionActions,
  useUserInteractionStore,
} from '@/app/store/userInteractionStore';
import { useThemedStyles } from '@/theme/themedStyles';
import { FeedbackCard } from './FeedbackCard';
import { trackFeedbackCardImpression } from './feedbackEvents';

const ENOUGH_APP_OPENS = 10;
const ENOUGH_CODE_OPENS = 5;

/**
 * Either is enough: 3 app opens with 5 of the qr screen give true, 9 with 4 give false.
 */
const useShouldShowHomeFeedbackCard = () =>
  useUserInteractionStore(
    ({ numberOfAppOpens, numberOfScreenOpens }) =>
      numberOfAppOpens >= ENOUGH_APP_OPENS || numberOfScreenOpens.qr >= ENOUGH_CODE_OPENS,
  );

export function HomeScreenFeedbackCard() {
  const { spacing } = useThemedStyles().theme;
  const isVisible = useShouldShowHomeFeedbackCard();
  const { resetUserInteractions } = useUserInteractionActions();
  useEffect(() => {
    if (isVisible) trackFeedbackCardImpression();
    // oxlint-disable-next-line react-hooks/exhaustive-deps, react/exhaustive-effect-dependencies -- how it stands at first counts
  }, []);
  return (
    <FeedbackCard
      isVisible={isVisible}
      onDismiss={() => resetUserInteractions({ shouldResetApp: true, screenNamesToReset: ['qr'] })}
      containerStyle={{ marginBottom: spacing.m }}
    />
  );
}
