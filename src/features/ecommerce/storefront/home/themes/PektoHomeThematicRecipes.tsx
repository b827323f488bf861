/*
 * Shows a small preview of the themes on the home: a header that leads to the full list, and one
 * banner for the first theme. The themes come from usePektoThematicRecipes, which the full screen
 * calls as well, and a press on the banner goes through useOpenTheme to the recipes of that theme.
 * Without a theme only the Profiler is left, whether the answer is still on its way, empty or
 * failed.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { Profiler } from '@/identity/tracing/Profiler';
import { FontStyles } from '@/theme/fontStyles';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { ActionBanner } from '@/ui/banners/ActionBanner';
import { ActionHeader } from '@/ui/lists/ActionHeader';
import { useOpenTheme } from './useOpenTheme';
import { usePektoThematicRecipes } from './usePektoThematicRecipes';

/** The first theme, and the way to the others. */
export const PektoHomeThematicRecipes = memo(function PektoHomeThematicRecipes() {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  const navigation = useNavigation();
  const openTheme = useOpenTheme();
  const { thematicRecipes, isLoading } = usePektoThematicRecipes();
  // Undefined for an empty list. The header then goes together with the banner, so that no title
  // stands over nothing.
  const [theme] = thematicRecipes;
  return (
    <Profiler
      name="PEKTO_HOME_THEMATIC_RECIPES"
      interactive={!isLoading}
      updateProps={{ thematicRecipes, isLoading }}
    >
      {theme && (
        <View>
          <ActionHeader
            title={t('pekto:Home.ThematicRecipes.Title')}
            actionText={t('pekto:Home.ThematicRecipes.Button')}
            onPressAction={() => navigation.navigate('PEKTO_THEMATIC_RECIPES_SCREEN')}
          />
          <ActionBanner
            roundedBorders
            imageUrl={theme.imageUrl ?? ''}
            maxImageHeight={MAX_IMAGE_HEIGHT}
            title={theme.title ?? undefined}
            titleStyle={FontStyles.fontStyleHeader5}
            onPress={() => openTheme(theme)}
            style={styles.banner}
          />
        </View>
      )}
    </Profiler>
  );
});

const MAX_IMAGE_HEIGHT = 140;

const themedStyles = ThemedStyleSheet.create(({ spacing }) => ({
  banner: { marginHorizontal: spacing.m },
}));
