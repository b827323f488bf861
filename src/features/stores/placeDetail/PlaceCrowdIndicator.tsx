/*
 * Wraps the crowd indicator as a section of the detail page, with a header above it.
 */
import { View } from 'react-native';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { CrowdIndicator, type CrowdIndicatorProps } from '../crowd/CrowdIndicator';

/**
 * The types are picked from the indicator itself, so they follow any change there.
 */
type Props = Pick<CrowdIndicatorProps, 'placeId' | 'tracking'> & { header: string };

export function PlaceCrowdIndicator({ header, placeId, tracking }: Props) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.section}>
      <SectionHeader title={header} />
      <CrowdIndicator placeId={placeId} tracking={tracking} showBorder={false} />
    </View>
  );
}

/**
 * The section paints its own background in the same neutral colour as the detail page.
 */
const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  section: { backgroundColor: colors.colorNeutral000 },
}));
