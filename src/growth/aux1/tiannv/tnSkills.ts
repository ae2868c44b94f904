import { SN } from '../../../boot/SN';
import type { Line } from '../../../common/growth/Line';
import type { ItemCell } from '../../../common/item/ItemCell';
import { AuxType_tiannv } from '../../../ids/auxTypes';
import { AuxMgr } from '../AuxMgr';
import type { AuxSkillCell } from '../AuxSkillCell';
import { TiannvUtil } from './TiannvUtil';

/** A skill is raised with the skill books of its own kind, at the price of that kind's table. */
const payerOf = (skillId: number): number =>
  TiannvUtil.tnActSkillType2AuxType(AuxMgr.ins().getCfg(AuxType_tiannv).getTNActSkillType(skillId)) ?? AuxType_tiannv;
const lv = (skillId: number): number => AuxMgr.ins().getMgr(AuxType_tiannv).getTNActSkillLv(skillId);

/** The levels of the active skills. One that is not learnt has no price. */
export const tnSkillLine: Line = {
  lv,
  top: () => AuxMgr.ins().getCfg(AuxType_tiannv).getMaxSkillLv(),
  price: (skillId) => {
    const payer = payerOf(skillId);
    return [[AuxMgr.ins().getMgr(payer).getUpgradeSkillItemId(), AuxMgr.ins().getCfg(payer).getSkillUpCost(lv(skillId))]];
  },
};

/** The skill with its level, or greyed with the role's level that brings it. */
export function showTNSkill(comp: AuxSkillCell, skillId: number): void {
  const cfg = AuxMgr.ins().getCfg(AuxType_tiannv);
  const mgr = AuxMgr.ins().getMgr(AuxType_tiannv);
  comp.draw(cfg.getTNActSkillIconUrl(skillId), mgr.isTNActSkillUnlock(skillId) ? mgr.getTNActSkillLv(skillId) : undefined);
  comp.lvLabel.text = cfg.getTNActSkillUnlockLv(skillId) + SN.GS('aux_tiannv_skill_active');
}
/** Draws the skill's icon alone, in the cell of an item. */
export function showTNSkillIcon(cell: ItemCell, skillId: number): void {
  cell.nameLabel.visible = cell.cntLabel.visible = false;
  cell.bgImg.source = '65hongkuang';
  cell.iconImg.source = AuxMgr.ins().getCfg(AuxType_tiannv).getTNActSkillIconUrl(skillId);
}
