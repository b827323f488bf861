import { type ComponentType, useEffect, useState } from 'react';
import { prepareStorage } from '@/app/storage/prepareStorage';
import { readDeviceId } from '@/platform/deviceInfo';

const isReadable = Promise.allSettled([prepareStorage(), readDeviceId()]);

/**
 * The stores restore themselves while the app's modules load, so these load only once the storage can be read.
 * `require` leaves them in this bundle, where `import()` would fetch them one after the other.
 */
export function Root() {
  const [App, setApp] = useState<ComponentType>();
  useEffect(() => {
    void isReadable.then(() => {
      const { NotificareApp }: typeof import('./NotificareApp') = require('./NotificareApp');
      setApp(() => NotificareApp);
    });
  }, []);
  return App ? <App /> : null;
}
