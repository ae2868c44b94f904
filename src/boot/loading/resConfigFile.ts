import { isDevMode } from '../platform/hostFlags';
import { pageFlags } from '../platform/page';

/** The published name of a resource configuration; the remote version reply gives its hash. */
export function resConfigFile(name: string, hashKey: string): string {
  const hash = isDevMode() ? undefined : pageFlags().RES_HASH_KEY?.[hashKey];
  return hash ? `${name}_v_${hash}.json` : `${name}.json`;
}
