import { Fragment } from 'react';
import { Platform, type StyleProp, type TextStyle } from 'react-native';
import { useA11yStore } from '@/app/device/useA11yStore';
import { openUrl } from '@/app/links/openUrl';
import { prettyJoinStrings } from '@/app/text/prettyJoinStrings';
import type { TextKey } from '@/i18n/textKey';
import { useTranslation } from '@/i18n/useTranslation';
import { Text } from './Text';

export type HyperlinkProps = {
  /** A text with `{{linkText}}` where the links go. */
  templateStringKey: TextKey;
  links: readonly { text: string; url: string }[];
  /** The word before the last link. */
  andString?: string;
  textStyle?: StyleProp<TextStyle>;
  linkStyle?: StyleProp<TextStyle>;
};

/**
 * One sentence with pressable links in it. A phone's screen reader takes a text as a whole, so it gets plain words,
 * and the screen offers the links beside them.
 */
export function Hyperlink({
  templateStringKey,
  links,
  andString,
  textStyle,
  linkStyle,
}: HyperlinkProps) {
  const { t } = useTranslation();
  const isScreenReaderOn = useA11yStore((state) => state.screenReaderEnabled);
  const translate = (linkTexts: string[]) =>
    t(templateStringKey, { linkText: prettyJoinLinks(linkTexts, andString) });

  if (isScreenReaderOn) {
    return <Text.Body style={textStyle}>{translate(links.map(({ text }) => text))}</Text.Body>;
  }
  const pieces = translate(links.map((_, index) => `${MARK}${index}${MARK}`)).split(MARK);
  return (
    <Text.Body style={[WITHOUT_TRAILING_BLANKS, textStyle]}>
      {pieces.map((piece, position) => {
        // Marks stand on both sides of a link's number, so that every second piece is one.
        const link = position % 2 === 1 ? links[Number(piece)] : undefined;
        return link ? (
          <Text.Body
            key={position}
            onPress={() => void openUrl(link.url)}
            style={[textStyle, { textDecorationLine: 'underline' }, linkStyle]}
          >
            {link.text}
          </Text.Body>
        ) : (
          <Fragment key={position}>{piece}</Fragment>
        );
      })}
    </Text.Body>
  );
}

/** A browser would underline the blank at the end of a line as well. */
const WITHOUT_TRAILING_BLANKS = Platform.OS === 'web' && ({ whiteSpace: 'pre-line' } as TextStyle);

/** A character that no text contains. */
const MARK = '\uE000';

export const prettyJoinLinks = (texts: readonly string[], andString?: string) =>
  prettyJoinStrings(texts, { finalSeparator: andString });
