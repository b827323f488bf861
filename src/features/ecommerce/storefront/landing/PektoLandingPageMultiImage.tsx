import { View } from 'react-native';
import { DIMENSIONS, Metrics } from '@/theme/metrics';
import { BannerCarousel } from '@/ui/carousels/BannerCarousel';
import { BlockTitle } from './BlockTitle';
import { PektoLandingPageImage } from './PektoLandingPageImage';

type Props = {
  title: string;
  items: readonly { id: string; image: string | null; link: string | null; text: string | null }[];
};

export function PektoLandingPageMultiImage({ title, items }: Props) {
  return (
    <View>
      <BlockTitle title={title} />
      <BannerCarousel
        data={items}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <View style={BANNER}>
            <PektoLandingPageImage title={item.text} image={item.image} link={item.link} />
          </View>
        )}
      />
    </View>
  );
}

const BANNER = { width: Metrics.width - DIMENSIONS.spacing.m };
