/*
 * Shows a race between servers whose subject is chosen by the plan of the activity: the plan gives
 * the ranking type, and the type decides the words, the button's target and whether the own value
 * is told. The ranking is asked for first, then the profile of whoever holds place 1, and the
 * answer to that redraws the panel. Both the panel and its rows read the places from
 * HefuActivityMgr and the rewards from StrongestFaxiangRankCfg, so they keep no copy of the
 * ranking; only the leader's profile is held here.
 */
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import type { RewardList } from '../../../common/item/records';
import { placeText } from '../../../common/rank/place';
import { RankBetterCfg } from '../../../common/rank/RankBetterCfg';
import { getFcValueStr, getValueStr } from '../../../common/uiFormat';
import { fontTag } from '../../../common/uiRichText';
import { Activity_WonderfulStrongestFaxiangRank } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { NetMsg_HEFUACTIVITY_CommonCrossRank, NetMsg_USERINFO_UserInfo } from '../../../ids/netMessages';
import { Panel_ActivityRankUI } from '../../../ids/panels';
import * as Rank from '../../../ids/rankTypes';
import * as Skip from '../../../ids/skips';
import type { Label } from '../../../platform/ui/controls';
import { hidePaid } from '../../../shop/paid';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { planOf } from '../../base/ActivityTimes';
import type { TabData } from '../../base/activityTabs';
import { type RankBand, RankBand_IR } from '../../base/RankBand_IR';
import { VALUE_COLOR } from '../../festival/rank/values';
import { HefuActivityMgr } from '../../hefu/HefuActivityMgr';
import { type Band, type Standings, SubRankBaseUI } from '../../kaifu/rank/SubRankBaseUI';
import { StrongestFaxiangRankCfg } from '../goals/StrongestFaxiangRankCfg';

/** The last place that counts as one. */
const LISTED = 50;
/**
 * Looked up at each use, so that loading this module does not yet build the table.
 */
const cfg = (): StrongestFaxiangRankCfg => StrongestFaxiangRankCfg.ins();
/** What a place needs in words: "第1名，且法相战力达到50000". */
const needOf = (id: number): string =>
  cfg().getDesc(id) + SN.GS('aux_and') + RankBetterCfg.ins().getTypeName(cfg().getType(id)) + SN.GS('aux_reach') + cfg().getCond(id);

/** What some places win, and who holds them. */
export class WonderfulFaxiangRankItem extends RankBand_IR<Band> {
  protected override readonly colon = ':';
  /**
   * One table row can cover a range of places; its two ends come from getRanking().
   */
  protected getBand(): RankBand {
    const { id } = this.data;
    const [from, to] = cfg().getRanking(id);
    return { from, to, desc: cfg().getDesc(id), rewards: cfg().getReward(id) };
  }
  protected getTip(): string {
    return SN.GS('aux_rank') + needOf(this.data.id);
  }
  protected getRanks(): readonly Messages['ActivityRankRow'][] {
    return HefuActivityMgr.ins().getCommonCrossRankRanks(Activity_WonderfulStrongestFaxiangRank);
  }
  protected override getFcText(fc: number, place?: number): string {
    return place === 3 ? getValueStr(fc) : getFcValueStr(fc);
  }
}

/** Where the player gets on in the race, by its type: rows of the table of sources. */
const skips: Readonly<Record<number, number>> = {
  [Rank.RankType_Mingge]: Skip.Skip_RankType36,
  [Rank.RankType_MinggeUp]: Skip.Skip_RankType36,
  [Rank.RankType_Faxiang]: Skip.Skip_FaxiangUp,
  [Rank.RankType_FaxiangUp]: Skip.Skip_FaxiangUp,
  [Rank.RankType_Fly]: Skip.Skip_FlyUp,
  [Rank.RankType_FlyUp]: Skip.Skip_FlyUp,
  [Rank.RankType_Tianxian]: Skip.Skip_TianxianUp,
  [Rank.RankType_TianxianUp]: Skip.Skip_TianxianUp,
  [Rank.RankType_Shenqi]: Skip.Skip_ShenqiUp,
  [Rank.RankType_ShenqiUp]: Skip.Skip_ShenqiUp,
  [Rank.RankType_GodEquip]: Skip.Skip_RankType44,
  [Rank.RankType_Magic]: Skip.Skip_RankType51,
  [Rank.RankType_MagicDevice]: Skip.Skip_RankType52,
  [Rank.RankType_GodEquipUp]: Skip.Skip_RankType53,
  [Rank.RankType_Lingjie]: Skip.Skip_RankType54,
  [Rank.RankType_StrangeFire]: Skip.Skip_RankType57,
};
/**
 * Races about money are treated apart in three ways: the button opens the recharge panel, its
 * label goes through hidePaid(), and the player's own value is left out of the text.
 */
const paid: readonly number[] = [Rank.RankType_Recharge, Rank.RankType_Consume];

