import { useRoute } from '@react-navigation/native';
import { useTranslation } from '@/i18n/useTranslation';
import { UnauthorizedGuard } from '@/identity/guards/UnauthorizedGuard';
import type { Frame } from '@/navigation/registry';
import type { ThemeName } from '@/theme/colorSets';
import { ThemeProvider } from '@/theme/ThemeProvider';
import { Offline } from '@/ui/states/Offline';

type Parameters = { params?: { themeName?: ThemeName } } | undefined;

/** Favourites are for customers with an account, and come from the server. They wear the colours of who opens them. */
export const FavoritesFrame: Frame = ({ Stack }) => {
  const { t } = useTranslation();
  const themeName = (useRoute().params as Parameters)?.params?.themeName;
  const content = (
    <Offline.State>
      <UnauthorizedGuard
        title={t('Favorites.Overview.UnauthorizedState.UnRegistered.HeroMessage')}
        description={t('Favorites.Overview.UnauthorizedState.UnRegistered.BodyCopy')}
      >
        <Stack />
      </UnauthorizedGuard>
    </Offline.State>
  );
  return themeName ? <ThemeProvider theme={themeName}>{content}</ThemeProvider> : content;
};
