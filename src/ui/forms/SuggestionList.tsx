/*
 * Draws suggestions as a bordered, scrolling list of pressable rows, or a single message in the
 * same frame. Each label is cut into pieces by splitString, and those that match the search text
 * get a darker colour. Nothing is filtered or remembered here: the rows are the suggestions as
 * given, and a press hands the whole item to the caller. Taps count while the keyboard is up, so
 * choosing takes one press.
 */
import { Fragment } from 'react';
import { Platform, ScrollView, View } from 'react-native';
import { splitString } from '@/app/text/splitString';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea } from '../buttons/PressableArea';
import { Divider } from '../lists/Divider';
import { Text } from '../text/Text';

/**
 * Labels serve as keys, so two suggestions with the same label can't be told apart.
 */
type SuggestionListProps<Item extends { label: string }> = {
  suggestions: readonly Item[];
  /** Stands out in each row. */
  searchText: string;
  /**
   * Gets the item itself, with whatever fields it has besides the label.
   */
  onSelect: (item: Item) => void;
  accessibilityLabel?: string;
};

/**
 * The pieces are ranges of the label, drawn as nested texts so that they flow as one line. For
 * "1000 Brussels", a highlighted range 0 to 2 and a plain one 2 to 13 give "10" and "00 Brussels".
 * The start of a range is its key, which holds as long as ranges don't overlap.
 */
export function SuggestionList<Item extends { label: string }>({
  suggestions,
  searchText,
  onSelect,
  accessibilityLabel,
}: SuggestionListProps<Item>) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <ScrollView
      {...LIST_ROLE}
      aria-label={accessibilityLabel}
      keyboardShouldPersistTaps="always"
      nestedScrollEnabled
      style={styles.box}
    >
      {suggestions.map((item, index) => (
        <Fragment key={item.label}>
          {index > 0 && <Divider />}
          <PressableArea
            accessibilityRole="button"
            accessibilityState={{ selected: false }}
            {...ROW_ROLE}
            onPress={() => onSelect(item)}
            style={styles.row}
          >
            <Text.Body style={styles.label}>
              {splitString(item.label, searchText).map(({ start, end, highlight }) => (
                <Text.Body key={start} style={highlight ? styles.match : styles.label}>
                  {item.label.slice(start, end)}
                </Text.Body>
              ))}
            </Text.Body>
          </PressableArea>
        </Fragment>
      ))}
    </ScrollView>
  );
}

/**
 * Stands where the list would. Without a text the empty frame still shows.
 */
export function SuggestionMessage({ text }: { text?: string }) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.box}>
      <Text.Body style={styles.row}>{text}</Text.Body>
    </View>
  );
}

/** Browsers have roles of their own for what phones call a combo box and its buttons. */
const LIST_ROLE =
  Platform.OS === 'web'
    ? ({
        role: 'listbox',
        // The press would take the focus from the field, which closes the list before the press counts.
        onMouseDown: (event: MouseEvent) => event.preventDefault(),
      } as object)
    : ({ accessibilityRole: 'combobox' } as const);
/**
 * On phones this is false, and spreading false adds nothing, so the button role before it stays.
 * In browsers the rows become options, as a listbox requires.
 */
const ROW_ROLE = Platform.OS === 'web' && ({ role: 'option' } as const);

/**
 * The box grows with its rows up to 20 grid units, 160 for a grid of 8, and scrolls beyond that.
 */
const themedStyles = ThemedStyleSheet.create(
  ({ borderRadius, colors, metrics: { gridSize }, spacing }) => ({
    box: {
      maxHeight: gridSize * 20,
      marginHorizontal: spacing.m,
      borderWidth: 1,
      borderColor: colors.colorNeutral200,
      borderRadius: borderRadius.l,
      backgroundColor: colors.colorNeutral000,
    },
    row: { marginHorizontal: spacing.m, marginVertical: spacing.xs, paddingVertical: spacing.s },
    label: { color: colors.colorNeutral500 },
    match: { color: colors.colorNeutral900 },
  }),
);
