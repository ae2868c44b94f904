import { singleState } from '../../platform/single';
import { Aux2BaseCfg } from './Aux2BaseCfg';
import { Aux2BaseMgr } from './Aux2BaseMgr';

/** The companions' growth lines by aux type. pending: the lines */
export class Aux2Mgr {
  static ins = singleState(() => new Aux2Mgr());
  private readonly mgrs = new Map<number, Aux2BaseMgr>();
  private readonly cfgs = new Map<number, Aux2BaseCfg>();

  clear(): void {
    this.mgrs.clear();
  }
  getCfg(auxType: number): Aux2BaseCfg {
    const known = this.cfgs.get(auxType) ?? new Aux2BaseCfg(auxType);
    this.cfgs.set(auxType, known);
    return known;
  }
  getMgr(auxType: number): Aux2BaseMgr {
    const known = this.mgrs.get(auxType) ?? new Aux2BaseMgr();
    this.mgrs.set(auxType, known);
    return known;
  }
  getAllMgrs(): ReadonlyMap<number, Aux2BaseMgr> {
    return this.mgrs;
  }
}
