/*
 * Keeps the customer company after signing, while the state hook waits for the bank's check or the
 * time-out. A bar fills slowly above the texts for the operation, and once the hook has a result,
 * `ValidationResult` is laid over them. The bar runs on its own clock and knows nothing of the
 * answer.
 */
import { useEffect } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { Easing, ReduceMotion, useSharedValue, withTiming } from 'react-native-reanimated';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ProgressBar } from '@/ui/steps/ProgressBar';
import { Text } from '@/ui/text/Text';
import type { AccountOperation } from '../mandate/accountOperation';
import { TEXTS } from './returnTexts';
import { useLinkAccountValidationScreenState } from './useLinkAccountValidationScreenState';
import { ValidationResult } from './ValidationResult';

/** In milliseconds. The bar never gets to its end, where it would seem to have stopped. */
const TIMEOUT = 10_000;
/**
 * Longer than `TIMEOUT` on purpose: the filling is linear, so after 10,000 of 12,500 ms the bar
 * stands at 80 per cent. Whoever changes one value has to keep this one the larger.
 */
const FILLING = 12_500;

/** The customer has signed. Whether they can pay at once shows within seconds. */
export function AcceleratedPaymentOperationValidationScreen({
  operationType,
}: {
  operationType: AccountOperation;
}) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  // The hook leaves its validating state only once, so a result that is on screen doesn't turn
  // into the other one.
  const { showResult, isValidationSuccessful } = useLinkAccountValidationScreenState(TIMEOUT);
  return (
    <View style={styles.screen}>
      <Waiting />
      <Text.Header3 aria-level={1} testID={makeTestID('titleHeader')} style={styles.text}>
        {t(`${TEXTS[operationType]}.HeroMessage`)}
      </Text.Header3>
      <Text.Body testID={makeTestID('descriptionText')} style={styles.text}>
        {t(`${TEXTS[operationType]}.BodyCopy`)}
      </Text.Body>
      {showResult && (
        <ValidationResult operation={operationType} isSuccessful={isValidationSuccessful} />
      )}
    </View>
  );
}

function Waiting() {
  const { spacing } = useThemedStyles().theme;
  const { width } = useWindowDimensions();
  // Runs from 0 to 1, not to 100. As a shared value it moves the bar without rendering this
  // component again.
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withTiming(1, {
      duration: FILLING,
      easing: Easing.linear,
      // It tells that something is happening.
      reduceMotion: ReduceMotion.Never,
    });
  }, [progress]);
  return <ProgressBar width={width / 2} height={spacing.s} progressPercentage={progress} />;
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.m,
    padding: spacing.l,
    backgroundColor: colors.colorNeutral000,
  },
  text: { textAlign: 'center' },
}));
