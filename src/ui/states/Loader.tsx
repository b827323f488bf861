/*
 * Shows a spinner while something loads, and with it the name of the awaited step where
 * env.canDebug is on. LoadingStep can be drawn without the spinner too, so that a notice after a
 * timeout can still name the step.
 */
import { StyleSheet } from 'react-native';
import { env } from '@/app/buildSettings';
import { Text } from '../text/Text';
import { ActivityIndicator } from './ActivityIndicator';

export type LoadingStepProps = { loadingStep?: string };

export function Loader({ loadingStep }: LoadingStepProps) {
  return (
    <>
      <ActivityIndicator />
      <LoadingStep
        announcement="⏳ Loading step: "
        loadingStep={loadingStep}
        style={styles.aboveSpinner}
      />
    </>
  );
}

type Props = LoadingStepProps & { announcement: string; style?: typeof styles.aboveSpinner };

/** Tells developers what the app is waiting for. */
export function LoadingStep({ announcement, loadingStep, style }: Props) {
  if (!env.canDebug || !loadingStep) return null;
  return (
    <Text.Subtext style={[styles.step, style]}>
      {announcement}
      {loadingStep}
    </Text.Subtext>
  );
}

/**
 * In aboveSpinner, top moves the drawn text up but leaves the layout around it as it is.
 */
const styles = StyleSheet.create({
  step: { paddingVertical: 20, textAlign: 'center' },
  aboveSpinner: { top: -300 },
});
