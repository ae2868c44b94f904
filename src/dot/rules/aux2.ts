/*
 * Tells when a companion has something to do: activate, compose, fly up, take a pill, level up or
 * reroll. A rule's factory gets an auxType, and where one companion is meant a typeId too, and
 * looks up the config and manager of that type. It returns the items and events that concern the
 * dot along with a test that says whether it is lit. Item ids read outside the test are taken
 * once, when the factory runs, while the tests ask the managers again at each call.
 */
import { rule } from '../../app/dot/rule';
import { isCovered, canRaise } from '../../common/growth/Line';
import { held } from '../../common/item/BagMgr';
import { AuxUtil } from '../../growth/aux1/AuxUtil';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { flyLevels, sharedLevels } from '../../growth/aux2/levels';
import { DotEvent_Aux2Change, DotEvent_Aux2Upgrade, DotEvent_BagItemChange, DotEvent_CoinChange, DotEvent_PlayerUpgrade } from '../../ids/dotEvents';
import { Func_Aux2FlyUp } from '../../ids/functions';

/** A companion can be activated. */
export const Dot_aux2_active = rule((auxType: number, typeId: number) => {
  const itemId = Aux2Mgr.ins().getCfg(auxType).getActItemId(typeId);
  return {
    func: AuxUtil.auxType2FuncId(auxType),
    items: [itemId],
    // One item is enough, and once the companion is active further copies no longer light this
    // dot.
    test: () => !Aux2Mgr.ins().getMgr(auxType).isActive(typeId) && held(itemId) > 0,
  };
});
/** Chips of some companion are complete. */
export const Dot_aux2_composebtn = rule((auxType: number) => {
  const cfg = Aux2Mgr.ins().getCfg(auxType);
  return {
    func: AuxUtil.auxType2FuncId(auxType),
    events: [DotEvent_BagItemChange],
    // Each id is checked as a cost of its own, so chips of different companions are never added
    // up. Without any ids the result is false.
    test: () => cfg.getAllComposeCnfIds().some((id) => isCovered([[cfg.getComposeChipId(id), cfg.getComposeChipNum(id)]])),
  };
});
export const Dot_aux2_flyup = rule((auxType: number, typeId: number) => {
  const cfg = Aux2Mgr.ins().getCfg(auxType);
  const mgr = Aux2Mgr.ins().getMgr(auxType);
  const itemId = mgr.getFlyUpgradeItemId();
  const flyId = cfg.getFlyAttrId(typeId);
  return {
    func: Func_Aux2FlyUp,
    items: [itemId],
    events: [DotEvent_PlayerUpgrade, DotEvent_CoinChange, DotEvent_Aux2Change],
    own: [auxType, typeId],
    // The level line is asked by the fly id, not by typeId, so a companion whose fly id is 0 has
    // to drop out first.
    test: () => mgr.isActive(typeId) && flyId > 0 && canRaise(flyLevels(auxType), flyId),
  };
});
/** Pills that raise the whole line. */
export const Dot_aux2_pillBtn = rule((auxType: number) => {
  const mgr = Aux2Mgr.ins().getMgr(auxType);
  // Without a super pill a 0 takes the second place, and the test skips it: [id, 0] is lit by the
  // first pill alone.
  const pills = [mgr.getPillItemId(), Aux2Mgr.ins().getCfg(auxType).hasSuperPill() ? mgr.getPillItemId2() : 0];
  return { func: AuxUtil.auxType2FuncId(auxType), items: pills, test: () => pills.some((itemId) => itemId > 0 && held(itemId) > 0) };
});
/** The level of a pet, partner or xiantong. */
export const Dot_aux2_up = rule((auxType: number, typeId: number) => ({
  items: [Aux2Mgr.ins().getMgr(auxType).getUpgradeItemId()],
  events: [DotEvent_PlayerUpgrade, DotEvent_CoinChange, DotEvent_Aux2Upgrade, DotEvent_Aux2Change],
  own: [auxType, typeId],
  // An inactive companion ends the test before its level is looked at, however many upgrade items
  // are held.
  test: () => Aux2Mgr.ins().getMgr(auxType).isActive(typeId) && canRaise(sharedLevels(auxType), typeId),
}));
/** Items for a reroll of its skills. */
export const Dot_aux2_xilianBtn = rule((auxType: number, typeId: number) => {
  const mgr = Aux2Mgr.ins().getMgr(auxType);
  const items = [mgr.getXilianItemId(), mgr.getAdvXilianItemId()];
  return {
    items,
    events: [DotEvent_Aux2Change],
    own: [auxType, typeId],
    // One piece of either item lights the dot, but not for a companion that is still inactive.
    test: () => mgr.isActive(typeId) && items.some((itemId) => held(itemId) > 0),
  };
});
