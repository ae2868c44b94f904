import { isCovered, type Line } from '../../../common/growth/Line';
import { AuxType_yijieshenmo } from '../../../ids/auxTypes';
import { Aux2Mgr } from '../Aux2Mgr';
import type { Aux2YiJieShenMoCfg } from './Aux2YiJieShenMoCfg';
import type { Aux2YiJieShenMoMgr } from './Aux2YiJieShenMoMgr';

const mgr = (): Aux2YiJieShenMoMgr => Aux2Mgr.ins().getMgr(AuxType_yijieshenmo);
const cfg = (): Aux2YiJieShenMoCfg => Aux2Mgr.ins().getCfg(AuxType_yijieshenmo);

// What a shenmo can be raised in beside its level; panels and badges ask the same questions.

/** The star. It takes more of the item that activated the shenmo. */
export const starLine: Line = {
  lv: (id) => mgr().getStarLv(id),
  top: (id) => cfg().getUpstarMaxLv(id),
  price: (id) => [[cfg().getActItemId(id), cfg().getUpstarItemCost(id, mgr().getStarLv(id))]],
};
export const canRaiseSoul = (typeId: number, soulId: number): boolean =>
  mgr().isYinghunUnlock(typeId, soulId) &&
  !mgr().isYinghunMaxLevel(typeId, soulId) &&
  isCovered([[mgr().getYinghunUpgradeItemId(), cfg().getYinghunCost(soulId, mgr().getYinghunLv(typeId, soulId))]]);

/** The next level asks for so many souls of the shenmo, without spending them. */
export function canRaiseTactics(typeId: number, tacticsId: number): boolean {
  const need = cfg().getTacticsCost(tacticsId, mgr().getTactivsLv(typeId, tacticsId));
  const isDue = mgr().isTacticsUnlock(typeId, tacticsId) && !mgr().isTacticsMaxLevel(typeId, tacticsId);
  return isDue && need > 0 && mgr().getYinghunTotalSoulCnt(typeId) >= need;
}

/** What the next level of the skill in a slot takes. */
export const skillPrice = (typeId: number, index: number): readonly [itemId: number, count: number] =>
  cfg().getSkillUpgradeCost(cfg().getShenmoPassiveSkillLv(mgr().getSkillId(typeId, index)));
export const canRaiseSkill = (typeId: number, index: number): boolean =>
  mgr().isSkillOpen(typeId, index) &&
  mgr().hasSkill(typeId, index) &&
  !mgr().isSkillMaxLv(typeId, index) &&
  isCovered([[cfg().getSkillUpgradeItemId(), skillPrice(typeId, index)[1]]]);
