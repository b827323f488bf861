import type { ReactElement, Ref } from 'react';
import { SectionList, StyleSheet, type SectionListProps } from 'react-native';
import { createAnimatedComponent } from 'react-native-reanimated';
import { COLUMN } from '@/theme/column';
import { KeyboardAvoidingView } from './keyboardController';
import { useKeyboardInsets } from './useKeyboardInsets';

export type KeyboardAwareSectionListProps<Item, Section> = SectionListProps<Item, Section> & {
  /** Room for what floats over the list's end. */
  extraInsetBottom?: number;
  ref?: Ref<SectionList<Item, Section>>;
};

/** Takes scroll handlers that run on the UI thread. */
const AnimatedSectionList = createAnimatedComponent(SectionList) as <Item, Section>(
  props: SectionListProps<Item, Section> & { ref?: Ref<SectionList<Item, Section>> },
) => ReactElement;

/** With its headings. More rows at once take longer to draw than a frame may. */
const ROWS_OF_A_WINDOW = 8;

/** Rows under headings, clear of the keyboard. */
export function KeyboardAwareSectionList<Item, Section>({
  contentContainerStyle,
  extraInsetBottom = 0,
  ...props
}: KeyboardAwareSectionListProps<Item, Section>) {
  return (
    <KeyboardAvoidingView automaticOffset behavior="padding" style={styles.filling}>
      <AnimatedSectionList
        bounces={false}
        contentInset={useKeyboardInsets(extraInsetBottom)}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        stickySectionHeadersEnabled={false}
        initialNumToRender={ROWS_OF_A_WINDOW}
        maxToRenderPerBatch={4}
        {...props}
        contentContainerStyle={[styles.content, contentContainerStyle]}
      />
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ filling: { flex: 1 }, content: { ...COLUMN, flexGrow: 1 } });
