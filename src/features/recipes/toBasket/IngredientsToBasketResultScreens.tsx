import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useFeatureFlag } from '@/app/configuration/featureFlags';
import { formatDate } from '@/app/dates/formatDate';
import { useTranslation } from '@/i18n/useTranslation';
import type { RouteParameters } from '@/navigation/routeParameters';
import { illustrationsSuccessIngredientsToBasket } from '@/theme/illustrations/pictures';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { CTAView } from '@/ui/modals/CTAView';
import { Text } from '@/ui/text/Text';
import { TOAST_PADDING } from '@/ui/toasts/Toast';
import { trackIngredientsAddedToBasket } from '../recipeEvents';
import { useSelectedRecipeForProductisation } from '../selectedRecipe';
import { useShowOrdered } from './useShowOrdered';
import { useTertiaryBackAction } from './useTertiaryBackAction';

const TEXTS = 'Recipe.Detail.Tabs.Ingredients.AddToBasket';

/** The basket took everything. */
export function IngredientsToBasketSuccessScreen() {
  const { t } = useTranslation();
  const { showOrdered, isReservation } = useShowOrdered();
  const { fromMealplanner, selectedDate } = useSelectedRecipeForProductisation();
  const description = useFeatureFlag('mealplanner')
    ? t(`${TEXTS}.SuccessScreen.DescriptionFromMealplanner`, {
        datum: selectedDate ? formatDate(selectedDate, { format: 'EEEE d MMMM' }) : '',
      })
    : t(`${TEXTS}.SuccessScreen.Description`);
  const show = t(`${TEXTS}.SuccessScreen.PrimaryButton`);
  const back = t(
    fromMealplanner
      ? `${TEXTS}.SuccessScreen.TertiaryButtonFromMealplanner`
      : `${TEXTS}.SuccessScreen.TertiaryButton`,
  );
  const { goBack } = useTertiaryBackAction({ tertiaryButtonLabel: back });

  return (
    <ResultPage
      title={t(`${TEXTS}.SuccessScreen.Title`)}
      description={description}
      primary={{
        title: show,
        onPress() {
          trackIngredientsAddedToBasket({
            interactionName: isReservation ? 'click: return to order' : 'click: return to basket',
            buttonLabel: show,
          });
          showOrdered();
        },
      }}
      tertiary={{ title: back, onPress: goBack }}
    />
  );
}

/** Names what the basket didn't take. */
export function IngredientsToBasketSomeFailedScreen() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const { showOrdered } = useShowOrdered();
  const { failedProducts } =
    useRoute<RouteProp<RouteParameters, 'INGREDIENTS_CONVERSION_SOME_FAILED_SCREEN'>>().params;
  return (
    <ResultPage
      title={t(`${TEXTS}.SomeFailedScreen.Title`)}
      primary={{ title: t(`${TEXTS}.SomeFailedScreen.PrimaryButton`), onPress: showOrdered }}
      tertiary={{
        title: t(`${TEXTS}.SomeFailedScreen.TertiaryButton`),
        onPress: () => navigation.navigate('RECIPES_HOME'),
      }}
    >
      <View style={styles.names}>
        {failedProducts.map((name, index) => (
          <Text.Body key={index} numberOfLines={1} style={styles.name}>
            {name}
          </Text.Body>
        ))}
      </View>
    </ResultPage>
  );
}

type PageButton = { title: string; onPress: () => void };

type ResultPageProps = {
  title: string;
  description?: string;
  primary: PageButton;
  tertiary: PageButton;
  children?: ReactNode;
};

const ANIMATION = {
  source: 'ingredients_to_pekto_basket',
  fallbackImage: illustrationsSuccessIngredientsToBasket,
};

function ResultPage({ title, description, primary, tertiary, children }: ResultPageProps) {
  const { styles } = useThemedStyles(themedStyles);
  return (
    <CTAView
      mode="secondary"
      title={title}
      description={description}
      animation={ANIMATION}
      containerStyle={styles.page}
      buttons={
        <View style={styles.buttons}>
          <Button.Primary {...primary} />
          <Button.Tertiary {...tertiary} />
        </View>
      }
    >
      {children}
    </CTAView>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors, spacing }) => ({
  /** A toast doesn't lie over the buttons. */
  page: { paddingBottom: 2.5 * TOAST_PADDING },
  names: { alignSelf: 'stretch', paddingHorizontal: spacing.l },
  name: { textAlign: 'center', color: colors.colorNeutral800 },
  buttons: { gap: spacing.s, paddingHorizontal: spacing.m },
}));
