/*
 * Builds a message out of the parts of a `ListItem`, with an optional icon, subtitle, linked text
 * and button. The row always passes a label, the given one or else its title, and a label makes
 * `ListItem` read the row as one element even without `onPress`. Therefore the link and the button
 * are offered twice: as things to press on the screen, and through `innerActions` as accessibility
 * actions on the row that run the same handlers.
 */
import type { AccessibilityActionEvent, StyleProp, ViewStyle } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { translateParts } from '@/i18n/engine';
import { RichTranslation } from '@/i18n/RichTranslation';
import type { TextKey } from '@/i18n/textKey';
import type { IconSource } from '@/theme/icons/iconSource';
import { shadeInDark } from '@/theme/shadeInDark';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '../buttons/Button';
import { Text } from '../text/Text';
import { ListItem } from './ListItem';

/** A text with a link on the words between <0> and </0>. The handler's name is as callers know it. */
export type LinkedText = { translationKey: TextKey; color: string; onPres: () => void };

export type MessageListItemProps = {
  title: string;
  titleColor?: string;
  subtitle?: string;
  subtitleColor?: string;
  subtitleCombinedLinkText?: LinkedText;
  iconSource?: IconSource;
  iconColor?: string;
  iconStyle?: StyleProp<ViewStyle>;
  buttonTitle?: string;
  onPressButton?: () => void;
  onPress?: () => void;
  /**
   * Passed through `shadeInDark` together with the current mode, and placed after
   * `containerStyle`, so it wins over a background given there. Without it the row keeps its usual
   * one.
   */
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  bottomDivider?: boolean;
  /**
   * An empty string counts as none, and the title is used instead.
   */
  accessibilityLabel?: string;
};

/** A message inside a list: a warning, or news with something to do about it. */
export function MessageListItem({
  title,
  titleColor,
  subtitle,
  subtitleColor,
  subtitleCombinedLinkText: linkedText,
  iconSource,
  iconColor,
  iconStyle,
  buttonTitle,
  onPressButton,
  onPress,
  backgroundColor,
  containerStyle,
  bottomDivider = true,
  accessibilityLabel,
}: MessageListItemProps) {
  const { styles, theme, isDark } = useThemedStyles(themedStyles);
  return (
    <ListItem
      onPress={onPress}
      // The keyboard has the button.
      tabIndex={onPress && buttonTitle ? -1 : undefined}
      bottomDivider={bottomDivider}
      containerStyle={[
        containerStyle,
        backgroundColor !== undefined && { backgroundColor: shadeInDark(backgroundColor, isDark) },
      ]}
      accessibilityRole="header"
      accessibilityLabel={accessibilityLabel || title}
      accessibilityValue={subtitle ? { text: subtitle } : undefined}
      {...innerActions({ linkedText, buttonTitle, onPressButton })}
    >
      {iconSource && (
        <ListItem.Icon
          source={iconSource}
          color={iconColor ?? theme.colors.errorForeground}
          style={[styles.icon, iconStyle]}
        />
      )}
      <ListItem.Content>
        <ListItem.Title style={titleColor !== undefined && { color: titleColor }}>
          {title}
        </ListItem.Title>
        {subtitle && (
          <ListItem.Subtitle style={{ color: subtitleColor ?? theme.colors.colorNeutral800 }}>
            {subtitle}
          </ListItem.Subtitle>
        )}
        {linkedText && (
          <ListItem.Subtitle style={{ color: linkedText.color }}>
            <RichTranslation
              textKey={linkedText.translationKey}
              slots={[
                <Text.Body
                  key="link"
                  accessibilityRole="button"
                  testID={makeTestID('linkedText')}
                  suppressHighlighting
                  onPress={linkedText.onPres}
                  style={[styles.link, { color: linkedText.color }]}
                />,
              ]}
            />
          </ListItem.Subtitle>
        )}
        {buttonTitle && (
          <Button.Tertiary
            title={buttonTitle}
            onPress={onPressButton}
            accessibilityRole="button"
            accessibilityLabel={buttonTitle}
            testID={makeTestID('messageListItemButton')}
            containerStyle={styles.buttonContainer}
            buttonStyle={styles.button}
            titleStyle={styles.buttonTitle}
          />
        )}
      </ListItem.Content>
    </ListItem>
  );
}

/** Phones read the row as one element and can't reach into it: what can be pressed inside is offered as an action. */
function innerActions({
  linkedText,
  buttonTitle,
  onPressButton,
}: {
  linkedText?: LinkedText;
  buttonTitle?: string;
  onPressButton?: () => void;
}) {
  // A missing link gives `undefined` and an empty button title gives an empty string. The filter
  // keeps only objects, so neither becomes an action.
  const actions = [
    linkedText && {
      name: 'link',
      label: findLinkWords(linkedText.translationKey),
      run: linkedText.onPres,
    },
    buttonTitle && { name: 'button', label: buttonTitle, run: onPressButton },
  ].filter((action) => typeof action === 'object');
  // Spreading `undefined` adds nothing, so a message without link or button gets no action props
  // at all.
  if (actions.length === 0) return undefined;
  // Only the name and label go to the platform; `run` stays here and is found again by name when
  // the action comes back. The names must therefore differ from each other.
  return {
    accessibilityActions: actions.map(({ name, label }) => ({ name, label })),
    // An unknown name, or a button without a handler, does nothing.
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      actions.find(({ name }) => name === nativeEvent.actionName)?.run?.(),
  };
}

/**
 * Slot 0 is the part between <0> and </0>. For "Read <0>the terms</0>" the action is called "the
 * terms"; a text without that slot gives no label.
 */
const findLinkWords = (key: TextKey) => translateParts(key).find(({ slot }) => slot === 0)?.words;

/**
 * Without side padding and with its title to the left, the button starts on the same edge as the
 * texts above it.
 */
const themedStyles = ThemedStyleSheet.create(() => ({
  icon: { alignSelf: 'flex-start' },
  link: { textDecorationLine: 'underline' },
  buttonContainer: { alignItems: 'flex-start' },
  button: { paddingHorizontal: 0 },
  buttonTitle: { textAlign: 'left' },
}));
