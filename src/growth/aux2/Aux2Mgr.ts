/*
 * Keeps one registry with a config reader and a manager for each companion line, keyed by aux
 * type. Callers go through `Aux2Mgr.ins()` and ask for the `Cfg` or `Mgr` of a line. The two
 * interfaces tie certain aux types to narrower classes, so that a caller who passes such a
 * constant gets the line's own methods without a cast.
 */
import { TypeRegistry } from '../../common/growth/TypeRegistry';
import type {
  AuxType_faxiang,
  AuxType_partner,
  AuxType_pet,
  AuxType_tianxian,
  AuxType_xiantong,
  AuxType_xingjun,
  AuxType_yijieshenmo,
} from '../../ids/auxTypes';
import type { Aux2PetCfg } from '../../pet/Aux2PetCfg';
import type { Aux2PetMgr } from '../../pet/Aux2PetMgr';
import type { Aux2PartnerCfg } from '../../pet/partner/Aux2PartnerCfg';
import type { Aux2PartnerMgr } from '../../pet/partner/Aux2PartnerMgr';
import { singleState } from '../../platform/single';
import type { Aux2XiantongCfg } from '../xiantong/Aux2XiantongCfg';
import type { Aux2XiantongMgr } from '../xiantong/Aux2XiantongMgr';
import type { Aux2BaseCfg } from './Aux2BaseCfg';
import type { Aux2BaseMgr } from './Aux2BaseMgr';
import type { Aux2FaxiangCfg } from './faxiang/Aux2FaxiangCfg';
import type { Aux2FaxiangMgr } from './faxiang/Aux2FaxiangMgr';
import type { Aux2TianxianCfg } from './tianxian/Aux2TianxianCfg';
import type { Aux2TianxianMgr } from './tianxian/Aux2TianxianMgr';
import type { Aux2XingjunCfg } from './xingjun/Aux2XingjunCfg';
import type { Aux2XingjunMgr } from './xingjun/Aux2XingjunMgr';
import type { Aux2YiJieShenMoCfg } from './yijieshenmo/Aux2YiJieShenMoCfg';
import type { Aux2YiJieShenMoMgr } from './yijieshenmo/Aux2YiJieShenMoMgr';

/** Lines whose readers or managers know more than the rest. Each feature adds its own here, and the classes to its `companions`. */
interface Cfgs {
  [AuxType_pet]: Aux2PetCfg;
  [AuxType_partner]: Aux2PartnerCfg;
  [AuxType_faxiang]: Aux2FaxiangCfg;
  [AuxType_tianxian]: Aux2TianxianCfg;
  [AuxType_xiantong]: Aux2XiantongCfg;
  [AuxType_xingjun]: Aux2XingjunCfg;
  [AuxType_yijieshenmo]: Aux2YiJieShenMoCfg;
}
/**
 * Like `Cfgs`, this exists for the type checker alone and is gone at run time. An entry here
 * registers no manager, so the matching class must also reach the registry, or the promised type
 * has no object behind it.
 */
interface Mgrs {
  [AuxType_pet]: Aux2PetMgr;
  [AuxType_partner]: Aux2PartnerMgr;
  [AuxType_faxiang]: Aux2FaxiangMgr;
  [AuxType_tianxian]: Aux2TianxianMgr;
  [AuxType_xiantong]: Aux2XiantongMgr;
  [AuxType_xingjun]: Aux2XingjunMgr;
  [AuxType_yijieshenmo]: Aux2YiJieShenMoMgr;
}

/** The companion lines of the newer growth family, by aux type. */
export class Aux2Mgr extends TypeRegistry<Aux2BaseCfg, Aux2BaseMgr, Cfgs, Mgrs> {
  static ins = singleState(() => new Aux2Mgr());

  getAllMgrs(): ReadonlyMap<number, Aux2BaseMgr> {
    // The copy keeps callers from altering the registry's own map, and later registrations do not
    // show in it. The managers inside are the same live objects.
    return new Map(this.mgrs);
  }
}
