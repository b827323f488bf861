export { useFuelStatus } from './data/useFuelStatus';
export { useNavigateToMobility } from './useNavigateToMobility';
