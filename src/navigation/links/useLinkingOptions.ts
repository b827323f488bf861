import type { LinkingOptions } from '@react-navigation/native';
import { useEffect } from 'react';
import { useIsLoggedIn } from '@/identity/session/authAccessors';
import { followIncomingLinks } from '@/platform/systemLinks';
import { getAddress } from './getAddress';
import { getStateFromPath } from './getStateFromPath';
import { authenticatedConfig, type LinkingConfig, unauthenticatedConfig } from './linkingConfig';
import { LINK_PREFIXES } from './ownLinks';
import { forgetStartLink, getInitialURL } from './startLink';

type Options = LinkingOptions<{}>;

export const baseLinkingOptions: Options = {
  prefixes: LINK_PREFIXES,
  subscribe: followIncomingLinks,
  getInitialURL,
  getStateFromPath,
  getPathFromState: getAddress,
};

/** Our own type knows which stack stands where; the library's knows names only. */
const withConfig = (config: LinkingConfig): Options => ({
  ...baseLinkingOptions,
  config: config as unknown as Options['config'],
});

const SIGNED_IN = withConfig(authenticatedConfig);
const SIGNED_OUT = withConfig(unauthenticatedConfig);

export const getLinkingOptions = (isLoggedIn: boolean): Options =>
  isLoggedIn ? SIGNED_IN : SIGNED_OUT;

/** What the container has to know of links, which depends on who is there. */
export function useLinkingOptions(): Options {
  const isLoggedIn = useIsLoggedIn();
  useEffect(() => {
    if (isLoggedIn) forgetStartLink();
  }, [isLoggedIn]);
  return getLinkingOptions(isLoggedIn);
}
