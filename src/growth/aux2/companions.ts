import { single } from '../../platform/single';
import type { Aux2BaseCfg } from './Aux2BaseCfg';
import type { Aux2BaseMgr } from './Aux2BaseMgr';

/** The classes of a companion line, where they know more than the base ones. */
export interface CompanionLine {
  cfg?: new () => Aux2BaseCfg;
  mgr?: new () => Aux2BaseMgr;
}
/** By aux type. */
export const companionLines = single((): Record<number, CompanionLine> => ({}));
