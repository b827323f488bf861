/*
 * Shows the facts that identify this installation: its build, its back end, its ids and the signed
 * device id. Build type and environment are plain `Fact` rows, while ids, keys and the technical
 * context go through `CopiedValue`. The signature is a component of its own, so that waiting for
 * it holds up its own section and not the page.
 */
import { env } from '@/app/buildSettings';
import { getTechnicalContext } from '@/app/server/technicalContext';
import { useApiConfig, useApiEnv } from '@/app/server/useApi';
import { useEncryptedDeviceId } from '@/features/mobility/device/useEncryptedDeviceId';
import { useUserEcoId } from '@/identity/analytics/useUserEcoId';
import { getAppInstanceID } from '@/identity/provider/appInstanceId';
import { ListItem } from '@/ui/lists/ListItem';
import { MenuPage } from '@/ui/lists/MenuPage';
import { SectionHeader } from '@/ui/lists/SectionHeader';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { CopiedValue } from '../parts/CopiedValue';
import { useNotificareDevice } from './useNotificareDevice';

/** Taken once, so its date is that of the first look. */
const TECHNICAL_CONTEXT = Object.entries(getTechnicalContext());

/** What somebody who reads the server's logs needs to find this device in them. */
export function Environments() {
  const apiEnv = useApiEnv();
  const { apiEndpoint } = useApiConfig();
  // The id may be missing; its row then stays, with an empty value.
  const ecoId = useUserEcoId();
  const pushDevice = useNotificareDevice();
  return (
    <MenuPage>
      <SectionHeader title="App" />
      <Fact title="App Build Type" value={env.buildType} />
      <Fact title="API Environment" value={`${apiEnv} - ${apiEndpoint}`} />
      <CopiedValue title="App Instance ID" value={getAppInstanceID()} />
      <SectionHeader title="Technical Context" />
      <CopiedValue title="Eco ID" value={ecoId ?? ''} />
      {TECHNICAL_CONTEXT.map(([name, value]) => (
        <CopiedValue key={name} title={name} value={value} />
      ))}
      <CopiedValue title="Notificare DeviceId" value={pushDevice} />
      <SectionHeader title="Signing" />
      <Signature />
      <SectionHeader title="Firebase" />
    </MenuPage>
  );
}

/**
 * A row just for reading: it has no press handler.
 */
const Fact = ({ title, value }: { title: string; value: string }) => (
  <ListItem bottomDivider>
    <ListItem.Content>
      <ListItem.Title>{title}</ListItem.Title>
      <ListItem.Subtitle>{value}</ListItem.Subtitle>
    </ListItem.Content>
  </ListItem>
);

function Signature() {
  // The default replaces only undefined, while the `??` used for the signed id below covers null
  // as well.
  const { publicKey = 'Unavailable', encryptedDeviceId, loading } = useEncryptedDeviceId();
  // Both rows wait for the end of loading, so "Unavailable" is never shown for a key that is still
  // on its way.
  if (loading) return <ActivityIndicator />;
  return (
    <>
      <CopiedValue title="Public key" value={publicKey} />
      <CopiedValue
        title="Signed deviceId (signed with Private key) "
        value={encryptedDeviceId ?? 'Unavailable'}
        isLast
      />
    </>
  );
}
