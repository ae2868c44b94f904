import { type EventResult, EventResultUI, toRewards } from '../../common/event/EventResultUI';
import { fillRole, serverName } from '../../common/rank/person';
import type { Messages } from '../../ids/messages';
import type { Image, Label } from '../../platform/ui/controls';

/** The boss of all servers has fallen or gone: who was the best, and what the role and its guild have won. */
export class KuafuBossRewardUI extends EventResultUI<{ kfboss_end_nty: Messages['KFBossEndNty'] }> {
  override readonly pskinName = 'kuafuBossRewardUISkin';
  declare headImg: Image;
  declare nameLabel: Label;
  declare guildLabel: Label;

  protected result(): EventResult {
    const { personalRewards, guildRewards } = this.data.kfboss_end_nty;
    return { rewards: [toRewards(personalRewards), toRewards(guildRewards)] };
  }
  protected override refresh(): void {
    super.refresh();
    const { top1Info, top1GuildName } = this.data.kfboss_end_nty;
    this.headImg.source = '';
    fillRole(this, top1Info ? { name: serverName(top1Info.name, top1Info.id), career: top1Info.career } : { name: '' });
    this.guildLabel.text = top1GuildName;
  }
}
