/*
 * Draws an optional title and below it a numbered row for each step, in the order of the array. A
 * row holds the number, the text and, if given, a box with more information. The component keeps
 * no state, so the props alone decide what is seen.
 */
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';

export type ExplanationStep = {
  /**
   * Also serves as the React key of its row, so two steps of one list mustn't have the same text.
   */
  step: string;
  /** Such as the address to which a letter goes. */
  additionalInfo?: string;
};

/**
 * Numbers follow from the position: of three steps the first gets number 1 and the last number 3,
 * each with `maxItems` 3.
 */
type Props = { steps: readonly ExplanationStep[]; listTitle?: string };

/** What will happen, one thing after the other. */
export function ExplanationSteps({ steps, listTitle }: Props) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.list}>
      {listTitle && <Text.Body style={styles.title}>{listTitle}</Text.Body>}
      {steps.map(({ step, additionalInfo }, index) => (
        <View key={step} style={styles.step}>
          <ListItem.ItemNumber itemNumber={index + 1} maxItems={steps.length} />
          <View style={styles.texts}>
            <Text.Body>{step}</Text.Body>
            {additionalInfo && (
              <View style={styles.box}>
                <Text.Body>{additionalInfo}</Text.Body>
              </View>
            )}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * `flex: 1` gives the texts the width beside the number, so long ones wrap there. Their bottom
 * padding keeps the rows apart, as the list itself sets no gap.
 */
const themedStyles = ThemedStyleSheet.create(({ borderRadius, colors, spacing }) => ({
  list: { padding: spacing.m, backgroundColor: colors.colorNeutral000 },
  title: { marginBottom: spacing.m, color: colors.colorNeutral600 },
  step: { flexDirection: 'row', gap: spacing.m },
  texts: { flex: 1, gap: spacing.s, paddingTop: spacing.xxs, paddingBottom: spacing.l },
  box: {
    padding: spacing.m,
    borderRadius: borderRadius.s,
    backgroundColor: colors.colorNeutral100,
  },
}));
