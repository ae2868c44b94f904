import { BagMgr } from '../../common/item/BagMgr';
import { RoleMgr } from '../RoleMgr';
import { EquipCfg } from './EquipCfg';
import { EquipMgr, type GrowthKind } from './EquipMgr';

/** The item that raises the slots; strengthening takes coin, which is 0 here. */
export function costItemOf(kind: GrowthKind): number {
  const cfg = EquipCfg.ins();
  const items = { qianghua: () => 0, jinglian: cfg.getJinglianItemId, duanlian: cfg.getDuanlianItemId, gem: cfg.getGemItemId };
  return items[kind]();
}
/** How much the player has of what the strengthening costs. */
export function heldFor(kind: GrowthKind): number {
  const itemId = costItemOf(kind);
  return itemId ? BagMgr.ins().getItemCountByItemId(itemId) : RoleMgr.ins().getCoin();
}

/** The cap that stops the slot from rising, cost aside: the role's level, or the highest level of the kind. */
export function upgradeLimit(kind: GrowthKind, slot: number): 'roleLv' | 'maxLv' | undefined {
  const growth = EquipMgr.ins().getGrowth(kind);
  if (growth.getOverallLv() >= RoleMgr.ins().getLv()) return 'roleLv';
  return growth.getLv(slot) >= growth.cfg.maxLv ? 'maxLv' : undefined;
}
/** The slots that one request raises, from this one on. */
export const affordableRun = (kind: GrowthKind, slot: number): number[] => EquipMgr.ins().getGrowth(kind).getAffordableRun(slot, heldFor(kind));
