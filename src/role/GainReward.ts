import { PbUtil } from '../boot/PbUtil';
import { BagCfg } from '../common/item/BagCfg';
import { MsgTipMgr } from '../common/tip/MsgTipMgr';
import * as Attr from '../ids/attrTypes';
import type { Messages } from '../ids/messages';

type Notice = Messages['GainTipsNty'];
type ItemRecord = Messages['ItemRecord'];

/** What the player has gained, as result panels list it and tips show it. */
export interface GainReward {
  exp?: number;
  coin?: number;
  gold?: number;
  goldBind?: number;
  guildContribute?: number;
  attr_type_reward: { attr_type: number; attr_val: number }[];
  itemlist: ItemRecord[];
  equiplist: ItemRecord[];
  auxequiplist: ItemRecord[];
  godequiplist: ItemRecord[];
  extraKvs: Record<number, number>;
}

const named: Readonly<Record<number, 'exp' | 'coin' | 'gold' | 'goldBind' | 'guildContribute'>> = {
  [Attr.AttrType_Exp]: 'exp',
  [Attr.AttrType_Coin]: 'coin',
  [Attr.AttrType_Gold]: 'gold',
  [Attr.AttrType_GoldBind]: 'goldBind',
  [Attr.AttrType_GuildContribute]: 'guildContribute',
};
/** The point currencies and guild materials that count as a gain; other keys of a notice are dropped. */
const points = new Set([
  Attr.AttrType_ArenaPoints,
  Attr.AttrType_BuddyPoints,
  Attr.AttrType_TeacherPoints,
  Attr.AttrType_GuildGinsengFruit,
  Attr.AttrType_GuildPeach,
  Attr.AttrType_GuildZhuGuo,
  Attr.AttrType_GuildGodStone,
  Attr.AttrType_GuildFineIron,
  Attr.AttrType_GuildCrystal,
  Attr.AttrType_HeavenPoints,
  Attr.AttrType_DemonPoints,
  Attr.AttrType_MysteryShopPoints,
  Attr.AttrType_TreasurePoints,
  Attr.AttrType_XianYu,
  Attr.AttrType_XiuluoPoints,
  Attr.AttrType_ShenyinDialPoints,
  Attr.AttrType_YuanzhengPoints,
  Attr.AttrType_LingshiPoints,
  Attr.AttrType_FlyPoints,
  Attr.AttrType_AdventurePoints,
  Attr.AttrType_HappyConsumePoints,
  Attr.AttrType_StrongestTeamPoints,
  Attr.AttrType_YaoshenPoints,
  Attr.AttrType_OverLordPoints,
  Attr.AttrType_FaxiangPoints,
  Attr.AttrType_XingjunPoints,
  Attr.AttrType_XiantongPoints,
  Attr.AttrType_TianxianPoints,
  Attr.AttrType_HaoliPoints,
  Attr.AttrType_JiuzhouPoints,
  Attr.AttrType_AffectionPoints,
]);

export function GainTipsNty2Reward(notice: Notice): GainReward {
  const reward: GainReward = {
    attr_type_reward: [],
    itemlist: notice.itemlist,
    equiplist: notice.equiplist,
    auxequiplist: notice.auxEquiplist,
    godequiplist: notice.godEquiplist,
    extraKvs: PbUtil.KvArray2Dict(notice.extraKvs ?? []),
  };
  for (const { ck, cv } of notice.kvs ?? []) {
    if (named[ck]) reward[named[ck]] = cv;
    else if (points.has(ck)) reward.attr_type_reward.push({ attr_type: ck, attr_val: cv });
  }
  return reward;
}

/** A burst of tips, one for each thing gained. */
export function onNotifyReward({ reward }: { reward: Partial<GainReward> }): void {
  const tips = MsgTipMgr.ins();
  tips.setCommonFloatType(MsgTipMgr.COMMON_FLOAT_TYPE_DS);
  showCurrencies(reward);
  for (const { itemId, count } of reward.itemlist ?? []) tips.addItemTip(itemId, count);
  for (const { itemId, count, quality } of reward.equiplist ?? []) tips.addEquipTip(itemId, count, quality);
  for (const { equipSrc, itemId, count, quality } of reward.auxequiplist ?? []) tips.addAuxEquipTip(equipSrc, itemId, count, quality);
  for (const { itemId, count } of reward.godequiplist ?? []) tips.addGodEquipTip(itemId, count);
  for (const { attr_type, attr_val } of reward.attr_type_reward ?? []) tips.addAttrTypeTip(attr_type, attr_val);
  tips.setCommonFloatType(MsgTipMgr.COMMON_FLOAT_TYPE_XM);
}

function showCurrencies({ exp = 0, coin = 0, gold = 0, goldBind = 0, guildContribute = 0 }: Partial<GainReward>): void {
  const tips = MsgTipMgr.ins();
  if (exp > 0) tips.addExpTip(exp);
  if (coin > 0) tips.addCoinTip(coin);
  if (gold > 0) tips.addGoldTip(gold);
  if (goldBind > 0) tips.addGoldbindTip(goldBind);
  if (guildContribute > 0) tips.addItemTip(BagCfg.ins().getItemIdByType(Attr.AttrType_GuildContribute), guildContribute);
}
