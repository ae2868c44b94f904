import { GlobalUtil } from '../common/GlobalUtil';
import { BagCfg } from '../common/item/BagCfg';
import { Reward_AuxEquip, Reward_Equip, Reward_GodEquip, Reward_Item } from '../common/item/itemTypes';
import type { TypedReward } from '../common/item/records';
import { AttrType_GuildContribute, AttrType_XianYu } from '../ids/attrTypes';
import type { GainReward } from '../role/GainReward';

/** Beside those of `itemTypes`, which the result panels' cells draw. */
const Reward_GuildContribute = 9;
const Reward_XianYu = 10;

/** What a battle gave, in the order in which result panels show it. */
export function BattleReward2RewardList(reward: GainReward): TypedReward[] {
  const amount = (type: number, count = 0, itemId = (): number => 0): TypedReward[] =>
    count > 0 ? [{ type, data: { itemId: itemId(), count } }] : [];
  const global = (key: string) => (): number => GlobalUtil.ins().getValue(key);
  const of = (attrType: number) => (): number => BagCfg.ins().getItemIdByType(attrType);
  const list = (type: number, items: readonly TypedReward['data'][] = []): TypedReward[] => items.map((data) => ({ type, data }));
  return [
    ...amount(1, reward.exp, global('exp_item_id')),
    ...amount(2, reward.coin, global('coin_item_id')),
    ...amount(3, reward.gold, global('gold_item_id')),
    ...amount(4, reward.goldBind, global('goldbind_item_id')),
    ...amount(Reward_GuildContribute, reward.guildContribute, of(AttrType_GuildContribute)),
    ...(reward.attr_type_reward ?? []).map(({ attr_type, attr_val }) => {
      const xianyu = attr_type === AttrType_XianYu;
      const itemId = xianyu ? global('xianyu_point_item_id') : of(attr_type);
      return { type: xianyu ? Reward_XianYu : Reward_Item, data: { itemId: itemId(), count: attr_val } };
    }),
    ...list(Reward_Item, reward.itemlist),
    ...list(Reward_Equip, reward.equiplist),
    ...list(Reward_AuxEquip, reward.auxequiplist),
    ...list(Reward_GodEquip, reward.godequiplist),
  ];
}
