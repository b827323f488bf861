import { env } from '@/app/buildSettings';

const PORT = 8097;

/** In builds made for it, the developer's profiling tools see every drawing of the app, wherever it runs. */
export async function connectProfiler(): Promise<void> {
  if (!env.isProfilingBuild) return;
  const { connectToDevTools } = await import('react-devtools-core');
  connectToDevTools({ host: env.profilingIP, port: PORT, isAppActive: () => true });
}
