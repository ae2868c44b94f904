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

/** pending: the currencies */
export function GainTipsNty2Reward(notice: Notice): GainReward {
  return {
    attr_type_reward: [],
    itemlist: notice.itemlist,
    equiplist: notice.equiplist,
    auxequiplist: notice.auxEquiplist,
    godequiplist: notice.godEquiplist,
    extraKvs: {},
  };
}

/** pending: the tips */
export function onNotifyReward(_record: { reward: GainReward }): void {}
