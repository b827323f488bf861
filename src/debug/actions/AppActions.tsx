/*
 * Draws the debug page from which a developer changes the state of the app, opens further debug
 * screens or makes the app fail on purpose. The hooks prepare the handlers during render, and the
 * actions themselves run on a press. Removing the RSA key pair and the hard reset pass through an
 * alert first; the session reset, the cache reset and both biometric key actions start at once.
 * The handlers do not wait for the promises they start, and a key action that fails is dropped
 * without a message here.
 */
import { useNavigation } from '@react-navigation/native';
import { renewCache } from '@/app/cache/persistence';
import { noop } from '@/app/helpers/functions';
import { useResetApp } from '@/app/store/reset/useResetApp';
import { deleteDeviceKey } from '@/features/mobility/device/deviceSignature';
import { SIGNING_KEY } from '@/features/payment/domain/signingKey';
import { crashReporter } from '@/platform/crashReporter';
import { createKeyPair, deleteKeyPair } from '@/platform/keyStore';
import { useAlert } from '@/ui/alerts/useAlert';
import { MenuItem } from '@/ui/lists/MenuItem';
import { MenuPage } from '@/ui/lists/MenuPage';
import { ToolButton } from '../parts/ToolButton';
import { AppSwitches } from './AppSwitches';

/** How the app behaves on this device, and what makes it fail or begin anew. */
export function AppActions() {
  const navigation = useNavigation();
  // Called straight from its button, without a question; only the hard reset is wrapped in a
  // confirmation.
  const resetSession = useResetApp('session');
  const confirmKeyRemoval = useConfirmKeyRemoval();
  const confirmReset = useConfirmReset();
  return (
    <MenuPage>
      <AppSwitches />
      <MenuItem
        title="Display application storage"
        subtitle="Shows all data stored in app storage below"
        onPress={() => navigation.navigate('DEBUG_STORAGE')}
      />
      <MenuItem
        title="Usabilla (GetFeedback)"
        subtitle="Send Usabilla (GetFeedback) events"
        onPress={() => navigation.navigate('DEBUG_USABILLA')}
      />
      <MenuItem
        title="Web Bridge Events"
        subtitle="Receive events from webview"
        onPress={() => navigation.navigate('DEBUG_WEB_BRIDGE_EVENTS')}
      />
      <ToolButton
        title="💣 Simulate native crash"
        testID="simulateNativeCrashButton"
        onPress={() => crashReporter.crash()}
      />
      <ToolButton title="💣 Simulate JS crash" testID="simulateJSCrashButton" onPress={crash} />
      <ToolButton
        title="🔐 Remove RSA keypair"
        testID="removeRSAKeyButton"
        onPress={confirmKeyRemoval}
      />
      <ToolButton
        title="🔐 Create a new biometric keypair"
        testID="createBiometricKeyPairButton"
        onPress={() => void createKeyPair(SIGNING_KEY, 'unlocked').catch(noop)}
      />
      <ToolButton
        title="🔐 Remove the biometric keypair"
        testID="removeBiometricKeyPairButton"
        onPress={() => void deleteKeyPair(SIGNING_KEY).catch(noop)}
      />
      <ToolButton
        title="🔐 Check mobility device enrolment"
        testID="checkMobilityDeviceEnrolment"
        onPress={() => navigation.navigate('MOBILITY_SHOW_DEVICE_SECURITY')}
      />
      <ToolButton title="🔄 Reset query cache" testID="resetQueryCache" onPress={renewCache} />
      <ToolButton
        title="☢️ Reset session"
        testID="resetSessionButton"
        onPress={() => void resetSession()}
      />
      <ToolButton title="☢️ Reset app" testID="resetAppButton" onPress={confirmReset} />
    </MenuPage>
  );
}

/** Nothing around a press catches this. */
function crash(): never {
  // Thrown directly in the press handler, so that it reaches React Native's global error handler.
  // From an async function it would become a rejected promise instead.
  throw new Error('A crash of the app was asked for');
}

/**
 * Gives back a function that opens the alert, so the key is not touched until OK is pressed;
 * Cancel has no handler and starts nothing. This is the device key of the mobility feature, not
 * the pair under SIGNING_KEY, which has buttons of its own.
 */
function useConfirmKeyRemoval() {
  const showAlert = useAlert();
  return () =>
    showAlert({
      title: 'Remove RSA keypair',
      description: 'This removes the RSA keypair (public/private key) used for sign of life',
      buttons: [
        {
          text: 'OK',
          style: 'destructive',
          // The catch keeps a failed removal from ending as an unhandled rejection.
          onPress: () => void deleteDeviceKey().catch(noop),
        },
        { text: 'Cancel', style: 'cancel' },
      ],
      tracking: { topic: 'Debug: remove RSA keypair' },
    });
}

function useConfirmReset() {
  const showAlert = useAlert();
  // Fetched here and not in the button's handler, because React allows hooks only during render.
  // The handler then uses the function through its closure.
  const resetApp = useResetApp('hard');
  return () =>
    showAlert({
      title: 'Reset app',
      description: 'This clears all data stored in the application and logs you out. Continue?',
      buttons: [
        { text: 'Clear', style: 'destructive', onPress: () => void resetApp() },
        { text: 'Cancel', style: 'cancel' },
      ],
      tracking: { topic: 'Debug: reset app' },
    });
}
