/*
 * Shows a web page that is only displayed, with the message bridge switched off. The address is
 * normalised first, and NoPage stands in when that yields nothing. Otherwise the page waits for
 * the list of external hosts and then loads in InAppWebview, which keeps navigation to the page's
 * own origin and those hosts. In a browser, a button under the page opens the same address outside
 * the frame.
 */
import { useNavigation } from '@react-navigation/native';
import { Platform, View } from 'react-native';
import { openUrl } from '@/app/links/openUrl';
import { useTranslation } from '@/i18n/useTranslation';
import { ThemedStyleSheet, useThemedStyles } from '@/theme/themedStyles';
import { Button } from '@/ui/buttons/Button';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Offline } from '@/ui/states/Offline';
import { getOrigin } from '../links/origins';
import { InAppWebview } from './InAppWebview';
import { NoPage } from './NoPage';
import { toPageAddress } from './pageAddress';
import { useWhitelistedExternalHosts } from './useWhitelistedExternalHosts';

/** An information page: no messages, no credentials, and no way to sites that aren't on the list. */
export const GenericWebview = ({ url, title }: { url: string; title?: string }) => {
  const address = toPageAddress(url);
  return (
    <Offline.State>
      {address ? <InformationPage address={address} title={title} /> : <NoPage />}
    </Offline.State>
  );
};

/**
 * A component of its own, so that the hosts are looked up only once there is a readable address.
 */
function InformationPage({ address, title }: { address: string; title?: string }) {
  const navigation = useNavigation();
  // Without a list of hosts the default leaves just the page's own origin. The wait below matters:
  // a link to a listed host, followed before the list is there, would be sent outside.
  const { whitelistedExternalHosts = [], isLoading } = useWhitelistedExternalHosts();
  if (isLoading) return <ActivityIndicator />;
  return (
    <>
      <InAppWebview
        url={address}
        title={title}
        allowBridge={false}
        originWhitelist={[
          getOrigin(address) ?? '',
          ...whitelistedExternalHosts.map((host) => `https://${host}`),
        ]}
        onClose={navigation.goBack}
        onAccessibilityEscape={navigation.goBack}
        edges={['bottom']}
      />
      {Platform.OS === 'web' && <WayOut address={address} />}
    </>
  );
}

/** Many sites refuse to be shown inside another page, which a browser tells nobody about. */
function WayOut({ address }: { address: string }) {
  const { t } = useTranslation();
  const { styles } = useThemedStyles(themedStyles);
  return (
    <View style={styles.wayOut}>
      <Button.Tertiary
        title={t('Webview.Browser.OpenInNewTab')}
        onPress={() => void openUrl(address, {})}
      />
    </View>
  );
}

const themedStyles = ThemedStyleSheet.create(({ colors }) => ({
  wayOut: {
    borderTopWidth: 1,
    borderColor: colors.colorNeutral200,
    alignItems: 'center',
    backgroundColor: colors.colorNeutral000,
  },
}));
