/*
 * Shows the ranking of the couples with the time left to submit score. The panel asks the server
 * once it is set up, and KuafuMarryUtil turns the reply into a full list of places, in which an id
 * of 0 marks a vacant one. The row classes build on each other: the base row writes names and
 * score, and the longer row adds the rewards of the place. The bridge panel uses the base row too.
 */
import { NetTimer } from '../../app/NetTimer';
import { SN } from '../../boot/SN';
import { rewardStrip } from '../../common/item/rewardStrip';
import { CommonRewardItem1_IR_PARTICLE } from '../../common/item/rewardCells';
import { serverName } from '../../common/rank/person';
import { RankListUI } from '../../common/rank/RankListUI';
import { CommonRankItem_IR } from '../../common/record/CommonRankItem_IR';
import { toCountDownTimeStr_DHMORHMS } from '../../common/timeTexts';
import { GREEN_COLOR1_STR, rankColor } from '../../common/uiColors';
import { fontTag } from '../../common/uiRichText';
import { NetMsg_KUAFUMARRY_VieMarryRank } from '../../ids/netMessages';
import type { Label, Scroller } from '../../platform/ui/controls';
import { KuafuMarryCfg } from './KuafuMarryCfg';
import { KuafuMarryMgr } from './KuafuMarryMgr';
import { type KuafuMarryRankRow, KuafuMarryUtil } from './KuafuMarryUtil';

const MAX_RANK = 100;

/** The couples by their score, and what their places win. */
export class KuafuMarryRankUI extends RankListUI {
  readonly pskinName = 'kuafuMarryRankUISkin';
  declare timeLabel: Label;

  protected override initCommon(): void {
    super.initCommon();
    this.showRanking({
      ask: NetMsg_KUAFUMARRY_VieMarryRank,
      rows: (reply) => KuafuMarryUtil.getRankDatas(reply, MAX_RANK),
      own: ({ myRank, myScore }) => [myRank, myScore],
      place: { to: MAX_RANK },
      ir: KuafuMarryRankItem_IR,
      irsn: 'kuafu_marry_rank_item02',
    });
    // Fills the label at once; otherwise it would stay empty until the first tick of update_1s.
    this.showTime();
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.showTime();
  }
  private showTime(): void {
    const left = toCountDownTimeStr_DHMORHMS(KuafuMarryMgr.ins().getSubmitEndTime() - NetTimer.ins().getServerTime());
    this.timeLabel.htmlText = `${SN.GS('common_rank_end_time')}：${fontTag(GREEN_COLOR1_STR, left)}`;
  }
}

/** Both names of a couple; a vacant place tells its least score. */
export class KuafuMarryBaseRankItem_IR extends CommonRankItem_IR<KuafuMarryRankRow> {
  declare nameLabel2: Label;
  private nameY?: number;

  override dataChanged(): void {
    super.dataChanged();
    const { id, rank, name2 } = this.data;
    // The height from the skin is kept once, because a row can be given new data and a shift
    // measured from the current height would add up. With the names at 10 and 30, a vacant place
    // moves its single line to 10 + (30 - 10) / 2 = 20, and a taken one goes back to 10.
    this.nameY ??= this.nameLabel.y;
    this.nameLabel.y = this.nameY + (id ? 0 : (this.nameLabel2.y - this.nameY) / 2);
    this.nameLabel2.text = id ? serverName(name2, id) : '';
    this.nameLabel2.textColor = rankColor(rank);
    // Comes after super.dataChanged, so this text stands whatever the base row wrote there.
    if (!id) this.scoreLabel.text = KuafuMarryCfg.ins().getRankScore(rank) + SN.GS('fen') + SN.GS('common_rank_cond');
  }
}
export class KuafuMarryRankItem_IR extends KuafuMarryBaseRankItem_IR {
  declare rewardScroller: Scroller;

  override dataChanged(): void {
    super.dataChanged();
    const rewards = KuafuMarryCfg.ins().getRankReward(this.data.rank);
    const cells = rewards.map((data) => ({ data, reward_effect: 0, reward_effect_scale: 1 }));
    rewardStrip(this.rewardScroller, cells, { irsn: 'reward_rareitem02', gap: 6, ir: CommonRewardItem1_IR_PARTICLE });
  }
}
