import { BagMgr } from '../../common/item/BagMgr';
import { GlobalUtil } from '../../common/GlobalUtil';
import { NetMsg_EQUIP_ShengpinBreak, NetMsg_EQUIP_ShengpinUpstar } from '../../ids/netMessages';
import { EquipCfg } from './EquipCfg';
import { EquipMgr } from './EquipMgr';

export const upstarItemId = (): number => GlobalUtil.ins().getValue('equip_shengpin_upgrade_item_id');
export const upstageBreakItemId = (): number => GlobalUtil.ins().getValue('equip_shengpin_break_item_id');

/** The next step of ranking up a slot: a star, or with all stars the break to the next level. */
export interface RankStep {
  breaks: boolean;
  itemId: number;
  need: number;
  have: number;
  request: number;
}
export function rankStep(slot: number): RankStep {
  const lv = EquipMgr.ins().getEquipShengpinLvByType(slot);
  const breaks = EquipMgr.ins().getEquipShengpinStarByType(slot) === EquipMgr.SHENGPIN_STAR_NUM;
  const itemId = breaks ? upstageBreakItemId() : upstarItemId();
  const cfg = EquipCfg.ins();
  return {
    breaks,
    itemId,
    need: breaks ? cfg.getShengpinBreakCost(slot, lv) : cfg.getShengpinUpstarItemCost(slot, lv),
    have: BagMgr.ins().getItemCountByItemId(itemId),
    request: breaks ? NetMsg_EQUIP_ShengpinBreak : NetMsg_EQUIP_ShengpinUpstar,
  };
}

/** The worn piece is good enough for the break that comes next. */
export function mayBreak(slot: number): boolean {
  const piece = EquipMgr.ins().getGoldEquipedByType(slot);
  const needed = EquipCfg.ins().getShengpinBreakLv(slot, EquipMgr.ins().getEquipShengpinLvByType(slot));
  return !!piece && EquipCfg.ins().getEquipmentLv(piece.itemId) >= needed;
}
export const isRankedOut = (slot: number): boolean => EquipMgr.ins().getEquipShengpinLvByType(slot) >= EquipCfg.ins().getMaxShengpinLv();

/** The text key of the reason why the slot cannot advance, items aside; nothing if it can. */
export function whyNotRankUp(slot: number): string | undefined {
  if (!EquipMgr.ins().getGoldEquipedByType(slot)) return 'equip_shengpin_not_equip';
  if (rankStep(slot).breaks && !mayBreak(slot)) return 'equip_shengpin_lv_not_enough';
  return isRankedOut(slot) ? 'aux_maxlv_tip' : undefined;
}
/** The player has all that the next step needs. */
export function isEquipDotActive(slot: number): boolean {
  const { need, have } = rankStep(slot);
  return have >= need && !whyNotRankUp(slot);
}
