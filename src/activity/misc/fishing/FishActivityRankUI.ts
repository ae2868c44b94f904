/*
 * Shows the fishing ranking with rewards, the player's own place and the time left. The panel asks
 * the server for the ranking, the reply is stored in FishMgr by the message handler, and the list
 * reads it from there. Places without an angler are filled with vacant rows, so that their rewards
 * can be seen too.
 */
import { SN } from '../../../boot/SN';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { paintPlace, type PlaceColors } from '../../../common/rank/place';
import { RankListUI, withVacant } from '../../../common/rank/RankListUI';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import type { Messages } from '../../../ids/messages';
import { NetMsg_FISHACTIVITY_ViewFishingActivityRank } from '../../../ids/netMessages';
import { type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { FishCfg } from './FishCfg';
import { FishMgr } from './FishMgr';
import { FishUtil } from './FishUtil';

type RankRow = Messages['FishingScoreRankInfo'];
const PLACES = 20;
const COLORS: PlaceColors = [0xe60404, 0xfa01fd, 0x0188b5, 0x884803];

export class FishActivityRankItem_IR extends ItemRenderer<RankRow> {
  declare bgImg: Image;
  declare rankImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare scoreLabel: Label;
  declare rewardScroller: Scroller;

  /**
   * Draws a row from its data alone. The reward depends only on the rank, so a vacant row needs no
   * special case.
   */
  override dataChanged(): void {
    const { name, rank, score } = this.data;
    paintPlace(this, rank, { colors: COLORS });
    this.nameLabel.text = name;
    this.scoreLabel.text = SN.GS('fish_score') + score;
    rewardStrip(this.rewardScroller, FishCfg.ins().getRankReward(rank), { irsn: 'resource/custom_skins/item/reward_item39.exml', gap: 6 });
  }
}

/** The best anglers of this week, and what their places win. */
export class FishActivityRankUI extends RankListUI {
  readonly pskinName = 'fishActivityRankUISkin';
  declare timeTickLabel: Label;

  protected override initCommon(): void {
    super.initCommon();
    // Has the same shape as a row from the server, with a placeholder name and score 0. If seven
    // anglers are ranked, places 8 to 20 are made here.
    const vacant = (rank: number): RankRow => ({ name: SN.GS('rank_xuweiyidai'), rank, score: 0 });
    this.showRanking({
      ask: NetMsg_FISHACTIVITY_ViewFishingActivityRank,
      // A function, because the ranking is not there yet when the panel is set up; it has to be
      // read anew after the reply.
      rows: () => withVacant(FishMgr.ins().getRankInfo(), PLACES, vacant),
      own: () => [FishMgr.ins().getSelfRank(), FishMgr.ins().getScore()],
      place: { to: Infinity },
      ir: FishActivityRankItem_IR,
      irsn: 'fish_activity_rank_item',
    });
    // FishUtil.getRankEndTime is passed on without its owner, so it must not rely on this. Seconds
    // are rounded down: 59.9 shows as 59.
    this.countdown(this.timeTickLabel, FishUtil.getRankEndTime, (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)));
  }
}
