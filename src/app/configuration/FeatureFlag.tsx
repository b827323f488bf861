import type { ReactNode } from 'react';
import type { FeatureFlagName } from './defaultFeatureFlags';
import { useFeatureFlag } from './featureFlags';

/** Draws its children while the feature is on. */
export const FeatureFlag = ({ flag, children }: { flag: FeatureFlagName; children: ReactNode }) =>
  useFeatureFlag(flag) ? children : null;
