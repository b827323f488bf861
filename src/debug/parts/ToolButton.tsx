/*
 * Draws the primary button of the developer pages, with the same margins on each of them.
 */
import { makeTestID } from '@/app/testing/testId';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';

type ToolButtonProps = { title: string; testID: string; onPress: () => void };

/**
 * The test ID is taken out of the props because it passes through makeTestID before it reaches the
 * button.
 */
export function ToolButton({ testID, ...props }: ToolButtonProps) {
  const { styles } = useThemedStyles(themedStyles);
  return <Button.Primary {...props} testID={makeTestID(testID)} containerStyle={styles.button} />;
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  button: { marginHorizontal: spacing.m, marginVertical: spacing.s },
}));
