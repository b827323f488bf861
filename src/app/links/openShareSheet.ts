import { share } from '@/platform/share';

export type { ShareRequest, ShareResult } from '@/platform/share';

export const openShareSheet = share;
