/*
 * Builds the pages of the fireworks, wish and treasure rankings on one base page. That base asks
 * for standings, row ids and rewards, which the classes here answer from the race's manager and
 * table. Fireworks and wishes share a class because their requests and managers are alike.
 * Treasure stands apart with its own manager, skin and request. Opening the whole ranking, going
 * to the activity itself and wording the own result are left to each page.
 */
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import type { RewardList } from '../../../common/item/records';
import { RankBetterCfg } from '../../../common/rank/RankBetterCfg';
import { fontTag } from '../../../common/uiRichText';
import * as Activity from '../../../ids/activities';
import { LocalMsg_RankRefresh } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { Panel_CelebrateRankDetailUI, Panel_TreasureRankDetailUI, Panel_WishRankDetailUI } from '../../../ids/panels';
import { RankType_XiyouXunbao } from '../../../ids/rankTypes';
import { Skip_TreasureRankUp } from '../../../ids/skips';
import { planOf } from '../../base/ActivityTimes';
import type { TabData } from '../../base/activityTabs';
import { FWActivityUtil } from '../../base/FWActivityUtil';
import type { NationalRankMgr } from '../../base/NationalRankMgr';
import { needOfPlace, type RankRewardItem } from '../../base/RankRewardItem';
import { type Band, type Standings, SubRankBaseUI } from '../../kaifu/rank/SubRankBaseUI';
import { CelebrateRankMgr } from './CelebrateRankMgr';
import { CelebrateRankItem_IR, TreasureRankItem_IR, WishRankItem_IR } from './raceItems';
import type { ToldRaceTable } from './RaceTable';
import { CelebrateRankCfg, TreasureRankCfg, WishRankCfg } from './raceTables';
import { TreasureRankMgr } from './TreasureRankMgr';
import { VALUE_COLOR } from './values';
import { WishRankMgr } from './WishRankMgr';

/** Who did something most often during a festival. */
abstract class FestivalRacePage extends SubRankBaseUI<TabData | void> {
  readonly rankType = 0;
  protected abstract readonly cfg: ToldRaceTable;
  protected abstract readonly mgr: NationalRankMgr;
  protected abstract readonly ask: typeof Net.NetMsg_FESTIVALRANK_ViewCelebrationRank | typeof Net.NetMsg_FESTIVALRANK_ViewWishRank;

  override get pskinName(): string {
    return 'subCelebrateRankUISkin';
  }
  /**
   * Put together on each read, so a refresh after a reply sees the manager's new values. The own
   * value is the times, not the score.
   */
  protected override get standings(): Standings {
    const { mgr } = this;
    return { rows: mgr.getRankMetadata(), leader: mgr.getFirstUserInfo(), own: [mgr.getSelfRank(), mgr.getSelfTimes()] };
  }
  protected getReward(id: number): RewardList {
    return this.cfg.getReward(id);
  }
  /**
   * Leaves out the row that covers place 1, which getFirstId supplies for the separate display of
   * the winner.
   */
  protected getAllIds(): readonly number[] {
    return this.cfg.getAllIds(this.activityId);
  }
  /**
   * The table gives row 1 when none covers the first place, so there is an id to draw in any case.
   */
  protected getFirstId(): number {
    return this.cfg.getIdByRank(1, this.activityId);
  }
  protected override getFirstTip(): string {
    return this.cfg.getDesc(this.getFirstId(), this.activityId);
  }

  /**
   * Sent without a callback, because the handler registered for the same message redraws the page
   * when the answer comes.
   */
  protected override reqRankInfo(): void {
    this.requestMsg(this.ask, undefined);
  }
  /** The places come with the own one. */
  protected override reqSelfRankInfo(): void {}
  /** Also hears the answers that the list with the whole ranking asks for. */
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(this.ask, () => this.refresh());
  }
  protected override regLocalMsgHdlrs(): void {
    super.regLocalMsgHdlrs();
    // Only a visible page asks again, which spares requests for hidden tabs.
    this.addLocalMsgListener(LocalMsg_RankRefresh, () => this.shown && this.reqRankInfo());
  }
}

/** Who spends most on fireworks. */
export class SubCelebrationRankUI extends FestivalRacePage {
  /**
   * The page may be made without tab data, and then stands for the festival's activity.
   */
  readonly activityId = this.data?.activityId || Activity.Activity_FestivalCelebrationRank;
  protected override readonly detailPanel = Panel_CelebrateRankDetailUI;
  protected readonly cfg = CelebrateRankCfg.ins();
  protected readonly mgr = CelebrateRankMgr.ins();
  protected readonly ask = Net.NetMsg_FESTIVALRANK_ViewCelebrationRank;

