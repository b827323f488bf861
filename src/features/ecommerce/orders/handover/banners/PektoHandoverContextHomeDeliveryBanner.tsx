import { View } from 'react-native';
import { COLUMN_WIDTH } from '@/theme/column';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { accessibilityProps } from '@/ui/accessibility/accessibilityProps';
import { Skeleton } from '@/ui/loaders/Skeleton';
import { PektoActionBanner } from './PektoActionBanner';
import type { HomeDeliveryBanner } from './usePektoLandingPageHomeDelivery';

type PektoHandoverContextHomeDeliveryBannerProps = {
  banner: HomeDeliveryBanner | undefined;
  isLoading: boolean;
};

export const PektoHandoverContextHomeDeliveryBanner = ({
  banner,
  isLoading,
}: PektoHandoverContextHomeDeliveryBannerProps) =>
  banner && (isLoading ? <BannerLoader /> : <PektoActionBanner banner={banner} />);

const HEIGHT = 200;

function BannerLoader() {
  const { styles, theme } = useThemedStyles(themedStyles);
  const width = COLUMN_WIDTH - 2 * theme.spacing.m;
  return (
    <View {...accessibilityProps({ accessibilityState: { busy: true } })} style={styles.loader}>
      <Skeleton
        width={width}
        height={HEIGHT}
        shapes={[{ x: 0, y: 0, width, height: HEIGHT, radius: 10 }]}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  loader: {
    width: '100%',
    paddingHorizontal: spacing.m,
    marginTop: spacing.s,
    marginBottom: spacing.m,
  },
}));
