import { FontStyles } from '@/theme/fontStyles';
import { DIMENSIONS } from '@/theme/metrics';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { RadioButton, type RadioButtonProps } from './RadioButton';

/** A radio button with its title, on a row of its own. */
export function RadioButtonItem(props: RadioButtonProps) {
  const { styles } = useThemedStyles(themedStyles);
  return <RadioButton containerStyle={styles.row} textStyle={styles.title} {...props} />;
}

/** The gap between ring and title. */
RadioButtonItem.marginLeft = DIMENSIONS.spacing.m;

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  row: {
    // What stands beside it keeps its place.
    flexShrink: 1,
    backgroundColor: colors.colorNeutral000,
    borderWidth: 0,
    marginBottom: 0,
    marginLeft: 0,
    paddingLeft: 0,
  },
  title: { ...FontStyles.fontStyleBody, color: colors.colorNeutral800, marginLeft: spacing.m },
}));
