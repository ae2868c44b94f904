import { AuxType_magic } from '../../ids/auxTypes';
import type { Messages } from '../../ids/messages';
import { single } from '../../platform/single';
import type { AuxBaseCfg } from './AuxBaseCfg';
import type { AuxBaseMgr } from './AuxBaseMgr';

const ascending = <T>(byType: ReadonlyMap<number, T>): [number, T][] => [...byType].sort(([a], [b]) => a - b);

/** The growth lines by aux type: their tables' readers and their managers. */
export class AuxMgr {
  static ins = single(() => new AuxMgr());
  readonly #cfgs = new Map<number, AuxBaseCfg>();
  readonly #mgrs = new Map<number, AuxBaseMgr>();

  regCfg(auxType: number, cfg: AuxBaseCfg): void {
    this.#cfgs.set(auxType, cfg);
  }
  regMgr(auxType: number, mgr: AuxBaseMgr): void {
    this.#mgrs.set(auxType, mgr);
  }
  /** Only lines of this family have one. */
  getCfg<Cfg extends AuxBaseCfg = AuxBaseCfg>(auxType: number): Cfg {
    return this.#cfgs.get(auxType) as Cfg;
  }
  getMgr<Mgr extends AuxBaseMgr = AuxBaseMgr>(auxType: number): Mgr {
    return this.#mgrs.get(auxType) as Mgr;
  }
  getAllCfgs(): ReadonlyMap<number, AuxBaseCfg> {
    return this.#cfgs;
  }
  /** Without the magic skins, whose state lives in a manager of their own. */
  getAllMgrs(): Map<number, AuxBaseMgr> {
    return new Map(ascending(this.#mgrs).filter(([auxType]) => auxType !== AuxType_magic));
  }

  getAllAttrValByType(attrType: number): number {
    return ascending(this.#mgrs).reduce((sum, [, mgr]) => sum + mgr.getAttrValByType(attrType), 0);
  }
  /** Up to `count` pieces that can be smelted. */
  getAllRonglianList(count: number): Messages['ItemRecord'][] {
    const found: Messages['ItemRecord'][] = [];
    for (const [, mgr] of ascending(this.#mgrs)) {
      found.push(...mgr.getRonglianList(count - found.length));
      if (found.length >= count) break;
    }
    return found;
  }
}
