import { SN } from '../../boot/SN';
import { GodEquipCfg } from '../../growth/god/equip/GodEquipCfg';
import { RoleMgr } from '../../role/RoleMgr';
import * as Quality from '../uiQuality';
import { BagCfg } from './BagCfg';
import { draw, resetFrame, write } from './cellParts';
import { EquipSrc_Role } from './equipSrc';
import { itemSource } from './itemSources';
import { Reward_AuxEquip, Reward_Equip, Reward_GodEquip } from './itemTypes';
import type { ItemCellLike, ItemRecord, TypedReward } from './records';
import { initRewardItem1 } from './uiItemCell';

/** Draws one kind of reward, and gives back its quality. */
type Drawer = (cell: ItemCellLike, item: ItemRecord, darkBg: boolean) => number;
const drawItem: Drawer = (cell, { itemId, count = 1 }, darkBg) => {
  initRewardItem1(cell, itemId, count, darkBg);
  return BagCfg.ins().getItemQuality(itemId);
};
const drawers: Readonly<Record<number, Drawer>> = {
  [Reward_Equip]: (cell, { itemId, quality = 1 }) => {
    const source = itemSource(EquipSrc_Role);
    draw(cell, { icon: source.icon(itemId), name: source.name(itemId) });
    return quality;
  },
  [Reward_AuxEquip]: (cell, { itemId, equipSrc = 0, quality = 1, stage, lv = 0 }) => {
    const source = itemSource(equipSrc);
    draw(cell, { icon: source.icon(itemId), name: source.name(itemId) });
    if (source.stage) write(cell.lvLabel2, `${stage || source.stage(itemId)}${SN.GS('jie')}+${lv}`);
    return source.quality?.(itemId) ?? quality;
  },
  [Reward_GodEquip]: (cell, { itemId }) => {
    const cfg = GodEquipCfg.ins();
    const type = cfg.getType(itemId);
    const look = [type, cfg.getMinLv(type), RoleMgr.ins().getOldProfession()] as const;
    draw(cell, { icon: cfg.getUpCostIconUrl(...look), name: cfg.getUpCostName(...look) });
    return Quality.GODEQUIP_QUALITY;
  },
};

/** What a fight or a push gives. */
export function initWinRewardItem1(cell: ItemCellLike, { type, data }: TypedReward, darkBg = false): void {
  write(cell.cntLabel, '');
  write(cell.lvLabel2, '');
  const quality = (drawers[type] ?? drawItem)(cell, data, darkBg);
  resetFrame(cell);
  draw(cell, {
    frame: Quality.getQualityImg(quality),
    base: Quality.getQualityBaseImg(quality),
    nameColor: darkBg ? Quality.getQualityColorDCBG(quality) : Quality.getQualityColorLCBG(quality),
  });
}
