/*
 * Splits a text into words, looks for one that ends like a web address and renders it as an
 * underlined link between the plain words.
 */
import { Fragment } from 'react';
import { openUrl } from '@/app/links/openUrl';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

/** The web shop's own address ends in the third. */
const ADDRESS = /\.(com|be|example)$/;

/** A text in which the first web address can be pressed. */
export function TextWithWebAddress({ text }: { text: string }) {
  const { styles } = useThemedStyles(themedStyles);
  // The spaces are lost here and put back in front of each word but the first. An address has to
  // stand between spaces: a word ending in .com matches, one with a comma or full stop after it
  // doesn't.
  const words = text.split(' ');
  // Without a match this is undefined, no word equals it and the text stays plain.
  const address = words.find((word) => ADDRESS.test(word));
  return (
    <Text.Body style={styles.text}>
      {words.map((word, index) => (
        <Fragment key={index}>
          {index > 0 && ' '}
          {word === address ? (
            <Text.Body style={styles.link} onPress={() => void openUrl(withProtocol(word))}>
              {word}
            </Text.Body>
          ) : (
            word
          )}
        </Fragment>
      ))}
    </Text.Body>
  );
}

const withProtocol = (address: string) =>
  address.startsWith('https://') ? address : `https://${address}`;

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  text: {
    marginHorizontal: spacing.xxl,
    marginBottom: spacing.m,
    textAlign: 'center',
    color: colors.colorNeutral700,
  },
  link: { color: colors.colorNeutral700, textDecorationLine: 'underline' },
}));
