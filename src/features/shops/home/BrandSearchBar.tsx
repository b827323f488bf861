import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { makeTestID } from '@/app/testing/testId';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ProductSearchButton } from '@/ui/search/ProductSearchButton';

type Props = Omit<ComponentProps<typeof ProductSearchButton>, 'testIDBarcodeScan'>;

/** At the top of a brand's home. */
export function BrandSearchBar(props: Props) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.bar}>
      <ProductSearchButton {...props} testIDBarcodeScan={makeTestID('openBarcodeScannerButton')} />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({ bar: { padding: spacing.m } }));
