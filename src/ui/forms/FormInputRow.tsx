import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';

type Field = { style?: StyleProp<ViewStyle> };

export type FormInputRowProps = { children?: ReactNode; style?: StyleProp<ViewStyle> };

/**
 * Two or more fields side by side, all of one width. A field with a `minWidth` that doesn't fit goes below; so do all
 * with very large letters, whose labels need more than a line.
 */
export function FormInputRow({ children, style }: FormInputRowProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={[styles.row, style]}>
      {Children.map(children, (field) =>
        isValidElement<Field>(field)
          ? cloneElement(field, { style: [field.props.style, styles.field] })
          : null,
      )}
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ metrics: { gridSize } }, _, { textSize }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: gridSize * 1.5 },
  field: {
    flexBasis: textSize.isLargeTextUser ? '75%' : 1,
    flexGrow: 1,
    marginHorizontal: gridSize / 2,
  },
}));
