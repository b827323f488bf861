import { useState } from 'react';
import { HorizontalStepper, type Step, type StepKey } from '@/ui/steps/HorizontalStepper';
import { useKeptState } from './useKeptState';

/** A screen of several steps. A page that is loaded again opens it at the one that the customer had reached. */
export function ScreenSteps({ steps }: { steps: ReadonlyMap<StepKey, Step> }) {
  const [reached, setReached] = useKeptState<StepKey>('step', '');
  const [initialStep] = useState(() => Math.max(0, [...steps.keys()].indexOf(reached)) + 1);
  return (
    <HorizontalStepper
      steps={steps}
      scrollEnabled={false}
      initialStep={initialStep}
      onChangeStep={setReached}
    />
  );
}
