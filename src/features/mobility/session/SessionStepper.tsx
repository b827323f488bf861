import { type ComponentProps, useState } from 'react';
import { HorizontalStepper } from '@/ui/steps/HorizontalStepper';

type Props = Pick<ComponentProps<typeof HorizontalStepper>, 'steps' | 'initialStep'>;

/** The pages of a session. They follow the session, never a swipe. */
export function SessionStepper({ steps, initialStep }: Props) {
  // Where the session stands when it is opened. From then on its pages lead on themselves.
  const [firstStep] = useState(initialStep);
  return <HorizontalStepper steps={steps} initialStep={firstStep} scrollEnabled={false} />;
}

/** The page on which a session stands; without one the first, unless only its end is left to be shown. */
export function findFirstStep({
  isOpen,
  hasEnded,
  wanted,
}: {
  isOpen: boolean;
  hasEnded: boolean;
  /** By whoever leads to the session. */
  wanted?: number;
}): number {
  if (isOpen) return hasEnded ? CONFIRMATION : RUNNING;
  return wanted === CONFIRMATION ? CONFIRMATION : CHOICE;
}

const CHOICE = 1;
const RUNNING = 2;
const CONFIRMATION = 3;
