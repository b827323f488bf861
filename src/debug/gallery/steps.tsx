/*
 * Shows a stepper that moves through pages and a row of circles that marks the active step. Both
 * are fed from the same three titles. The stepper gives its controls to each page, so the buttons
 * on a page move the stepper that contains it, while the circles are driven by state in their
 * example.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { CircleSteps } from '@/ui/steps/CircleSteps';
import { HorizontalStepper, type Step, type StepControls } from '@/ui/steps/HorizontalStepper';
import { Text } from '@/ui/text/Text';

const TITLES = ['Pump', 'Fuelling', 'Confirmation'];

/**
 * A Map keeps its order of insertion, so the steps follow TITLES. The titles are also the keys and
 * must be unique, or a later step would replace an earlier one. Built once, so a new render
 * doesn't hand over new steps.
 */
const STEPS = new Map<string, Step>(
  TITLES.map((title) => [
    title,
    { title, renderStep: (controls) => <Page title={title} {...controls} /> },
  ]),
);

/**
 * Going back asks for an element by index, one lower than its own: from 2 to 1. Going forward
 * needs no index.
 */
function Page({
  title,
  stepIndex,
  onPressNextStep,
  onPressElement,
}: StepControls & { title: string }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.page}>
      <Text.Header4>{title}</Text.Header4>
      <Button.Primary title="Next step" onPress={onPressNextStep} />
      <Button.Tertiary title="Step back" onPress={() => onPressElement(stepIndex - 1)} />
    </View>
  );
}

function Flow({ swipes = false, initialStep = 1 }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.flow}>
      <HorizontalStepper steps={STEPS} scrollEnabled={swipes} initialStep={initialStep} />
    </View>
  );
}

export const HorizontalStepperInOrder = () => <Flow />;
export const HorizontalStepperToSwipe = () => <Flow swipes initialStep={2} />;

/**
 * The first and last rows share the active step, but the last is disabled, so changes come from
 * the first. The second follows without a handler, and the third has -1, which is the position of
 * none of the titles.
 */
export function CircleStepsOfAllKinds() {
  const [activeId, setActiveId] = useState(1);
  return (
    <>
      <CircleSteps steps={TITLES} activeId={activeId} onPress={setActiveId} />
      {/* oxlint-disable-next-line react/style-prop-object */}
      <CircleSteps steps={TITLES} activeId={activeId} style="neutral" />
      <CircleSteps steps={TITLES} activeId={-1} />
      <CircleSteps steps={TITLES} activeId={activeId} onPress={setActiveId} disabled />
    </>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  flow: { height: 280 },
  page: { gap: spacing.m, padding: spacing.m },
}));
