import { SN } from '../../boot/SN';
import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import type { GoalLine } from '../../common/claim/GoalLine';
import { underline } from '../../common/uiTouch';
import { Activity_HefuArenaRank } from '../../ids/activities';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_HEFUACTIVITY_onHefuArenaRankNty } from '../../ids/netMessages';
import { Panel_SysDescUI } from '../../ids/panels';
import type { Label } from '../../platform/ui/controls';
import { ClaimTab } from '../base/ClaimTab';
import { hefuArenaRank } from './arenaRank';
import { HefuActivityMgr } from './HefuActivityMgr';
import { HefuScoreStrip } from './HefuScoreStrip';

export class HefuArenaRankItem_IR extends ClaimRow_IR {}

/** Rewards for the best place in the arena. */
export class SubHefuArenaRankUI extends ClaimTab {
  declare descLabel: Label;
  declare scoreLabel: Label;
  declare rankLabel: Label;
  protected readonly line: GoalLine = hefuArenaRank;
  protected override readonly redrawsOn: readonly number[] = [NetMsg_ACTIVITY_ActivityGet, NetMsg_HEFUACTIVITY_onHefuArenaRankNty];

  protected get activityId(): number {
    return Activity_HefuArenaRank;
  }
  protected override getSkinName(): string {
    return 'subHefuArenaRankUISkin';
  }
  protected override getItemIR(): new () => HefuArenaRankItem_IR {
    return HefuArenaRankItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'hefu_arenarank_item01';
  }
  protected override initCommon(): void {
    super.initCommon();
    underline(this.descLabel);
    this.bindPanel(this.descLabel, Panel_SysDescUI, { key: 'hefu_arena_rank_desc' });
    new HefuScoreStrip(this, this.scoreLabel);
  }
  protected override refresh(): void {
    super.refresh();
    const place = HefuActivityMgr.ins().getMaxArenaRank();
    this.rankLabel.text = place ? place + SN.GS('ming') : SN.GS('rank_out_of_rank');
  }
}
