import * as Aux from '../../ids/auxTypes';
import { Aux2BaseCfg } from './Aux2BaseCfg';
import { Aux2BaseMgr } from './Aux2BaseMgr';
import { Aux2Mgr } from './Aux2Mgr';
import { companionLines } from './companions';

/** The places of a line-up that fight, and those that stand by. */
type Places = readonly [battle: readonly number[], prepare: readonly number[]];
const one: Places = [[0], [1, 2, 3]];
const places: Readonly<Record<number, Places>> = {
  [Aux.AuxType_pet]: one,
  [Aux.AuxType_partner]: [[0, 1], []],
  [Aux.AuxType_xiantong]: one,
  // faxiang have slots of their own in place of a line-up
  [Aux.AuxType_faxiang]: [[], []],
  [Aux.AuxType_xingjun]: one,
  [Aux.AuxType_tianxian]: one,
  [Aux.AuxType_yijieshenmo]: one,
};

/** These only use a reader, for their compose table. */
const readersOnly = [Aux.AuxType_devilring, Aux.AuxType_the_kun_skin];

/** Every line gets its reader and its manager. */
export function regCompanionLines(): void {
  for (const auxType of [...Object.keys(places).map(Number), ...readersOnly]) {
    const cfg = new (companionLines()[auxType]?.cfg ?? Aux2BaseCfg)();
    Aux2Mgr.ins().regCfg(auxType, cfg);
    cfg.init(auxType);
  }
  for (const [auxType, [battle, prepare]] of Object.entries(places)) {
    const mgr = new (companionLines()[Number(auxType)]?.mgr ?? Aux2BaseMgr)();
    Aux2Mgr.ins().regMgr(Number(auxType), mgr);
    mgr.init(Number(auxType), battle, prepare);
  }
}
