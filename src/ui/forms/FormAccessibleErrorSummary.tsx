/*
 * Lists a form's error messages under a title, but only while a screen reader is on and there is
 * at least one message. The outer view is drawn in either case, so the ref has something to hold
 * before the first error appears. When there is nothing to show, it shrinks to no size and is
 * hidden from screen readers.
 */
import type { Ref } from 'react';
import { View, type ViewInstance } from 'react-native';
import { useA11yStore } from '@/app/device/useA11yStore';
import { isString } from '@/app/text/isString';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '../accessibility/accessibilityProps';
import { Text } from '../text/Text';
import type { FormErrors } from './formErrors';

export type FormAccessibleErrorSummaryProps = {
  errors: FormErrors;
  /** The title, also read aloud before the messages. */
  errorLabel: string;
  /** Of `useAccessibilityFocus`, which moves the screen reader here. */
  ref?: Ref<ViewInstance>;
};

/** All that is wrong with a form, in one place, for those who can't see the red borders. */
export function FormAccessibleErrorSummary({
  errors,
  errorLabel,
  ref,
}: FormAccessibleErrorSummaryProps) {
  const { styles } = useThemedStyles(themedStyles);
  // Anything but a plain `true` counts as off.
  const isScreenReaderOn = useA11yStore((state) => state.screenReaderEnabled) === true;
  // The values may include something other than text. The label read aloud leaves those out, while
  // the visible list turns them into text. With the title "Please check" and the messages "Name
  // missing" and "Date missing", the label is "Please check: " followed by each message on a new
  // line.
  const messages = Object.values(errors);
  const isShown = isScreenReaderOn && messages.length > 0;
  return (
    <View
      ref={ref}
      {...accessibilityProps({
        accessible: true,
        accessibilityLabel: `${errorLabel}: ${messages
          .filter(isString)
          .map((message) => `\n${message}`)
          .join('')}`,
        accessibilityElementsHidden: !isShown,
        importantForAccessibility: isShown ? 'yes' : 'no-hide-descendants',
      })}
      tabIndex={-1}
      style={isShown ? styles.shown : styles.hidden}
    >
      {isShown && (
        <>
          <Text.Body medium style={[styles.message, styles.title]}>
            {errorLabel}
          </Text.Body>
          {messages.map((message, position) => (
            <View key={position} style={styles.row}>
              <View style={styles.bullet} />
              <Text.Subtext style={styles.message}>{String(message)}</Text.Subtext>
            </View>
          ))}
        </>
      )}
    </View>
  );
}

/**
 * `hidden` takes up no room in the form, as it has neither margin nor padding. `flexShrink` lets a
 * long message wrap beside its bullet instead of running out of the row.
 */
const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize }, spacing }) => ({
  shown: { margin: spacing.m, padding: spacing.m },
  hidden: { width: 0, height: 0, opacity: 0 },
  title: { marginBottom: gridSize },
  message: { color: colors.errorForeground, flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  bullet: {
    width: gridSize / 2,
    height: gridSize / 2,
    marginRight: gridSize,
    backgroundColor: colors.errorForeground,
  },
}));
