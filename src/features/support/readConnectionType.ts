import { noop } from '@/app/helpers/functions';
import { followNetwork } from '@/platform/network';

export async function readConnectionType(): Promise<string> {
  let stop: () => void = noop;
  const type = await new Promise<string>((resolve) => {
    stop = followNetwork(({ connectionType }) => resolve(connectionType));
  });
  stop();
  return type;
}
