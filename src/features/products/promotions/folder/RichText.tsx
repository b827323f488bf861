/*
 * Turns a tree of unknown shape into text components by walking it recursively. Nodes draws the
 * children of a node and Node picks the component for one of them, calling Nodes again for what is
 * inside. Nothing about the input is taken for granted: parts of the wrong type are skipped or
 * count as empty. List markers travel down as the bullet until a paragraph prints them.
 */
import { isObject } from '@/app/helpers/values';
import { openUrl } from '@/app/links/openUrl';
import { isString } from '@/app/text/isString';
import { linkTo } from '@/navigation/links/linkTo';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '@/ui/text/Text';

/** What editors have written, as the content service sends it: a tree of blocks, texts and their marks. */
export const RichText = ({ document }: { document: unknown }) => <Nodes parent={document} />;

type NodesProps = { parent: unknown; bullet?: string };

/**
 * The index will do as key, since the nodes keep no state of their own.
 */
const Nodes = ({ parent, bullet }: NodesProps) =>
  contentOf(parent).map((node, index) => <Node key={index} node={node} bullet={bullet} />);

function Node({ node, bullet }: { node: unknown; bullet?: string }) {
  const { styles } = useThemedStyles(themedStyles);
  if (!isObject(node)) return null;
  const { nodeType, data } = node;
  switch (nodeType) {
    // Without bold the bare string is returned, which React Native accepts only inside a text
    // component, such as the paragraph, link or heading around it.
    case 'text':
      if (!isString(node.value)) return null;
      return hasMark(node, 'bold') ? <Text.Body bold>{node.value}</Text.Body> : node.value;
    case 'paragraph':
      return (
        <Text.Body style={styles.paragraph}>
          {bullet}
          <Nodes parent={node} />
        </Text.Body>
      );
    case 'hyperlink': {
      // A link without a usable uri is still drawn as one, but can't be pressed.
      const link = isObject(data) && isString(data.uri) ? data.uri : undefined;
      return (
        <Text.Body
          onPress={link ? () => void openUrl(link, { linkTo }) : undefined}
          style={styles.link}
        >
          <Nodes parent={node} />
        </Text.Body>
      );
    }
    case 'unordered-list':
      return <Nodes parent={node} bullet="•  " />;
    // Each item is drawn on its own so that it gets its number: index 2 becomes "3.  ".
    case 'ordered-list':
      return contentOf(node).map((item, index) => (
        <Node key={index} node={item} bullet={`${index + 1}.  `} />
      ));
    // Headings of any level look the same. Other types, list items among them, add nothing
    // themselves and pass the bullet on to their children.
    default:
      return isString(nodeType) && nodeType.startsWith('heading') ? (
        <Text.Header5 style={styles.paragraph}>
          <Nodes parent={node} />
        </Text.Header5>
      ) : (
        <Nodes parent={node} bullet={bullet} />
      );
  }
}

const contentOf = (node: unknown): unknown[] =>
  isObject(node) && Array.isArray(node.content) ? node.content : [];

const hasMark = ({ marks }: Record<string, unknown>, type: string) =>
  Array.isArray(marks) && marks.some((mark) => isObject(mark) && mark.type === type);

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  paragraph: { marginBottom: spacing.s, color: colors.colorNeutral800 },
  link: { color: colors.colorNeutral800, textDecorationLine: 'underline' },
}));
