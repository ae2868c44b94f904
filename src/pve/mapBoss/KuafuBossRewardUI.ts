import { type EventResult, EventResultUI, toRewards } from '../../common/event/EventResultUI';
import type { Messages } from '../../ids/messages';

/** The boss of all servers has fallen or gone: who was the best, and what the role and its guild have won. */
export class KuafuBossRewardUI extends EventResultUI<{ kfboss_end_nty: Messages['KFBossEndNty'] }> {
  override readonly pskinName = 'kuafuBossRewardUISkin';

  protected result(): EventResult {
    const { personalRewards, guildRewards, ...best } = this.data.kfboss_end_nty;
    return { best, rewards: [toRewards(personalRewards), toRewards(guildRewards)] };
  }
}