  protected goUp(): void {
    FWActivityUtil.openUI(Activity.Activity_FestivalFireworksCelebration, Activity.Activity_WonderfulFireworksCelebration);
  }
  protected getItemRender(): typeof CelebrateRankItem_IR {
    return CelebrateRankItem_IR;
  }
  protected override getOwnText(gold: number): string {
    // The plan is part of the text key, so each plan needs a text of its own: plan 2 reads
    // national_carnival_rank_self_count2.
    return StrUtil.ins().getParamStr(`national_carnival_rank_self_count${this.cfg.getRankPlan(this.activityId)}`, gold);
  }
}

/** Who makes most wishes. */
export class SubWishRankUI extends FestivalRacePage {
  readonly activityId = this.data?.activityId || Activity.Activity_FestivalWishRank;
  protected override readonly detailPanel = Panel_WishRankDetailUI;
  protected readonly cfg = WishRankCfg.ins();
  protected readonly mgr = WishRankMgr.ins();
  protected readonly ask = Net.NetMsg_FESTIVALRANK_ViewWishRank;

  protected override initGoUpLabel(): void {
    // The wording follows the plan of the activity, unlike the treasure page with its one fixed
    // text.
    this.goUpLabel.text = this.cfg.getGoUpStrByPlanId(planOf(this.activityId));
  }
  protected goUp(): void {
    FWActivityUtil.openUI(Activity.Activity_FestivalWishTree, Activity.Activity_WonderfulWishTree);
  }
  protected getItemRender(): typeof WishRankItem_IR {
    return WishRankItem_IR;
  }
  protected override getOwnText(wishes: number): string {
    return `${SN.GS('cishu')}：${wishes}`;
  }
}

/** Who draws most from the rare treasure. */
export class SubTreasureRankUI extends SubRankBaseUI<TabData | void> {
  readonly rankType = RankType_XiyouXunbao;
  /**
   * The manager picks the activity that runs, so the page works in either of its two tabs without
   * reading their data.
   */
  readonly activityId = TreasureRankMgr.ins().getActivityId();
  protected override readonly detailPanel = Panel_TreasureRankDetailUI;
  private readonly cfg = TreasureRankCfg.ins();

  override get pskinName(): string {
    return 'subTreasureRankUISkin';
  }
  protected override get standings(): Standings {
    const mgr = TreasureRankMgr.ins();
    return { rows: mgr.getRankMetadata(), leader: mgr.getFirstUserInfo(), own: [mgr.getSelfRank(), mgr.getSelfParam1()] };
  }
  protected override initGoUpLabel(): void {
    this.goUpLabel.text = SN.GS('go_to_xiyoutreasure');
  }
  protected goUp(): void {
    SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_TreasureRankUp);
  }
  protected getItemRender(): new () => RankRewardItem<Band> {
    return TreasureRankItem_IR;
  }
  protected getReward(id: number): RewardList {
    return this.cfg.getReward(id);
  }
  /**
   * Unlike the tables of the other races, this one is asked without an activity id.
   */
  protected getAllIds(): readonly number[] {
    return this.cfg.getAllIds();
  }
  protected getFirstId(): number {
    return this.cfg.getFirstId();
  }
  /**
   * There is no ready description in this table, so the tip is put together from the place, the
   * name of the ranking and the required value with its unit.
   */
  protected override getFirstTip(): string {
    const better = RankBetterCfg.ins();
    return needOfPlace(1, better.getTypeName(this.rankType), this.cfg.getRankFc(1) + better.getUnit(this.rankType));
  }
  protected override getOwnText(draws: number): string {
    // Only the words before the number are coloured. The draws are added after the tag and keep
    // the label's own colour.
    return fontTag(VALUE_COLOR, `${SN.GS('dangqian')}${RankBetterCfg.ins().getTypeName(this.rankType)}: `) + draws;
  }

  protected override reqRankInfo(): void {
    // Redraws through the callback, as this page registers no handler for the ranking message
    // itself.
    this.requestMsg(Net.NetMsg_WONDERFULACTIVITY_WonderfulViewTreasureRank, undefined, () => this.refresh());
  }
  /**
   * The own rank and draws come in the same answer as the places, so there is no smaller request
   * to send.
   */
  protected override reqSelfRankInfo(): void {
    this.reqRankInfo();
  }
  protected override regNetMsgHdlrs(): void {
    // An award means that draws were made, and these can move both the own place and those of
    // others.
    this.addNetMsgHdlr(Net.NetMsg_ACTIVITY_onTreasureAward, () => {
      this.reqRankInfo();
      this.reqSelfRankInfo();
    });
  }
}
