/*
 * Decides which tip panel opens for an item and raises floating tips for gains. There are three
 * ways in: by item type from a bare id, by reward type, and by equipment source. Each has a table
 * from number to opener and a rule for numbers without a row. The openers are shared between the
 * tables, so a panel's parameters are put together in one place. Box and pack types first look up
 * what they hold and then open the tip of the content.
 */
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { XiuchanFuzhouBagMgr } from '../../growth/magic/fuzhou/XiuchanFuzhouBagMgr';
import { Mingge_Ordinary } from '../../growth/magic/mingge/MinggeBagMgr';
import { AuxType_change, AuxType_fabao, AuxType_faxiang, AuxType_footprint, AuxType_title } from '../../ids/auxTypes';
import * as Panel from '../../ids/panels';
import { RoleMgr } from '../../role/RoleMgr';
import { lookId } from '../model/lookKeys';
import { openPanel } from '../openPanel';
import { MsgTipMgr } from '../tip/MsgTipMgr';
import { AWAKEGOLDEQUIP_QUALITY } from '../uiQuality';
import { BagCfg } from './BagCfg';
import * as Src from './equipSrc';
import { itemSource } from './itemSources';
import * as Type from './itemTypes';
import type { ItemRecord, TypedReward } from './records';

/**
 * The shape that the tables hold. Openers that take a bare id are wrapped in the tables, so that
 * they too receive a record.
 */
type Open = (item: ItemRecord) => void;

const openPlain: Open = ({ itemId }) => openPanel(Panel.Panel_ItemTipUI, { itemId });
/**
 * The default covers box entries and records that carry no quality.
 */
const openEquip = (itemId: number, quality = 1): void => openPanel(Panel.Panel_EquipTipUI, { equipment: { itemId, quality } });
const openAwake = (itemId: number): void => openPanel(Panel.Panel_AwakeGoldEquipTipUI, { itemId });
const openGodEquip: Open = ({ itemId }) => openPanel(Panel.Panel_GodEquipRewardTipUI, { godEquipId: itemId });
const openTalisman = (id: number): void => openPanel(Panel.Panel_FabaoTujianTipUI, { id });
const openFlyEquip = (itemId: number): void => openPanel(Panel.Panel_FlyEquipTipUI, { itemId });
const openGem: Open = ({ itemId }) => openPanel(Panel.Panel_ArmourGemTipUI, { itemId });
/** Of a book that the player need not have. */
const openMiji: Open = ({ itemId }) => openPanel(Panel.Panel_XiantongMijiTipUI, { bookUId: 0, xiantongId: 0, mijiId: itemId, lv: 1 });
const openYuhun: Open = ({ itemId, lv, advAttrs }) => openPanel(Panel.Panel_XiantongYuhunTipUI, { itemId, lv, advAttrs });
/**
 * A level of 0 becomes 1 as well as a missing one, while the stage may be 0.
 */
const openNeidan = (itemId: number, lv?: number, stage = 0): void => openPanel(Panel.Panel_PetNeidanTipUI, { itemId, lv: lv || 1, stage });
const openAuxEquip: Open = ({ itemId, quality, stage, lv, equipSrc }) =>
  openPanel(Panel.Panel_AuxEquipTipUI, { equipment: { itemId, quality, stage, lv, equipSrc } });

/** What a box holds for the role: its one entry, or that of the base profession. */
export function boxEntry(itemId: number): readonly number[] | undefined {
  // A box with one entry gives it to any profession. With four, profession 3 gets reward[2]. Other
  // lengths, an empty box among them, give undefined, and the callers must handle that.
  const reward = BagCfg.ins().getItemReward(itemId) ?? [];
  if (reward.length === 1) return reward[0];
  return reward.length === 4 ? reward[RoleMgr.ins().getOldProfession() - 1] : undefined;
}
/**
 * Makes an opener for a kind of box: the given function receives the entry for the role. If there
 * is none, the box itself is shown in the plain tip.
 */
const openBox =
  (openEntry: (entry: readonly number[]) => void): Open =>
  (item) => {
    const entry = boxEntry(item.itemId);
    if (entry) openEntry(entry);
    else openPlain(item);
  };

function openAuxPack({ itemId }: ItemRecord): void {
  // [2, 1, 3] is aux type 2, piece 1, quality 3. Without a reward all three are undefined, and the
  // next line ends the call with no tip.
  const [auxType, equipId, quality] = BagCfg.ins().getFirstReward(itemId) ?? [];
  if (!equipId) return;
  // Talismans have a panel of their own that needs the id alone. For other types the stage comes
  // from the source, if it has stages, and the level is 0, as the piece is not yet worn or raised.
  if (auxType === AuxType_fabao) return openTalisman(equipId);
  openAuxEquip({ itemId: equipId, quality, stage: itemSource(auxType).stage?.(equipId), lv: 0, equipSrc: auxType });
}

