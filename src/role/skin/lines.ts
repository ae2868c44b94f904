/*
 * Fills SkinMgr with a reader and a manager for each skin type. It has to run before anything asks
 * the registry for one of these types.
 */
import { AuxType_change, AuxType_fashion, AuxType_footprint, AuxType_shenbing } from '../../ids/auxTypes';
import { SkinBaseCfg } from './SkinBaseCfg';
import { SkinBaseMgr } from './SkinBaseMgr';
import { SkinFootprintCfg } from './SkinFootprintCfg';
import { SkinMgr } from './SkinMgr';
import { SkinShenbingMgr } from './SkinShenbingMgr';
import { SkinTitleCfg } from './SkinTitleCfg';
import { SkinTitleMgr } from './SkinTitleMgr';

/** Every skin type gets its reader and its manager. */
export function regSkinLines(): void {
  const lines: [SkinBaseCfg, SkinBaseMgr][] = [
    [new SkinBaseCfg(AuxType_fashion), new SkinBaseMgr(AuxType_fashion)],
    [new SkinTitleCfg(), new SkinTitleMgr()],
    [new SkinFootprintCfg(), new SkinBaseMgr(AuxType_footprint)],
    [new SkinBaseCfg(AuxType_change), new SkinBaseMgr(AuxType_change)],
    [new SkinBaseCfg(AuxType_shenbing), new SkinShenbingMgr()],
  ];
  // Each half is stored under its own firstType, so both halves of a pair must be built for the
  // same type, or one type would end up with only one of them.
  for (const [cfg, mgr] of lines) {
    SkinMgr.ins().regCfg(cfg.firstType, cfg);
    SkinMgr.ins().regMgr(mgr.firstType, mgr);
  }
}
