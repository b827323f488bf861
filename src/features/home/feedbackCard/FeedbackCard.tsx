/*
 * Leads the customer from the question to a closing message, with the answer in local state. The
 * question needs three things at once: the parent's consent, a stored date that has passed and a
 * device that can review. Answering moves that date and calls onDismiss, which can take those
 * conditions away, so the answer is looked at before them and its message stays until it is
 * closed.
 */
import { addMonths } from 'date-fns/addMonths';
import { useEffect, useState } from 'react';
import { LayoutAnimation, type StyleProp, View, type ViewStyle } from 'react-native';
import { createLogger } from '@/app/logging/logger';
import { canReviewInApp, reviewInApp } from '@/platform/inAppReview';
import {
  POPUPS,
  type Reaction,
  trackFeedbackClosePress,
  trackFeedbackReactionPress,
} from './feedbackEvents';
import { FeedbackState } from './FeedbackState';
import { RatingCard } from './RatingCard';
import { useFeedbackCardActions, useFeedbackCardShouldShow } from './useFeedbackCardStore';

const logger = createLogger('FeedbackCard');

/** In months: how long nobody is asked again. */
const SLEEP = { closed: 1, happy: 12, unhappy: 4 };

type Props = {
  /** The customer knows the app well enough to have an opinion. */
  isVisible: boolean;
  onDismiss: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** Asks for a rating. Happy customers are led to the store, the others to customer service. */
export function FeedbackCard({ isVisible, onDismiss, containerStyle }: Props) {
  // Null before an answer and again after the message is closed; from then on the stored date
  // keeps the question away.
  const [answer, setAnswer] = useState<'happy' | 'unhappy' | null>(null);
  const isDue = useFeedbackCardShouldShow();
  const canReview = useCanReview();
  const { setNextFeedbackDate } = useFeedbackCardActions();

  // The animation applies to the next layout change, so it has to be configured before the state
  // is set.
  const finish = (next: typeof answer, sleep: number) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setAnswer(next);
    // Closed on 10 March, the date becomes 10 April; after an unhappy answer it would be 10 July.
    setNextFeedbackDate(addMonths(new Date(), sleep));
    onDismiss();
  };
  const react = async (reaction: Reaction) => {
    trackFeedbackReactionPress(reaction);
    // Neutral takes this path too, so it gets the same message and the same four months as sad.
    if (reaction !== 'happy') return finish('unhappy', SLEEP.unhappy);
    // A failed review is logged and goes no further, so finish still runs and the question doesn't
    // come straight back.
    await reviewInApp().catch((error: unknown) => logger.warn('No review', error));
    finish('happy', SLEEP.happy);
  };
  const closeAnswer = (popup: string) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setAnswer(null);
    trackFeedbackClosePress(popup);
  };

  if (answer === 'happy') {
    return (
      <View style={containerStyle}>
        <FeedbackState.Happy onClose={() => closeAnswer(POPUPS.rating)} />
      </View>
    );
  }
  if (answer === 'unhappy') {
    return (
      <View style={containerStyle}>
        <FeedbackState.Unhappy onClose={() => closeAnswer(POPUPS.message)} />
      </View>
    );
  }
  if (!isVisible || !isDue || !canReview) return null;
  return (
    <View style={containerStyle}>
      <RatingCard
        onClose={() => {
          finish(null, SLEEP.closed);
          trackFeedbackClosePress(POPUPS.rating);
        }}
        onReact={(reaction) => void react(reaction)}
      />
    </View>
  );
}

function useCanReview(): boolean {
  // False until the device has answered, and it stays false when the check fails, so the question
  // never shows too early.
  const [canReview, setCanReview] = useState(false);
  useEffect(() => {
    canReviewInApp().then(setCanReview, () => undefined);
  }, []);
  return canReview;
}
