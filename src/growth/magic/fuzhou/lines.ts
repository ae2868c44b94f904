import { isCovered } from '../../../common/growth/Line';
import type { BagItem } from '../../../common/item/records';
import { hasEnergies } from '../xiuchan/lines';
import { XiuchanCfg } from '../xiuchan/XiuchanCfg';
import { XiuchanMgr } from '../xiuchan/XiuchanMgr';
import { XiuchanFuzhouBagMgr } from './XiuchanFuzhouBagMgr';

const cfg = () => XiuchanCfg.ins();
const mgr = () => XiuchanMgr.ins();
const bag = () => XiuchanFuzhouBagMgr.ins();
/** Qualities that are mostly taken apart. */
const SPARE = [3, 4];

/* What can be done for a kind of talisman; panels and badges ask these. */

export const isBetter = (type: number, { id }: BagItem): boolean => bag().getFuzhouFc(id) > bag().getFuzhouFc(mgr().getFuzhouEquipIdByType(type));
/** Talismans may come before their kind can be worn. */
const isTypeOpen = (type: number): boolean => cfg().getFuzhouOpenLv(type) <= mgr().getFuzhouLv();
export function canEquip(type: number): boolean {
  if (!isTypeOpen(type)) return false;
  const spare = bag().getUnEquipedItemsByType(type);
  return mgr().hasEquipFuzhouByType(type) ? spare.some((item) => isBetter(type, item)) : spare.length > 0;
}
export const canTemper = (type: number): boolean =>
  mgr().hasEquipFuzhouByType(type) && !mgr().isQiangzhouMaxAttr(type) && isCovered([[cfg().getQiangzhouUpgradeItemId(), 1]]);
export function canSeal(type: number): boolean {
  const lv = mgr().getFuzhouZhouyinLvByType(type);
  return mgr().hasEquipFuzhouByType(type) && lv < cfg().getZhouyinMaxLv(type) && hasEnergies(cfg().getZhouyinCost(type, lv));
}
export const hasSpare = (): boolean => SPARE.some((quality) => bag().getUnEquipedItemsByQuality(quality).length > 0);
/** The talisman is of low quality, so the player will hardly miss it. */
export const isSpare = ({ itemId }: BagItem): boolean => cfg().getFuzhouQuality(itemId) <= SPARE[1];
