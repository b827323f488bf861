import type { ComponentProps, Ref } from 'react';
import { type StyleProp, type TextStyle, View, type ViewInstance } from 'react-native';
import { useA11yStore } from '@/app/device/useA11yStore';
import { openUrl } from '@/app/links/openUrl';
import { makeTestID } from '@/app/testing/testId';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { PressableArea } from '@/ui/buttons/PressableArea';
import { RoundedCheckbox } from '@/ui/choices/RoundedCheckbox';
import { Hyperlink, prettyJoinLinks } from '@/ui/text/Hyperlink';
import { Text } from '@/ui/text/Text';

type Props = {
  /** A sentence with `{{linkText}}` where the documents are named. */
  acceptStringKey: ComponentProps<typeof Hyperlink>['templateStringKey'];
  /** The word before the last document. */
  andString: string;
  /** Spoken in place of the sentence while the tick is missing. */
  errorString: string;
  /** A document without an address is only named. */
  links: readonly { text: string; url?: string | null }[];
  linkStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
  isChecked: boolean;
  showError: boolean;
  onPressed: () => void;
  focusRef?: Ref<ViewInstance>;
};

/** A tick beside a sentence whose links open the documents that it is about. */
export function TermsAndConditionsCheckbox({
  acceptStringKey,
  andString,
  errorString,
  links,
  linkStyle,
  textStyle,
  isChecked,
  showError,
  onPressed,
  focusRef,
}: Props) {
  const { t } = useTranslation();
  const { styles, theme } = useThemedStyles(themedStyles);
  const isScreenReaderOn = useA11yStore((state) => state.screenReaderEnabled);
  if (links.length === 0) return null;

  const linkText = prettyJoinLinks(
    links.map(({ text }) => text),
    andString,
  );
  const sentence = t(acceptStringKey, { linkText });
  const color = showError ? theme.colors.errorForeground : theme.colors.colorNeutral800;
  const documents = links.filter(hasAddress);
  return (
    <View>
      <View style={styles.row}>
        <RoundedCheckbox
          ref={focusRef}
          accessibilityLabel={showError ? errorString : sentence}
          accessibilityHint={showError ? sentence : undefined}
          checked={isChecked}
          containsError={showError}
          containerStyle={[styles.box, !isChecked && !showError && styles.emptyBox]}
          testID={makeTestID('termsAndConditionsCheckbox')}
          onPress={onPressed}
        />
        {/* The sentence is the checkbox's name. It can be pressed, but is no second control. */}
        <PressableArea
          accessible={false}
          importantForAccessibility={isScreenReaderOn ? 'no-hide-descendants' : 'auto'}
          accessibilityElementsHidden={isScreenReaderOn}
          tabIndex={-1}
          onPress={onPressed}
          style={styles.sentence}
        >
          {documents.length === links.length ? (
            <Hyperlink
              templateStringKey={acceptStringKey}
              links={documents}
              andString={andString}
              textStyle={[{ color }, textStyle]}
              linkStyle={showError ? [linkStyle, { color }] : linkStyle}
            />
          ) : (
            <Text.Body style={[{ color }, textStyle]}>{sentence}</Text.Body>
          )}
        </PressableArea>
      </View>
      {isScreenReaderOn &&
        documents.map(({ text, url }) => (
          <Text.Body
            key={text}
            accessibilityRole="link"
            onPress={() => void openUrl(url)}
            style={styles.document}
          >
            {text}
          </Text.Body>
        ))}
    </View>
  );
}

const hasAddress = (link: Props['links'][number]): link is { text: string; url: string } =>
  Boolean(link.url);

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.sm },
  box: { marginTop: spacing.xxs },
  // The kit's own border is too faint for the one thing that there is to do.
  emptyBox: { borderColor: colors.colorNeutral500 },
  sentence: { flex: 1 },
  document: { marginTop: spacing.s, marginLeft: spacing.xl, textDecorationLine: 'underline' },
}));
