/** All files that define changes. Fetched when something waits that no open screen has made. */
import '@/features/privacy/data/inboxReading';
