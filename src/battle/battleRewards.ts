import { GlobalUtil } from '../common/GlobalUtil';
import { BagCfg } from '../common/item/BagCfg';
import * as Type from '../common/item/itemTypes';
import type { TypedReward } from '../common/item/records';
import { AttrType_GuildContribute, AttrType_XianYu } from '../ids/attrTypes';
import type { GainReward } from '../role/GainReward';

/** What a battle gave, in the order in which result panels show it. */
export function BattleReward2RewardList(reward: GainReward): TypedReward[] {
  const amount = (type: number, count = 0, itemId = (): number => 0): TypedReward[] =>
    count > 0 ? [{ type, data: { itemId: itemId(), count } }] : [];
  const global = (key: string) => (): number => GlobalUtil.ins().getValue(key);
  const of = (attrType: number) => (): number => BagCfg.ins().getItemIdByType(attrType);
  const list = (type: number, items: readonly TypedReward['data'][] = []): TypedReward[] => items.map((data) => ({ type, data }));
  return [
    ...amount(Type.Reward_Exp, reward.exp, global('exp_item_id')),
    ...amount(Type.Reward_Coin, reward.coin, global('coin_item_id')),
    ...amount(Type.Reward_Gold, reward.gold, global('gold_item_id')),
    ...amount(Type.Reward_GoldBind, reward.goldBind, global('goldbind_item_id')),
    ...amount(Type.Reward_GuildContribute, reward.guildContribute, of(AttrType_GuildContribute)),
    ...(reward.attr_type_reward ?? []).map(({ attr_type, attr_val }) => {
      const xianyu = attr_type === AttrType_XianYu;
      const itemId = xianyu ? global('xianyu_point_item_id') : of(attr_type);
      return { type: xianyu ? Type.Reward_XianYu : Type.Reward_Item, data: { itemId: itemId(), count: attr_val } };
    }),
    ...list(Type.Reward_Item, reward.itemlist),
    ...list(Type.Reward_Equip, reward.equiplist),
    ...list(Type.Reward_AuxEquip, reward.auxequiplist),
    ...list(Type.Reward_GodEquip, reward.godequiplist),
  ];
}
