const PORT = 8097;

/**
 * In builds made for it, the developer's profiling tools see every drawing of the app, wherever it runs. They have to be
 * there before React is. The setting stands here itself, so that all other builds come without them.
 */
export function connectProfiler(): void {
  if (process.env.EXPO_PUBLIC_YELTO_PROFILING_IP) {
    const tools: typeof import('react-devtools-core') = require('react-devtools-core');
    tools.initialize();
    tools.connectToDevTools({
      host: process.env.EXPO_PUBLIC_YELTO_PROFILING_IP,
      port: PORT,
      isAppActive: () => true,
    });
  }
}
