/*
 * Shows a title with an optional value below it as one list row, which a screen reader takes as a
 * single element.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { isValidString } from '@/app/text/isString';
import { makeTestID } from '@/app/testing/testId';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem, type ListItemProps } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';

/**
 * Only these row props can be passed on. The label read out is the title alone, so a caller who
 * wants the value read as well passes it as accessibilityValue.
 */
type DetailListItemProps = Pick<
  ListItemProps,
  'accessibilityValue' | 'containerStyle' | 'disabled' | 'onPress'
> & {
  title: string;
  /**
   * Without a valid string the second line is left out, not drawn empty.
   */
  subtitle?: string | null;
  titleStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  /**
   * Also names the two texts inside the row: 'price' leads to 'label-price' and 'value-price',
   * each through makeTestID.
   */
  testID?: string;
};

/** One fact about a receipt or a warranty: what it is, and below it the value. */
export function DetailListItem({
  title,
  subtitle,
  titleStyle,
  subtitleStyle,
  testID = '',
  ...row
}: DetailListItemProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <ListItem {...row} accessible accessibilityLabel={title} testID={testID} bottomDivider>
      <ListItem.Content>
        <Text.Body testID={makeTestID(`label-${testID}`)} style={[styles.title, titleStyle]}>
          {title}
        </Text.Body>
        {isValidString(subtitle) && (
          <Text.Body
            medium
            testID={makeTestID(`value-${testID}`)}
            style={[styles.subtitle, subtitleStyle]}
          >
            {subtitle}
          </Text.Body>
        )}
      </ListItem.Content>
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  title: { color: colors.colorNeutral500 },
  subtitle: { color: colors.colorNeutral800 },
}));
