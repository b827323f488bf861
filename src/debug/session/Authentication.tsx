/*
 * Draws a debug menu page about the current session. Five fields come from the encrypted store in
 * one selector, while the email and step-up answers come from hooks of their own. Small local
 * components turn these into rows, and a token row goes through CopiedValue with its full value.
 * The menu items lead to two further debug screens, and the buttons hand over to the session's
 * debug and step-up actions without using a result here.
 */
import { useNavigation } from '@react-navigation/native';
import { useIsEmailConfirmed } from '@/features/profile';
import { useAuthActions, useIsStepUpAuthActive } from '@/identity/session/authAccessors';
import { useInitiateStepUpAuth } from '@/identity/session/stepUp';
import { useEncryptedStore } from '@/identity/session/useEncryptedStore';
import { ListItem } from '@/ui/lists/ListItem';
import { MenuItem } from '@/ui/lists/MenuItem';
import { MenuPage } from '@/ui/lists/MenuPage';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ellipsize } from '@/app/text/ellipsize';
import { CopiedValue } from '../parts/CopiedValue';
import { ToolButton } from '../parts/ToolButton';

/** Who is signed in and how, and the ways into what a session otherwise meets after hours only. */
export function Authentication() {
  const navigation = useNavigation();
  // Just these five fields are picked, so a row for another session field needs it added to the
  // selector first.
  const session = useEncryptedStore(
    ({ unregistered, policy, previousPolicy, accessToken, refreshToken }) => ({
      unregistered,
      policy,
      previousPolicy,
      accessToken,
      refreshToken,
    }),
  );
  const { debug___expireAccessToken, debug___expireTokens } = useAuthActions();
  const initiateStepUpAuth = useInitiateStepUpAuth();
  // Two hooks are called right inside the JSX below. That works because these rows are drawn
  // unconditionally, so the hooks run in the same order on each render; putting either row behind
  // a condition would break that order.
  return (
    <MenuPage>
      <SectionHeader title="Auth types" />
      <Answer question="Registered user" isYes={!session.unregistered} />
      <Answer question="Confirmed user" isYes={useIsEmailConfirmed()} />
      <Answer question="Step-Up MFA active" isYes={useIsStepUpAuthActive()} />
      <SectionHeader title="Token info" />
      <Fact title="Policy" value={session.policy} />
      <Fact title="Previous Policy Available" value={session.previousPolicy} />
      <Token title="Access Token" token={session.accessToken} />
      <Token title="Refresh Token" token={session.refreshToken} />
      <MenuItem
        title="🔑 Token payload"
        onPress={() => navigation.navigate('DEBUG_TOKEN_PAYLOAD')}
      />
      <MenuItem title="🚪 B2C Config" onPress={() => navigation.navigate('DEBUG_B2C_CONFIG')} />
      <ToolButton
        title="Force refresh token"
        testID="forceRefreshTokenButton"
        onPress={debug___expireAccessToken}
      />
      <ToolButton
        title="Expire access & refresh tokens"
        testID="expireAccesssButton"
        onPress={debug___expireTokens}
      />
      <ToolButton
        title="Initiate Step Up Authentication"
        testID="debugStepUpAuth"
        onPress={() => void initiateStepUpAuth()}
      />
    </MenuPage>
  );
}

/**
 * A "no" disables the row as well as showing the 🚫. The row has no press handler, so nothing is
 * lost by that.
 */
const Answer = ({ question, isYes }: { question: string; isYes: boolean }) => (
  <ListItem bottomDivider disabled={!isYes}>
    <ListItem.Content direction="horizontal">
      <ListItem.Title>{question}</ListItem.Title>
      <ListItem.Subtitle>{isYes ? '✅' : '🚫'}</ListItem.Subtitle>
    </ListItem.Content>
  </ListItem>
);

/**
 * With null the row and its title stay and the subtitle has no text, so a missing policy can be
 * told from a missing row.
 */
const Fact = ({ title, value }: { title: string; value: string | null }) => (
  <ListItem bottomDivider>
    <ListItem.Content>
      <ListItem.Title>{title}</ListItem.Title>
      <ListItem.Subtitle>{value}</ListItem.Subtitle>
    </ListItem.Content>
  </ListItem>
);

/**
 * The row shows a shortened token but hands over the whole one as its value, since a cut token
 * would be of no use elsewhere. For null, "Unavailable" is shown.
 */
const Token = ({ title, token }: { title: string; token: string | null }) => (
  <CopiedValue title={title} value={String(token)} shown={ellipsize(token ?? 'Unavailable')} />
);
