import { AppStorage } from '@/app/storage/appStorage';

const OLD_KEY = 'PA_ONBOARDING_DONE';
const NEW_KEY = 'PASS_ALONG_ONBOARDING_DONE';

/** Older versions kept it under another name. */
export function migrateDeprecatedPassAlongOnboardingKey(): void {
  const { storeInstance: storage } = AppStorage;
  const isOnboarded = storage.getBoolean(OLD_KEY);
  if (isOnboarded === undefined) return;
  storage.set(NEW_KEY, isOnboarded);
  storage.delete(OLD_KEY);
}
