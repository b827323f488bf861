import type { ReactNode, RefObject } from 'react';
import { makeTestID } from '@/app/testing/testId';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import {
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewRef,
} from '../keyboard/KeyboardAwareScrollView';

export type FormPageRef = RefObject<KeyboardAwareScrollViewRef | null>;

type Props = {
  /** The form scrolls the page to what is wrong. */
  ref?: FormPageRef;
  testID: string;
  children: ReactNode;
};

/** A screen with a form. */
export function FormPage({ ref, testID, children }: Props) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <KeyboardAwareScrollView
      ref={ref}
      testID={makeTestID(testID)}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      {children}
    </KeyboardAwareScrollView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.colorNeutral000 },
  // The button can be scrolled above a toast that says why it has to be pressed again.
  content: { paddingBottom: 2 * spacing.xxl },
}));
