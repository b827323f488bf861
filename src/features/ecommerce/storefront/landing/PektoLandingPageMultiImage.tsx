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
        snapToOffsets={items.map((_, index) => getCentred(index))}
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

/** These are wider than the carousel expects: at its own stops each would rest further off than the last. */
const getCentred = (index: number) =>
  index === 0 ? 0 : index * Metrics.width + DIMENSIONS.spacing.m / 2;