/** A race between servers for whatever its plan names. */
export class SubWonderfulFaxiangRankUI extends SubRankBaseUI<TabData | void> {
  /**
   * Covers the ranking alone. The leader's profile arrives with another message, so askLeader()
   * has to redraw by itself.
   */
  protected override readonly redrawsOn = [NetMsg_HEFUACTIVITY_CommonCrossRank];
  declare goRechargeLabel: Label;
  declare goUpLabel: never;
  /**
   * With ||, missing data and an id of 0 both fall back to the default activity.
   */
  readonly activityId = this.data?.activityId || Activity_WonderfulStrongestFaxiangRank;
  protected override readonly detailPanel = Panel_ActivityRankUI;
  /**
   * Field initialisers run from top to bottom, so this has to stay below activityId, which it
   * reads. The plan is fixed from here on for as long as the panel object lives.
   */
  private readonly planId = planOf(this.activityId);
  /** The first player, whom the ranking only names. */
  private leader: Messages['UserInfo'] | null = null;

  /** The type of today's race. */
  get rankType(): number {
    // Read from the table at each use; 0 when the plan has no rows, and then no entry of the paid
    // list or of skips is meant.
    return cfg().getTypeByPlan(this.planId);
  }
  override get pskinName(): string {
    return 'subWonderfulFaxiangRankUISkin';
  }
  protected override get goLabel(): Label {
    return this.goRechargeLabel;
  }
  private get ranks(): readonly Messages['ActivityRankRow'][] {
    return HefuActivityMgr.ins().getCommonCrossRankRanks(this.activityId);
  }
  protected override get standings(): Standings {
    const mgr = HefuActivityMgr.ins();
    const own = [mgr.getCommonCrossRankMyRank(this.activityId), mgr.getCommonCrossRankMyScore(this.activityId)] as const;
    // Each row is copied with its fc repeated as param1, the field in which the standings carry
    // their value; the manager's own rows stay untouched.
    return { rows: this.ranks.map((row) => ({ ...row, param1: row.fc })), leader: this.leader, own };
  }
  /** The first player's strength stands alone, without a ground. */
  protected override initCommon(): void {
    super.initCommon();
    // The part for the leader's strength may be absent, hence the empty object to take apart and
    // the check on fcGrp.
    const { fcBgImg, fcGrp } = this.fcComp ?? {};
    show(false, fcBgImg);
    if (fcGrp) fcGrp.horizontalCenter = 0;
    if (paid.includes(this.rankType)) hidePaid(this.goRechargeLabel);
  }
  protected goUp(): void {
    // Paid types are tested first and go to the recharge panel. Another type needs an entry in
    // skips: RankType_FlyUp, for one, leads to Skip_FlyUp. With neither, a tap does nothing.
    const skip = skips[this.rankType];
    if (paid.includes(this.rankType)) VipUtil.openRechargeUI();
    else if (skip) SysFuncSkipUtil.sysFuncSkipToUILayer(skip);
  }
  protected getItemRender(): new () => WonderfulFaxiangRankItem {
    return WonderfulFaxiangRankItem;
  }
  protected getReward(id: number): RewardList {
    return cfg().getReward(id);
  }
  protected getAllIds(): readonly number[] {
    // The row of the first place is left out of the list, as it is served by getFirstId() and
    // getFirstTip(). If there is no such row, the comparison with undefined removes nothing.
    return cfg()
      .getAllIds(this.planId)
      .filter((id) => id !== this.getFirstId());
  }
  protected getFirstId(): number | undefined {
    return cfg().getId(this.planId, 1);
  }
  protected override getFirstTip(): string {
    const first = this.getFirstId();
    // Without a row for place 1 there is nothing to word, and needOf() must not be called with
    // undefined.
    return first === undefined ? '' : needOf(first);
  }

  protected override reqRankInfo(): void {
    // The profile can be asked for only once the ranking is in, because the role id of the first
    // player is taken from its rows.
    this.requestMsg(NetMsg_HEFUACTIVITY_CommonCrossRank, { activityId: this.activityId }, () => this.askLeader());
  }
  private askLeader(): void {
    // Searched by rank instead of taking the first element, so the order of the rows does not
    // matter. While nobody holds place 1, no profile is asked for.
    const first = this.ranks.find(({ rank }) => rank === 1);
    if (!first) return;
    this.requestMsg(NetMsg_USERINFO_UserInfo, { id: first.roleId }, ({ info }) => {
      this.leader = info;
      // The standings hand out the leader as it is at the time of the call, so the panel has to be
      // drawn again after the field is set.
      this.refresh();
    });
  }
  /** The places come with the own one. */
  protected override reqSelfRankInfo(): void {}
  protected override refreshSelf(): void {
    super.refreshSelf();
    // Set after the base class has drawn, so that this wording is the one that stays. The first
    // element of own is the place, the second the score.
    this.selfRankLabel.text = placeText(this.standings.own[0], { to: LISTED, ordinal: true });
  }
  /** The player's own value, as markup; how much he has paid is not told. */
  protected override getOwnText(value: number): string {
    // Only the name and its colon are coloured; the value is added behind the markup and keeps the
    // label's own colour.
    const name = fontTag(VALUE_COLOR, `${RankBetterCfg.ins().getTypeName(this.rankType)}: `);
    return paid.includes(this.rankType) ? name : name + value;
  }
}
