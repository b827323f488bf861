import { getApplicationId } from '@/platform/deviceInfo';
import { env } from '../buildSettings';

/**
 * The identifier by which tests find a control. In builds for testers it takes the form of a
 * resource identifier, the only one that Android's automation can search for.
 */
export function makeTestID<Name>(name: Name): Name {
  if (typeof name !== 'string' || !(env.isClientBuild || env.isReleaseBuild)) return name;
  const prefix = `${getApplicationId()}:id/`;
  return `${prefix}${name.replaceAll(prefix, '')}` as Name;
}
