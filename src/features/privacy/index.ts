export { customerPreferencesDocument } from './operations';
