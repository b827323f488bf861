import { stopPersisting } from '@/app/cache/persistence';
import { AppStorage } from '@/app/storage/appStorage';
import { EncryptedStorage } from '@/app/storage/encryptedStorage';
import { deleteDocuments } from '@/platform/documents';
import { stopStoring } from '../stopStoring';

/**
 * Empties the device of all that the app has kept. What is in memory stays, but nothing of it is written
 * again: the next start is a first start.
 */
export function clearCoreStorage(): void {
  AppStorage.clearStorage();
  EncryptedStorage.clearStorage();
  stopStoring();
  stopPersisting();
  deleteDocuments();
}
