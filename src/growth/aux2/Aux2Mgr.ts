import { TypeRegistry } from '../../common/growth/TypeRegistry';
import { singleState } from '../../platform/single';
import type { Aux2BaseCfg } from './Aux2BaseCfg';
import type { Aux2BaseMgr } from './Aux2BaseMgr';

/** Lines whose readers or managers know more than the rest. Each feature adds its own here, and the classes to its `companions`. */
interface Cfgs {}
interface Mgrs {}

/** The companion lines of the newer growth family, by aux type. */
export class Aux2Mgr extends TypeRegistry<Aux2BaseCfg, Aux2BaseMgr, Cfgs, Mgrs> {
  static ins = singleState(() => new Aux2Mgr());

  getAllMgrs(): ReadonlyMap<number, Aux2BaseMgr> {
    return new Map(this.mgrs);
  }
}
