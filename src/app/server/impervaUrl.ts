import { env } from '../buildSettings';
import { URL } from '../links/URL';
import { useStore } from '../store/useStore';

const PATH_SEGMENT = 'Wq4Tn8Lp2Hx6Dz3K';

/** Where the anti-bot service of the current environment answers. */
export const getImpervaUrl = () =>
  URL.join(env.hosts[useStore.getState().apiEnv].gateway, PATH_SEGMENT, 'v1/challenge');
