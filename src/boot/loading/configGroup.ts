import { PlatformUtil } from '../PlatformUtil';

/** Mini-game builds have configuration groups of their own, and a build may pack them. */
export const configGroup = (name: string): string => (PlatformUtil.isWxGame() ? 'wx' : '') + name + (PlatformUtil.isCnfZip() ? '_zip' : '');
