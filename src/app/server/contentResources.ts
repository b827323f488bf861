import { env, type ApiEnvironment } from '../buildSettings';
import { URL } from '../links/URL';
import { useStore } from '../store/useStore';

/** Where the pictures and texts of the content service lie. */
export const AEM_RESOURCE_HOST: Record<ApiEnvironment, string> = {
  Local: env.hosts.Local.content,
  TEST: env.hosts.TEST.content,
  SYST: env.hosts.SYST.content,
  PROD: env.hosts.PROD.content,
};

export const getAemResourceUrl = (path: string) =>
  URL.join(AEM_RESOURCE_HOST[useStore.getState().apiEnv], path);
