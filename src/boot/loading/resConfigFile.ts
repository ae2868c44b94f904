import { outside } from '../../platform/outside';
import { PlatformUtil } from '../PlatformUtil';

/** The published name of a resource configuration; the remote version reply gives its hash. */
export function resConfigFile(name: string, hashKey: string): string {
  const hash = PlatformUtil.isDevMode() ? undefined : outside.page.RES_HASH_KEY?.[hashKey];
  return hash ? `${name}_v_${hash}.json` : `${name}.json`;
}
