/*
 * Creates the table reader and the manager of every growth line and registers both with `AuxMgr`.
 * Lines without a class of their own get the base classes.
 */
import { AuxType_jingling, AuxType_magic, AuxType_shenbing, AuxType_shouhun, AuxType_tiannv, AuxType_xianwei } from '../../ids/auxTypes';
import { AuxBaseCfg } from './AuxBaseCfg';
import { AuxBaseMgr } from './AuxBaseMgr';
import { AuxJinglingCfg } from './AuxJinglingCfg';
import { AuxMgr } from './AuxMgr';
import { AuxShenbingCfg } from './AuxShenbingCfg';
import { AuxShouhunCfg } from './AuxShouhunCfg';
import { AuxUtil } from './AuxUtil';
import { AuxXianweiCfg } from './AuxXianweiCfg';
import { AuxTiannvCfg } from './tiannv/AuxTiannvCfg';
import { AuxTiannvMgr } from './tiannv/AuxTiannvMgr';

const cfgs: Record<number, typeof AuxBaseCfg> = {
  [AuxType_shouhun]: AuxShouhunCfg,
  [AuxType_xianwei]: AuxXianweiCfg,
  [AuxType_jingling]: AuxJinglingCfg,
  [AuxType_shenbing]: AuxShenbingCfg,
  [AuxType_tiannv]: AuxTiannvCfg,
};

/** Every line gets its reader and its manager; who walks them finds the types ascending. */
export function regAuxLines(): void {
  // Magic is added by hand to the listed types. The comparison is needed, as sorting without one
  // goes by text and puts 10 before 2.
  for (const auxType of [...AuxUtil.getAuxTypeList(), AuxType_magic].toSorted((a, b) => a - b)) {
    const cfg = new (cfgs[auxType] ?? AuxBaseCfg)();
    AuxMgr.ins().regCfg(auxType, cfg);
    // The reader is registered and ready before the manager starts, so `mgr.init` can rely on it.
    cfg.init(auxType);
    const mgr = auxType === AuxType_tiannv ? new AuxTiannvMgr() : new AuxBaseMgr();
    AuxMgr.ins().regMgr(auxType, mgr);
    mgr.init(auxType);
  }
}
