/*
 * Page with the rewards for the best arena place. The rows and their claims come from
 * hefuArenaRank, and the score strip and the link to the rules from HefuScorePage; this class adds
 * the label with the player's place.
 */
import { SN } from '../../boot/SN';
import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import { Activity_HefuArenaRank } from '../../ids/activities';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_HEFUACTIVITY_onHefuArenaRankNty } from '../../ids/netMessages';
import type { Label } from '../../platform/ui/controls';
import { hefuArenaRank } from './arenaRank';
import { HefuActivityMgr } from './HefuActivityMgr';
import { HefuScorePage } from './HefuGoalPage';

export class HefuArenaRankItem_IR extends ClaimRow_IR {}

/** Rewards for the best place in the arena. */
export class SubHefuArenaRankUI extends HefuScorePage {
  declare rankLabel: Label;
  protected readonly look = { skin: 'subHefuArenaRankUISkin', row: HefuArenaRankItem_IR, rowSkin: 'hefu_arenarank_item01' };
  protected readonly activityId = Activity_HefuArenaRank;
  protected readonly line = hefuArenaRank;
  protected readonly rulesKey = 'hefu_arena_rank_desc';
  /**
   * The page depends on two things: which rewards are taken and the best place, which has a
   * message of its own.
   */
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_ActivityGet, NetMsg_HEFUACTIVITY_onHefuArenaRankNty];

  protected override refresh(): void {
    super.refresh();
    const place = HefuActivityMgr.ins().getMaxArenaRank();
    // Place 0 means none yet, so it is told in words rather than as a number.
    this.rankLabel.text = place ? place + SN.GS('ming') : SN.GS('rank_out_of_rank');
  }
}
