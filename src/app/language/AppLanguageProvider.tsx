import { type PropsWithChildren, useEffect, useState } from 'react';
import { setupI18n } from './setupI18n';

/** Holds everything back until there are texts to show. */
export function AppLanguageProvider({ children }: PropsWithChildren) {
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    void setupI18n().finally(() => setIsReady(true));
  }, []);
  return isReady ? children : null;
}
