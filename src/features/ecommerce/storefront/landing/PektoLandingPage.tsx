/*
 * Fetches the page named in the route and shows its blocks below each other in the order they
 * came. Block picks the component for each item, mostly by the fields its content has and only for
 * buttons and texts by its type. Each component gets plain values, with nulls mostly turned into
 * empty texts or lists beforehand.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { ScrollView } from 'react-native';
import { LadingPageItemTypes } from '@/api/schema/enums';
import { type PektoLandingPageItem, usePektoLandingPage } from '@/features/ecommerce/orders';
import type { RouteParameters } from '@/navigation/routeParameters';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { FailureState } from '@/ui/states/FailureState';
import { PektoLandingPageCTA } from './PektoLandingPageCTA';
import { PektoLandingPageImage } from './PektoLandingPageImage';
import { PektoLandingPageMultiImage } from './PektoLandingPageMultiImage';
import { PektoLandingPageProducts } from './PektoLandingPageProducts';
import { PektoLandingPageRecipes } from './PektoLandingPageRecipes';
import { PektoLandingPageText } from './PektoLandingPageText';

/** A page that editors have put together from blocks. */
export function PektoLandingPage() {
  const { styles } = useThemedStyles(themedStyles);
  const { landingPageId } =
    useRoute<RouteProp<RouteParameters, 'PEKTO_LANDING_PAGE_SCREEN'>>().params;
  // The error state isn't read: a first request that fails leaves no data, and so ends at the same
  // retry as an empty page.
  const { data, isLoading, refetch } = usePektoLandingPage({ landingPageId });
  if (isLoading) return <ActivityIndicator />;
  // Also a page that the editors have taken away: old links still lead to it.
  if (!data?.length) return <FailureState onRetry={refetch} />;
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      {data.map((item) => (
        <Block key={item.id} item={item} />
      ))}
    </ScrollView>
  );
}

/** What a newer server sends beyond these is left out. */
function Block({ item: { type, title, content } }: { item: PektoLandingPageItem }) {
  if (!content) return null;
  // An empty heading draws no title. The image block gets the title as it came, null included.
  const heading = title ?? '';
  // These checks also narrow the type of content, which is why each branch can read its own
  // fields.
  if ('items' in content)
    return <PektoLandingPageMultiImage title={heading} items={content.items ?? []} />;
  if ('commercialProductIds' in content)
    return (
      <PektoLandingPageProducts title={heading} productIds={content.commercialProductIds ?? []} />
    );
  if ('recipeIds' in content)
    return <PektoLandingPageRecipes title={heading} recipeIds={content.recipeIds ?? []} />;
  // Image contents have a link too, so a link alone doesn't make a button: that branch asks for
  // the type as well.
  if ('image' in content)
    return <PektoLandingPageImage title={title} image={content.image} link={content.link} />;
  if (type === LadingPageItemTypes.Cta && 'link' in content)
    return <PektoLandingPageCTA text={content.text ?? ''} link={content.link} />;
  // Comes last because a text is known by its type alone, with no field of its own to check for.
  if (type === LadingPageItemTypes.Text)
    return <PektoLandingPageText title={heading} text={content.text ?? ''} />;
  return null;
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  screen: { flex: 1, backgroundColor: colors.colorNeutral000 },
  content: { gap: spacing.m, paddingVertical: spacing.m },
}));
