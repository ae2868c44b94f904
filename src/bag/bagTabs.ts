import { ArmourGemMgr } from '../growth/aux1/armour/ArmourGemMgr';
import { Mingge_Golden, Mingge_Ordinary, MinggeBagMgr } from '../growth/magic/mingge/MinggeBagMgr';
import { XianTongBagMgr } from '../growth/xiantong/XianTongBagMgr';
import { PetExcNeidanMgr } from '../pet/neidan/PetExcNeidanMgr';
import type { ItemRenderer } from '../platform/ui/controls';
import { EquipMgr } from '../role/equip/EquipMgr';
import { BagCfg } from '../common/item/BagCfg';
import { BagMgr } from '../common/item/BagMgr';
import { BagUtil } from '../common/item/BagUtil';
import { EquipSrc_Awake, EquipSrc_Fly, EquipSrc_God, EquipSrc_Role } from '../common/item/equipSrc';
import { BagType_Xiantong } from '../common/item/itemTypes';
import type { BagItem } from '../common/item/records';
import { BagEquipItem_IR, type EquipEntry } from './BagEquipItem_IR';
import { BagItem_IR } from './BagItem_IR';
import { ArmourGemItem2_IR, BagMinggeItem_IR, BagXiantongItem_IR, type MinggeEntry } from './companionRows';

/** Added to the score, so that the kinds of pieces stand together. */
const sourceBonus: Readonly<Record<number, number>> = {
  [EquipSrc_Fly]: 5_000_000,
  [EquipSrc_God]: 1_000_000,
  [EquipSrc_Role]: 200_000,
  [EquipSrc_Awake]: 200_000,
};
const GROWTH_LINE_BONUS = 10_000_000;

/** Lowest first; each order is worked out once. */
const sorted = <T>(entries: readonly T[], order: (entry: T) => number): T[] => {
  const ranked = entries.map((entry) => ({ entry, order: order(entry) }));
  return ranked.sort((a, b) => a.order - b.order).map(({ entry }) => entry);
};

const bestFirst = (piece: BagItem): number => -BagUtil.getEquipmentScore(piece) - (sourceBonus[piece.equipSrc] ?? GROWTH_LINE_BONUS);
const equipment = (): EquipEntry[] =>
  sorted(EquipMgr.ins().getUnequipedEquipmentList(), bestFirst).map((piece) => ({ type: piece.equipSrc, equipment: piece }));
/** By the order column of the item table, highest first, then by id. */
const byTable = ({ itemId }: BagItem): number => itemId + 1_000_000 * (10 - BagCfg.ins().getItemOrder(itemId));
/** Without the neidans that pets wear. */
const items = (): BagItem[] =>
  sorted(
    BagMgr.ins()
      .getAllItems()
      .filter(({ id }) => !PetExcNeidanMgr.ins().isExcNeidanEquiped(id)),
    byTable,
  );
const ofXiantong = (): BagItem[] => [...BagMgr.ins().getCommonItemInOtherBag(BagType_Xiantong), ...XianTongBagMgr.ins().getUnequipedItemList()];
/** Higher quality first, then lower id, then higher level. */
function mingge(): (MinggeEntry & { totalorder: number })[] {
  const all = [Mingge_Ordinary, Mingge_Golden].flatMap((kind) => MinggeBagMgr.ins().getBagUnequipedMinggeList(kind));
  const ranked = all.map(({ item, count }) => ({
    item,
    count,
    totalorder: 100_000_000 + 100 * item.itemId - 10_000_000 * item.quality - item.lv,
  }));
  return sorted(ranked, ({ totalorder }) => totalorder);
}

interface BagTab {
  /** The prefix of its button, group and scroller in the skin. */
  name: 'equip' | 'item' | 'xiantong' | 'mingge' | 'gem';
  irsn: string;
  ir: new () => ItemRenderer;
  records: () => unknown[];
}
export const Tab_Equip = 6;
export const Tab_Item = 7;
const Tab_Xiantong = 8;
const Tab_Mingge = 9;
const Tab_Gem = 10;
/** By tab number. */
export const bagTabs: Readonly<Record<number, BagTab>> = {
  [Tab_Equip]: { name: 'equip', irsn: 'bag_equipitem01', ir: BagEquipItem_IR, records: equipment },
  [Tab_Item]: { name: 'item', irsn: 'bag_item01', ir: BagItem_IR, records: items },
  [Tab_Xiantong]: { name: 'xiantong', irsn: 'miji_item02', ir: BagXiantongItem_IR, records: () => sorted(ofXiantong(), ({ itemId }) => itemId) },
  [Tab_Mingge]: { name: 'mingge', irsn: 'mingge_item01', ir: BagMinggeItem_IR, records: mingge },
  [Tab_Gem]: {
    name: 'gem',
    irsn: 'armour_gem_item02',
    ir: ArmourGemItem2_IR,
    records: () => sorted(ArmourGemMgr.ins().getUnequipArmourGemItems(), byTable),
  },
};
export const tabNumbers = Object.keys(bagTabs).map(Number);
