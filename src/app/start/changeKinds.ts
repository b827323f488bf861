/** All files that define changes. Fetched when something waits that no open screen has made. */
import '@/features/privacy/data/communicationChanges';
import '@/features/privacy/data/inboxReading';
import '@/features/privacy/data/preferenceChanges';
import '@/features/privacy/doNotMail/leaveRegister';
import '@/features/privacy/inbox/pushes/removePush';
import '@/features/privacy/newsletters/setSubscription';
import '@/features/lists/changes/itemChanges';
import '@/features/lists/changes/listChanges';
import '@/features/favorites/changes/collectionChanges';
import '@/features/favorites/changes/collectionContent';
import '@/features/favorites/changes/productChanges';
import '@/features/recipes/favorites/recipeChanges';
import '@/features/recipes/mealPlanner/mealChanges';
import '@/features/documents/manual/removeDocuments';
