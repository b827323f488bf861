import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Text } from '../text/Text';
import { SubLabel } from './SubLabel';

export type LabelledFieldProps = {
  label?: string;
  /** A hint, or what is wrong with the field. */
  subLabel?: string;
  isError?: boolean;
  /** Around everything: margins and width. */
  style?: StyleProp<ViewStyle>;
  /** Around label and box. */
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  subLabelStyle?: StyleProp<TextStyle>;
  testID?: string;
};

type Props = LabelledFieldProps & {
  /** By which the field says that the line below belongs to it. */
  subLabelId: string;
  children: ReactNode;
};

/** The label above a text field and the line below it. */
export function LabelledField({
  label,
  subLabel,
  subLabelId,
  isError,
  style,
  containerStyle,
  labelStyle,
  subLabelStyle,
  testID = '',
  children,
}: Props) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={[styles.container, style]}>
      <View style={containerStyle}>
        {label ? (
          <Text.Subtext
            // The field itself is read with this label.
            accessible={false}
            aria-hidden
            testID={makeTestID(`label-${testID}`)}
            style={[styles.label, labelStyle]}
          >
            {label}
          </Text.Subtext>
        ) : null}
        {children}
      </View>
      <SubLabel
        isError={isError}
        text={subLabel}
        nativeID={subLabelId}
        testID={makeTestID(`sublabel-${testID}`)}
        style={subLabelStyle}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, metrics: { gridSize }, spacing }) => ({
  container: { marginTop: spacing.l, marginHorizontal: spacing.m },
  label: { color: colors.colorNeutral800, marginBottom: gridSize },
}));
