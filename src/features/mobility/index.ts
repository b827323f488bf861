export { useFuelStatus } from './data/useFuelStatus';
