import { env } from '@/app/buildSettings';

/** Where the local back end collects what the app reports. Other environments have the services themselves. */
export const getLocalSink = (
  service: 'analytics' | 'crashes' | 'attribution' | 'feedback',
): string | undefined => (env.API === 'Local' ? `${env.localBackend}/sinks/${service}` : undefined);
