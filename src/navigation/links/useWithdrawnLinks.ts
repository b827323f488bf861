import { useEffect } from 'react';
import { RemoteConfig } from '@/app/configuration/RemoteConfig';
import { UNSAFE_NAV_REF_STATIC } from '../containerReference';
import { getStateFromPath } from './getStateFromPath';
import { linkTo } from './linkTo';
import { HOME_PATH } from './paths/homeLinks';
import { getLinkingOptions } from './useLinkingOptions';

/**
 * A link that starts the app is judged by the configuration of the last hour. What it opened closes when the news come
 * that its screen is switched off.
 */
export function useWithdrawnLinks() {
  useEffect(() => {
    closeWithdrawnLink();
    return RemoteConfig.subscribe(closeWithdrawnLink);
  }, []);
}

function closeWithdrawnLink() {
  const path = UNSAFE_NAV_REF_STATIC.getCurrentRoute()?.path;
  if (path && !getStateFromPath(path, getLinkingOptions(true).config)) linkTo(HOME_PATH);
}
