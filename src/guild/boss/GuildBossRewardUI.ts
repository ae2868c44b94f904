import { type EventResult, EventResultUI, toRewards } from '../../common/event/EventResultUI';
import type { StripLook } from '../../common/item/rewardStrip';
import type { Messages } from '../../ids/messages';
import { GuildBossCfg } from './GuildBossCfg';

/** The guild boss has fallen or gone: who was the best, and what the role has won. */
export class GuildBossRewardUI extends EventResultUI<{ guildboss_end_nty: Messages['GuildBossEndNty'] }> {
  override readonly pskinName = 'guildBossRewardUISkin';
  protected override readonly strip: StripLook = { irsn: 'reward_item01', gap: 10, centre: [5, 92, 10] };

  protected result(): EventResult {
    const { personalRewards, ...best } = this.data.guildboss_end_nty;
    return { best, rewards: [toRewards(personalRewards), GuildBossCfg.ins().getAttendReward()] };
  }
}