/** Items that are looked at through what they hold or become, by item type. */
const byType: Readonly<Record<number, Open>> = {
  [Type.ItemType_EquipBox]: openBox(([id, quality]) => (quality === AWAKEGOLDEQUIP_QUALITY ? openAwake(id) : openEquip(id, quality))),
  [Type.ItemType_AwakeEquipBox]: openBox(([id]) => openAwake(id)),
  [Type.ItemType_FlyEquipBox]: openBox(([id]) => openFlyEquip(id)),
  [Type.ItemType_AuxEquipPack]: openAuxPack,
  // Takes the first entry whatever the profession, unlike the boxes that go through boxEntry.
  [Type.ItemType_GodEquipBox]: (item) => {
    const entry = BagCfg.ins().getFirstReward(item.itemId);
    if (entry) openGodEquip({ itemId: entry[0] });
    else openPlain(item);
  },
  [Type.ItemType_Miji]: openMiji,
  [Type.ItemType_PetNeidan]: ({ itemId }) => {
    // Without a reward the item's own id stands in, and openNeidan fills in level 1 and stage 0.
    const [id, lv, stage] = BagCfg.ins().getFirstReward(itemId) ?? [itemId];
    openNeidan(id, lv, stage);
  },
  [Type.ItemType_PetExcNeidan]: ({ itemId }) =>
    openPanel(Panel.Panel_PetExcNeidanTipUI, { itemId: BagCfg.ins().getFirstReward(itemId)?.[0] ?? itemId }),
  [Type.ItemType_ArmourGem]: openGem,
};

/** Looks that the plain tip shows well enough. */
const PLAIN_LOOKS: readonly number[] = [AuxType_title, AuxType_faxiang, AuxType_change];
/**
 * Items that unlock a look, split by the first type they belong to: some have the plain tip,
 * footprints a panel that takes the look's id, and the rest the common aux panel.
 */
function openActItem(item: ItemRecord): void {
  const firstType = BagCfg.ins().getAuxActItemFirstType(item.itemId);
  if (PLAIN_LOOKS.includes(firstType)) return openPlain(item);
  if (firstType !== AuxType_footprint) return openPanel(Panel.Panel_AuxItemTipUI, { itemId: item.itemId });
  openPanel(Panel.Panel_AuxFootprintTipUI, { skinId: lookId(BagCfg.ins().getAuxActItemAuxId(item.itemId)) });
}

/** Opens the tip that suits the item. Roast items show the bag entry that comes with them. */
export function loadCommonItemTip(itemId: number, data?: ItemRecord): void {
  const itemType = BagCfg.ins().getItemType(itemId);
  // A row in the table wins over the checks below, so an item type listed there is not tested for
  // being a look. The record in data is not passed on here; it serves roast items alone.
  if (byType[itemType]) byType[itemType]({ itemId });
  else if (itemType === Type.ItemType_Roast && data) openPanel(Panel.Panel_RoastItemTip, data);
  else if (BagCfg.ins().isAuxActItem(itemId)) openActItem({ itemId });
  else openPlain({ itemId });
}
/**
 * Passes on nothing but the id, so a roast item reached this way goes on to the look check and the
 * plain tip.
 */
const openItem: Open = ({ itemId }) => loadCommonItemTip(itemId);

/**
 * Looks are tested before the source. They go straight to the common aux panel here, without the
 * split by type that openActItem makes.
 */
const openRewardItem: Open = (item) => {
  if (BagCfg.ins().isAuxActItem(item.itemId)) openPanel(Panel.Panel_AuxItemTipUI, { itemId: item.itemId });
  else if (item.equipSrc === Src.EquipSrc_Miji) openMiji(item);
  else openPlain(item);
};
/**
 * The spread comes first, so a row written out below would replace a generated one for the same
 * type.
 */
const byReward: Readonly<Record<number, Open>> = {
  ...Object.fromEntries(Type.ITEM_REWARDS.map((type) => [type, openRewardItem])),
  [Type.Reward_Equip]: ({ itemId, quality }) => openEquip(itemId, quality),
  // One reward type covers several sources: talismans and yuhun have their own panels, and
  // anything else, such as equipSrc 2, gets the aux equipment tip.
  [Type.Reward_AuxEquip]: (item) => {
    if (item.equipSrc === Src.EquipSrc_Talisman) openTalisman(item.itemId);
    else if (item.equipSrc === Src.EquipSrc_Yuhun) openYuhun(item);
    else openAuxEquip(item);
  },
  [Type.Reward_GodEquip]: openGodEquip,
};
export function loadCommonWinRewardItemTip({ type, data }: TypedReward): void {
  // A reward type without a row opens nothing.
  byReward[type]?.(data);
}

