import { TypeRegistry } from '../../common/growth/TypeRegistry';
import {
  type AuxType_jingling,
  AuxType_magic,
  type AuxType_shenbing,
  type AuxType_shouhun,
  type AuxType_tiannv,
  type AuxType_xianwei,
} from '../../ids/auxTypes';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import type { AuxBaseCfg } from './AuxBaseCfg';
import type { AuxBaseMgr } from './AuxBaseMgr';
import type { AuxJinglingCfg } from './AuxJinglingCfg';
import type { AuxShenbingCfg } from './AuxShenbingCfg';
import type { AuxShouhunCfg } from './AuxShouhunCfg';
import type { AuxXianweiCfg } from './AuxXianweiCfg';
import type { AuxTiannvCfg } from './tiannv/AuxTiannvCfg';
import type { AuxTiannvMgr } from './tiannv/AuxTiannvMgr';

/** Lines whose readers or managers know more than the rest. */
interface Cfgs {
  [AuxType_shouhun]: AuxShouhunCfg;
  [AuxType_xianwei]: AuxXianweiCfg;
  [AuxType_jingling]: AuxJinglingCfg;
  [AuxType_shenbing]: AuxShenbingCfg;
  [AuxType_tiannv]: AuxTiannvCfg;
}
interface Mgrs {
  [AuxType_tiannv]: AuxTiannvMgr;
}

/** The lines of the older growth family by aux type. */
export class AuxMgr extends TypeRegistry<AuxBaseCfg, AuxBaseMgr, Cfgs, Mgrs> {
  static ins = singleState(() => new AuxMgr());

  /** Without the magic skins, whose state lives in a manager of their own. */
  getAllMgrs(): Map<number, AuxBaseMgr> {
    return new Map(this.mgrs.filter(([auxType]) => auxType !== AuxType_magic));
  }
  getAllAttrValByType(attrType: number): number {
    return this.mgrs.reduce((sum, [, mgr]) => sum + mgr.getAttrValByType(attrType), 0);
  }
  /** Up to `count` pieces of aux equipment that can be smelted. */
  getAllRonglianList(count: number): Messages['ItemRecord'][] {
    const found: Messages['ItemRecord'][] = [];
    for (const [, mgr] of this.mgrs) {
      found.push(...mgr.getRonglianList(count - found.length));
      if (found.length >= count) break;
    }
    return found;
  }
}
