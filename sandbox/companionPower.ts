/*
 * Works out the power that companions give their role by running the client's own managers on the
 * server's data. `companionPower` makes sure that the tables and lines are registered, fills a
 * fresh manager with one line and sums the worth of its instances. The registrations are shared by
 * the whole process and are made once, on first need.
 */
import { IntfcProxy } from '../src/engine/IntfcProxy';
import { AuxMgr } from '../src/growth/aux1/AuxMgr';
import { regArmourLines } from '../src/growth/aux1/armour/lines';
import { regAuxLines } from '../src/growth/aux1/lines';
import type { Aux2BaseMgr } from '../src/growth/aux2/Aux2BaseMgr';
import { Aux2Mgr } from '../src/growth/aux2/Aux2Mgr';
import { type CompanionLine, companionLines } from '../src/growth/aux2/companions';
import { Aux2FaxiangCfg } from '../src/growth/aux2/faxiang/Aux2FaxiangCfg';
import { Aux2FaxiangMgr } from '../src/growth/aux2/faxiang/Aux2FaxiangMgr';
import { regCompanionLines } from '../src/growth/aux2/lines';
import { Aux2TianxianCfg } from '../src/growth/aux2/tianxian/Aux2TianxianCfg';
import { Aux2TianxianMgr } from '../src/growth/aux2/tianxian/Aux2TianxianMgr';
import { Aux2XingjunCfg } from '../src/growth/aux2/xingjun/Aux2XingjunCfg';
import { Aux2XingjunMgr } from '../src/growth/aux2/xingjun/Aux2XingjunMgr';
import { Aux2YiJieShenMoCfg } from '../src/growth/aux2/yijieshenmo/Aux2YiJieShenMoCfg';
import { Aux2YiJieShenMoMgr } from '../src/growth/aux2/yijieshenmo/Aux2YiJieShenMoMgr';
import { Aux2XiantongCfg } from '../src/growth/xiantong/Aux2XiantongCfg';
import { Aux2XiantongMgr } from '../src/growth/xiantong/Aux2XiantongMgr';
import * as Aux from '../src/ids/auxTypes';
import type { Messages } from '../src/ids/messages';
import { Aux2PetCfg } from '../src/pet/Aux2PetCfg';
import { Aux2PetMgr } from '../src/pet/Aux2PetMgr';
import { Aux2PartnerCfg } from '../src/pet/partner/Aux2PartnerCfg';
import { Aux2PartnerMgr } from '../src/pet/partner/Aux2PartnerMgr';
import { tables } from './server/tables';

/**
 * Each line needs its entry here: `companionPower` makes its manager from `mgr`, and `readTables`
 * hands both classes to the client's registry.
 */
const classes: Record<number, Required<CompanionLine>> = {
  [Aux.AuxType_pet]: { cfg: Aux2PetCfg, mgr: Aux2PetMgr },
  [Aux.AuxType_partner]: { cfg: Aux2PartnerCfg, mgr: Aux2PartnerMgr },
  [Aux.AuxType_faxiang]: { cfg: Aux2FaxiangCfg, mgr: Aux2FaxiangMgr },
  [Aux.AuxType_tianxian]: { cfg: Aux2TianxianCfg, mgr: Aux2TianxianMgr },
  [Aux.AuxType_xiantong]: { cfg: Aux2XiantongCfg, mgr: Aux2XiantongMgr },
  [Aux.AuxType_xingjun]: { cfg: Aux2XingjunCfg, mgr: Aux2XingjunMgr },
  [Aux.AuxType_yijieshenmo]: { cfg: Aux2YiJieShenMoCfg, mgr: Aux2YiJieShenMoMgr },
};

/** The client's own code reads the tables through these. */
export function readTables(): void {
  // A table reader that is already registered stays in place.
  if (!IntfcProxy.getCnfMgr()) IntfcProxy.regCnfMgr(tables);
  if (!AuxMgr.ins().has(Aux.AuxType_mount)) regAuxLines();
  // The pet line stands for all that follows: once it is there, the companion and armour lines are
  // not registered again.
  if (Aux2Mgr.ins().has(Aux.AuxType_pet)) return;
  // Fills the shared record in place, before `regCompanionLines` runs.
  Object.assign(companionLines(), classes);
  regCompanionLines();
  regArmourLines();
}

/** What one of them is worth, as its panel says. */
function powerOf(mgr: Aux2BaseMgr, typeId: number): number {
  // These three kinds have a method of their own for their worth, so they are told apart before
  // the general `getFc`.
  if (mgr instanceof Aux2FaxiangMgr) return mgr.getFaxiangFc(typeId);
  if (mgr instanceof Aux2TianxianMgr) return mgr.getTianxianFc(typeId);
  return mgr instanceof Aux2XingjunMgr ? mgr.getXingjunFc(typeId) : mgr.getFc(typeId);
}
/** What all companions of one line add to the power of their role. */
export function companionPower(line: Messages['Aux2InfoNty']['lines'][number]): number {
  // A line without companions is worth 0, and neither tables nor a manager are needed to say so.
  if (!line.instances.length) return 0;
  readTables();
  // A new manager for each call, so the sum rests on this line alone and the instances of another
  // player cannot slip in. A line that has instances but no entry in `classes` throws here.
  const mgr = new classes[line.auxType]!.mgr();
  mgr.init(line.auxType, [], []);
  // Comes after `init`, which tells the manager its line and starts it with empty lists; the
  // instances summed below are those given here.
  mgr.initData(line);
  return mgr.getInstIds().reduce((sum, typeId) => sum + powerOf(mgr, typeId), 0);
}
