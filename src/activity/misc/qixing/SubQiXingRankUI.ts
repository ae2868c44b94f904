/*
 * Shows a ranking by number of draws, with its rows, rewards and limits taken from the table of
 * the activity's plan. The base class builds the page and calls the overrides here for texts, ids
 * and rewards; the item class does the same for a single row. The player's own count comes from
 * the manager of the star game, so a push of that game makes the page ask for the ranking again.
 */
import { SN } from '../../../boot/SN';
import type { RewardList } from '../../../common/item/records';
import { Activity_KaifuQiXingRank } from '../../../ids/activities';
import { LocalMsg_QIXingLZ_SwitchTab } from '../../../ids/localMessages';
import { NetMsg_KAIFUACTIVITY_onQiXingLZNty } from '../../../ids/netMessages';
import { Panel_ShenqiRankDetailedUI } from '../../../ids/panels';
import { RankType_QiXing } from '../../../ids/rankTypes';
import { act } from '../../base/act';
import type { TabData } from '../../base/activityTabs';
import { needOfPlace, RankRewardItem } from '../../base/RankRewardItem';
import { type Band, SubRankBaseUI } from '../../kaifu/rank/SubRankBaseUI';
import { Tab_QiXingLZ } from './qixingTabs';
import { SubQiXingLZMgr } from './SubQiXingLZMgr';
import { SubQiXingRankCfg } from './SubQiXingRankCfg';

export class QiXingLZRankItem_IR extends RankRewardItem<Band> {
  protected override readonly rankType = RankType_QiXing;

  protected getReward(id: number): RewardList {
    return SubQiXingRankCfg.ins().getRankReward(id);
  }
  protected getRanking(id: number): readonly [from: number, to: number] {
    return SubQiXingRankCfg.ins().getRanking(id);
  }
  protected override getFcStr(): string {
    return SN.GS('cishu');
  }
  protected override getTypeName(): string {
    return SN.GS('qixinglz_rank_typename');
  }
  /**
   * The rank type plays no part, since the item serves this race alone; the value is the number of
   * draws that the place calls for.
   */
  protected override getRankVal(_rankType: number, place: number): string {
    return String(SubQiXingRankCfg.ins().getRankLimit(place));
  }
  protected override getRankUnit(): string {
    return SN.GS('ci');
  }
}

/** The race for who draws most often in the game of the seven stars. */
export class SubQiXingRankUI extends SubRankBaseUI<TabData> {
  readonly rankType = RankType_QiXing;
  readonly activityId = Activity_KaifuQiXingRank;
  protected override readonly detailPanel = Panel_ShenqiRankDetailedUI;

  override get pskinName(): string {
    return 'subQiXingRankUISkin';
  }
  /**
   * Falls back to plan 1 when the activity reports 0, so that the page still finds rows to show.
   */
  private get plan(): number {
    return act(this.activityId).plan() || 1;
  }
  protected override get detailData(): { rankType: number; typeDesc: string } {
    return { rankType: this.rankType, typeDesc: SN.GS('cishu') };
  }
  protected override initGoUpLabel(): void {
    this.goUpLabel.text = SN.GS('n_goto_qixinglianzhu');
  }
  /**
   * Sends the player to the dial, which is another tab of the same hub; a local message switches
   * it, and no second panel is opened.
   */
  protected goUp(): void {
    SN.DLM(LocalMsg_QIXingLZ_SwitchTab, { tabType: Tab_QiXingLZ });
  }
  protected getItemRender(): new () => QiXingLZRankItem_IR {
    return QiXingLZRankItem_IR;
  }
  protected getReward(id: number): RewardList {
    return SubQiXingRankCfg.ins().getRankReward(id);
  }
  /**
   * Leaves out the row of the first place, which getFirstId supplies; a row counts as that one if
   * its band runs from 1 to 1.
   */
  protected getAllIds(): readonly number[] {
    return SubQiXingRankCfg.ins().getAllIds(this.plan);
  }
  protected getFirstId(): number | undefined {
    return SubQiXingRankCfg.ins().getFirstId(this.plan);
  }
  protected override isFcCompVisible(): boolean {
    return false;
  }
  protected override getFirstTip(): string {
    // The limit is a number and the unit a text, so the sum joins them: 200 draws become 200
    // followed by the unit.
    return needOfPlace(1, SN.GS('qixinglz_rank_typename'), SubQiXingRankCfg.ins().getRankLimit(1) + SN.GS('ci'));
  }
  protected override getOwnText(): string {
    const name = `<font color='#A73204'>${SN.GS('dangqian')}${SN.GS('qixinglz_rank_typename')}: </font>`;
    return name + SubQiXingLZMgr.ins().getTotalLotteryCnt();
  }
  /**
   * Each push may mean new draws, which can move the player's place as well as the list, so both
   * are asked for.
   */
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(NetMsg_KAIFUACTIVITY_onQiXingLZNty, () => {
      if (!this.shown) return; // its tab asks when it is opened again
      this.reqRankInfo();
      this.reqSelfRankInfo();
    });
  }
  override onSubTabIn(): void {
    // The tab can be entered before its skin is ready, and the requests are then left out.
    if (!this.skinComplete) return;
    this.reqRankInfo();
    this.reqSelfRankInfo();
  }
}