/**
 * An explicit row for sources that have no tip. Leaving such a source out of the table would send
 * it to the fallback of showItemBaseInfoTip, which does open one.
 */
const nothing: Open = () => {};
/** Records by their equipment source. */
const bySource: Readonly<Record<number, Open>> = {
  [Src.EquipSrc_Item]: openItem,
  [Src.EquipSrc_OtherBag]: openItem,
  [Src.EquipSrc_StrangeFire]: ({ itemId }) => openPanel(Panel.Panel_StrangeFireTipUI, { itemId }),
  [Src.EquipSrc_GoldenMingge]: openItem,
  // Level and count must be at least 1 for the panel, so 0 is replaced as well as a missing value.
  [Src.EquipSrc_Mingge]: ({ itemId, lv, count, id }) =>
    openPanel(Panel.Panel_MinggeTipUI, { minggeItem: { itemId, lv: lv || 1, minggeType: Mingge_Ordinary, count: count || 1, id } }),
  // The quality in the config goes before that of the record if the bag table knows the id. If
  // neither gives one, openEquip uses 1.
  [Src.EquipSrc_Role]: ({ itemId, quality }) => openEquip(itemId, BagCfg.ins().hasItem(itemId) ? BagCfg.ins().getItemQuality(itemId) : quality),
  [Src.EquipSrc_Awake]: ({ itemId }) => openAwake(itemId),
  [Src.EquipSrc_God]: openGodEquip,
  [Src.EquipSrc_Talisman]: ({ itemId }) => openTalisman(itemId),
  [Src.EquipSrc_Miji]: openMiji,
  [Src.EquipSrc_Yuhun]: openYuhun,
  [Src.EquipSrc_PetNeidan]: ({ itemId, lv, stage }) => openNeidan(itemId, lv, stage),
  [Src.EquipSrc_ArmourGem]: openGem,
  [Src.EquipSrc_Fly]: ({ itemId }) => openFlyEquip(itemId),
  [Src.EquipSrc_FiveLineBook]: ({ id = 0, itemId }) => openPanel(Panel.Panel_FiveLineBookTipUI, { bookId: id, itemId }),
  // Needs the id of an entry that XiuchanFuzhouBagMgr can find. For an unknown one, or the default
  // 0, the tap does nothing.
  [Src.EquipSrc_Fuzhou]: ({ id = 0 }) => {
    if (XiuchanFuzhouBagMgr.ins().getItemById(id)) openPanel(Panel.Panel_XiuchanFuzhouTipUI, { id });
  },
  [Src.EquipSrc_PetExcNeidan]: nothing,
  [Src.EquipSrc_MagicDevice]: nothing,
  [Src.EquipSrc_Hunyu]: nothing,
};
/** Sources without a row are growth lines; what is none of them either has the plain tip. */
export function showItemBaseInfoTip(item: ItemRecord): void {
  const { equipSrc = 0 } = item;
  // The table is asked first, and AuxMgr for sources without a row. A config there means aux
  // equipment; otherwise the plain tip opens. A record without equipSrc is looked up as source 0.
  const show = bySource[equipSrc] ?? (AuxMgr.ins().getCfg(equipSrc) ? openAuxEquip : openPlain);
  show(item);
}

/** A floating tip for each thing gained. */
export function onRewardList2Notify(items: readonly ItemRecord[]): void {
  const tips = MsgTipMgr.ins();
  for (const { itemId, equipSrc = 0, count = 1, quality = 1 } of items) {
    // The float type is state of the shared MsgTipMgr, so it is set before the tip is added and
    // changed to the XM type after it. Tips added later by others therefore do not get the DS
    // type. An empty list leaves it untouched.
    tips.setCommonFloatType(MsgTipMgr.COMMON_FLOAT_TYPE_DS);
    // Both bag sources use the item tip. A source that matches none of these branches is passed on
    // as the aux type, along with the quality, which is 1 if the record has none.
    if (equipSrc === Src.EquipSrc_Item || equipSrc === Src.EquipSrc_OtherBag) tips.addItemTip(itemId, count);
    else if (equipSrc === Src.EquipSrc_Role) tips.addEquipTip(itemId, count, quality);
    else if (equipSrc === Src.EquipSrc_God) tips.addGodEquipTip(itemId, count);
    else tips.addAuxEquipTip(equipSrc, itemId, count, quality);
    tips.setCommonFloatType(MsgTipMgr.COMMON_FLOAT_TYPE_XM);
  }
}
