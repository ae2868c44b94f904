/*
 * Fills the common race page for whichever growth activity is running, with rewards and places
 * from `UpRankCfg`. The page takes the activity's number once, when it is created, and derives
 * from it the ranking, the reward rows and the way to the growth line. Standings come through the
 * base class from the server's ranking, but the player's own stage is worked out locally, so it
 * can be rewritten as soon as an upgrade is reported.
 */
import { SN } from '../../../boot/SN';
import { fillWords } from '../../../common/fillMarkup';
import { BagCfg } from '../../../common/item/BagCfg';
import type { RewardList } from '../../../common/item/records';
import * as Activity from '../../../ids/activities';
import { NetMsg_AUX_onUpgrade } from '../../../ids/netMessages';
import { Panel_UpRankRankUI } from '../../../ids/panels';
import * as Rank from '../../../ids/rankTypes';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { RankRewardItem } from '../../base/RankRewardItem';
import { goToLineOf, lineOf } from '../growthRoutes';
import { stageOf } from '../targets/upLines';
import { type Band, SubRankBaseUI } from './SubRankBaseUI';
import { UpRankCfg } from './UpRankCfg';

/** The ranking that each race goes by. */
const rankings: Readonly<Record<number, number>> = {
  [Activity.Activity_KaifuUpRankMount]: Rank.RankType_Mount,
  [Activity.Activity_KaifuUpRankJingling]: Rank.RankType_Jingling,
  [Activity.Activity_KaifuUpRankShenbing]: Rank.RankType_Shenbing,
  [Activity.Activity_KaifuUpRankWing]: Rank.RankType_Wing,
  [Activity.Activity_KaifuUpRankTongling]: Rank.RankType_Tongling,
  [Activity.Activity_KaifuUpRankXianwei]: Rank.RankType_Xianwei,
  [Activity.Activity_KaifuUpRankFazhen]: Rank.RankType_Fazhen,
  [Activity.Activity_KaifuUpRankShouhun]: Rank.RankType_Shouhun,
};
const running = (): number => KaifuActivityMgr.ins().getUpRankId();

/** What some places win, and what they win besides from a stage on. */
export class UpRankItem_IR extends RankRewardItem<Band> {
  /**
   * Looked up when the row is created and fixed from then on; 0 if the running activity has no
   * entry in `rankings`.
   */
  protected override readonly rankType = rankings[running()] ?? 0;
  protected getReward(id: number): RewardList {
    return UpRankCfg.ins().getReward(id);
  }
  protected getRanking(id: number): readonly [from: number, to: number] {
    // A missing bound becomes 0, so the base class gets a full pair.
    const [from = 0, to = 0] = UpRankCfg.ins().getRanking(id);
    return [from, to];
  }
  protected override getFcStr(): string {
    return SN.GS('up_rank_stage');
  }
  protected override getTip(band: Parameters<RankRewardItem['getTip']>[0]): string {
    return super.getTip(band) + extraText(this.data.id);
  }
}
/**
 * Rewards [[5, 2], [7, 1]] are joined as the name of item 5 with ×2, then that of item 7 with ×1,
 * and put into the sentence with the stage. With no extra reward the joined text is '', which is
 * returned as it is, so callers can append the result unchecked.
 */
function extraText(id: number): string {
  const extra = UpRankCfg.ins().getExtraReward(id);
  const items = extra.map(([itemId = 0, count = 0]) => `${BagCfg.ins().getItemName(itemId)}×${count}`).join('、');
  return items && fillWords(SN.GS('up_rank_extra'), { STAGE: UpRankCfg.ins().getStage(id), ITEMS: items });
}

/** The race for the stages of a growth line; one runs at a time. */
export class SubUpRankUI extends SubRankBaseUI {
  readonly activityId = running();
  /**
   * Has to stand below `activityId`: fields are initialised in order, and this one reads it.
   */
  readonly rankType = rankings[this.activityId] ?? 0;
  protected override readonly detailPanel = Panel_UpRankRankUI;

  protected goUp(): void {
    goToLineOf(this.activityId);
  }
  protected getItemRender(): typeof UpRankItem_IR {
    return UpRankItem_IR;
  }
  protected getReward(id: number): RewardList {
    return UpRankCfg.ins().getReward(id);
  }
  protected getAllIds(): readonly number[] {
    return UpRankCfg.ins().getAllIds(this.activityId);
  }
  /**
   * When the table has no row for place 1, the base class empties the first reward list and the
   * tip below goes without its extra part.
   */
  protected getFirstId(): number | undefined {
    return UpRankCfg.ins().getId(this.activityId, 1);
  }
  protected override getFirstTip(): string {
    const first = this.getFirstId();
    return super.getFirstTip() + (first === undefined ? '' : extraText(first));
  }
  /** The fighting capacity is hidden, since the race goes by stages. */
  protected override isFcCompVisible(): boolean {
    return false;
  }
  /** The stage that the player has now; the ranking takes a while to hear of it. */
  protected override getOwnText(): string {
    return super.getOwnText(stageOf(lineOf(this.activityId))) + SN.GS('jie');
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    // Rewrites only the player's own labels and sends no request; the place shown is still the
    // last one received, until the base class asks again.
    this.addNetMsgHdlr(NetMsg_AUX_onUpgrade, () => this.refreshSelf());
  }
}
