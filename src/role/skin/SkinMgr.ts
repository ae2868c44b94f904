import { TypeRegistry } from '../../common/growth/TypeRegistry';
import type { AuxType_footprint, AuxType_title } from '../../ids/auxTypes';
import { singleState } from '../../platform/single';
import type { SkinBaseCfg } from './SkinBaseCfg';
import type { SkinBaseMgr } from './SkinBaseMgr';
import type { SkinFootprintCfg } from './SkinFootprintCfg';
import type { SkinTitleCfg } from './SkinTitleCfg';
import type { SkinTitleMgr } from './SkinTitleMgr';

interface Cfgs {
  [AuxType_title]: SkinTitleCfg;
  [AuxType_footprint]: SkinFootprintCfg;
}
interface Mgrs {
  [AuxType_title]: SkinTitleMgr;
}

/** The skins that belong to the role itself, by type: fashion 17, title 18, footprint 34, change 58; and the timed ones of the weapon, 16. */
export class SkinMgr extends TypeRegistry<SkinBaseCfg, SkinBaseMgr, Cfgs, Mgrs> {
  static ins = singleState(() => new SkinMgr());
}
