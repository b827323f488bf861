/*
 * Lists the back ends with their endpoints, marks the current one and moves the app to the one
 * that is pressed. The move itself is left to `useResetSession`, which ends the session before it
 * sets the new environment; after that the screen goes back.
 */
import { useNavigation } from '@react-navigation/native';
import { API_CONFIGURATION, type ApiEnvironment } from '@/app/server/endpoints';
import { useApiEnv } from '@/app/server/useApi';
import { useThemedStyles } from '@/theme/themedStyles';
import { ListItem } from '@/ui/lists/ListItem';
import { MenuPage } from '@/ui/lists/MenuPage';
import { useResetSession } from './useResetSession';

/** Choosing the current environment again signs out as well. */
export function EnvironmentSelectionScreen() {
  const { colors } = useThemedStyles().theme;
  const navigation = useNavigation();
  const apiEnv = useApiEnv();
  const handleResetSession = useResetSession();

  const choose = async (environment: ApiEnvironment) => {
    // Awaited, so the screen goes back only when the new environment is set. If the reset fails,
    // the lines below don't run and the screen stays.
    await handleResetSession(environment);
    // Ending a session can take seconds, in which the developer may have left.
    if (navigation.isFocused()) navigation.goBack();
  };
  // The spread makes an array of the name and settings pairs, because `map` needs one; the rows
  // keep the order of the configuration.
  return (
    <MenuPage>
      {[...API_CONFIGURATION].map(([name, { apiEndpoint }]) => (
        <ListItem
          key={name}
          bottomDivider
          accessibilityRole="button"
          accessibilityState={{ selected: name === apiEnv }}
          onPress={() => choose(name)}
        >
          <ListItem.Content>
            <ListItem.Title>{name}</ListItem.Title>
            <ListItem.Subtitle>{apiEndpoint}</ListItem.Subtitle>
          </ListItem.Content>
          {name === apiEnv && (
            <ListItem.Icon source="FunctionalCheck" color={colors.colorNeutral900} />
          )}
        </ListItem>
      ))}
    </MenuPage>
  );
}
