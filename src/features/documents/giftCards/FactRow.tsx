import type { StyleProp, TextStyle } from 'react-native';
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { Text } from '@/ui/text/Text';

type Props = {
  label: string;
  value: string;
  /** Below the value, in the colour of a warning. */
  notice?: string;
  /** Where the value is read aloud differently. */
  spoken?: string;
  topDivider?: boolean;
  isStrong?: boolean;
  valueStyle?: StyleProp<TextStyle>;
};

/** One fact about a gift card: what it is at the left, the value at the right. */
export function FactRow({
  label,
  value,
  notice,
  spoken = value,
  topDivider,
  isStrong,
  valueStyle,
}: Props) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <ListItem
      accessible
      accessibilityRole="header"
      accessibilityLabel={label}
      accessibilityValue={{ text: spoken }}
      topDivider={topDivider}
      bottomDivider
      containerStyle={styles.row}
    >
      <Text.Body style={styles.label}>{label}</Text.Body>
      <View style={styles.end}>
        <Text.Body medium={isStrong} style={[styles.value, valueStyle]}>
          {value}
        </Text.Body>
        {notice && <Text.Subtext style={[styles.value, styles.notice]}>{notice}</Text.Subtext>}
      </View>
    </ListItem>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  // With large letters the value goes below its label.
  row: { flexWrap: 'wrap', justifyContent: 'space-between' },
  label: { flexShrink: 1 },
  end: { flexShrink: 1, marginLeft: 'auto' },
  value: { textAlign: 'right' },
  notice: { color: colors.errorForeground },
}));
