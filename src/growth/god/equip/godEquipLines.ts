import { canRaise, type Line } from '../../../common/growth/Line';
import { BagMgr } from '../../../common/item/BagMgr';
import { GodEquipCfg } from './GodEquipCfg';
import { GodEquipMgr } from './GodEquipMgr';
import { MAX_ADV_ATTRS, XILIAN_COST_COUNT } from './values';

const cfg = (): GodEquipCfg => GodEquipCfg.ins();
const mgr = (): GodEquipMgr => GodEquipMgr.ins();

/** The level of a part. */
export const upgradeLine: Line = {
  lv: (part) => mgr().getLv(part),
  top: (part) => cfg().getMaxLv(part),
  price: (part) => [[mgr().getUpgradeItemId(), cfg().getUpItemCost(part, mgr().getLv(part))]],
  coin: (part) => cfg().getUpCoinCost(part, mgr().getLv(part)),
};
export const awakeLine: Line = {
  lv: (part) => mgr().getAwakeLv(part),
  top: (part) => cfg().getMaxAwakeLv(part),
  price: (part) => [
    [mgr().getUpgradeItemId(), cfg().getAwakeItemCost1(part, mgr().getAwakeLv(part) + 1)],
    [mgr().getAwakeItemId(), cfg().getAwakeItemCost2(part, mgr().getAwakeLv(part) + 1)],
  ],
};

export const canUpgrade = (part: number): boolean => mgr().getLv(part) > 0 && canRaise(upgradeLine, part);
export const isAwakeUnlocked = (part: number): boolean => mgr().getLv(part) > 0 && mgr().getLv(part) >= cfg().getAwakeLockLv();
export const canAwake = (part: number): boolean => isAwakeUnlocked(part) && canRaise(awakeLine, part);

const hasForReroll = (itemId: number): boolean => BagMgr.ins().getItemCountByItemId(itemId) >= XILIAN_COST_COUNT;
export const canRerollTypes = (): boolean => hasForReroll(mgr().getTypeXilianItemId());
/** A part with all its extra attributes no longer calls for it. */
export const canRerollValues = (part: number): boolean => mgr().getAdvAttrs(part).length < MAX_ADV_ATTRS && hasForReroll(mgr().getProXilianItemId());
