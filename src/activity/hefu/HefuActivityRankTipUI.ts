/*
 * Shows how one player's score adds up over the activities in HefuScoreActivityList. The panel
 * asks the server for the detail of a roleId and fills its list and total once the answer is
 * there. The list's entries carry only the activity and whether the score is the player's own;
 * rows fetch the values from HefuActivityMgr themselves. Row and total both pass the same detail
 * value through rank2Score, so the lines add up to the total.
 */
import { PanelRow } from '../../app/PanelRow';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { sameId } from '../../engine/ids';
import { ordinal } from '../../common/rank/place';
import { followLabel } from '../../common/uiLayout';
import * as Activity from '../../ids/activities';
import { NetMsg_HEFUACTIVITY_ViewScoreDetail } from '../../ids/netMessages';
import { ArrayCollection, type Label, type Scroller } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { ActivityListCfg } from '../base/ActivityListCfg';
import { ActivityMgr } from '../base/ActivityMgr';
import { HefuActivityMgr } from './HefuActivityMgr';
import { HefuActivityUtil, HefuScoreActivityList } from './HefuActivityUtil';

interface Line {
  activityId: number;
  /** The player's own score. */
  isOwn: boolean;
}
/** Days that the two activities last which count them. */
const DAYS = 7;
/** Activities that only tell their points, without a place or a number of days. */
const pointsOnly: readonly number[] = [
  Activity.Activity_HefuActiveTask_7003,
  Activity.Activity_HefuSingleRecharge,
  Activity.Activity_HefuTreasure,
  Activity.Activity_HefuBoss,
  Activity.Activity_HefuRechargeHaoli,
  Activity.Activity_HefuArenaRank,
  Activity.Activity_HefuFightSprint,
  Activity.Activity_HefuGift,
];
/**
 * An activity listed here shows days instead of a place. The functions are called only for the
 * player's own score; another player's days come from the detail value.
 */
const ownDays: Readonly<Record<number, () => number>> = {
  [Activity.Activity_HefuTotalLogin]: () => HefuActivityMgr.ins().getLoginDay(),
  [Activity.Activity_HefuContinuousRecharge]: () => HefuActivityMgr.ins().getMaxContinuousDay(),
};

/** What one activity adds to a score. */
export class HefuRankTipItem_IR extends PanelRow<Line> {
  declare nameLabel: Label;
  /** The place or the number of days. */
  declare descLabel: Label;
  /** The caption of the points. */
  declare gainLabel: Label;
  declare scoreLabel: Label;
  /**
   * The x that the label has in the skin, kept because followLabel is given the label to lay out
   * anew.
   */
  private scoreX = 0;

  protected override onUIComplete(): void {
    this.scoreX = this.scoreLabel.x;
  }
  override dataChanged(): void {
    const { activityId } = this.data;
    const points = activityId === Activity.Activity_HefuActiveTask_7003 ? SN.GS('jifen') : '';
    this.nameLabel.text = `${ActivityListCfg.ins().getActivityName(activityId)}${points}：`;
    this.descLabel.text = this.getDesc();
    // The value is a place, a number of days or the points themselves, depending on the activity;
    // rank2Score tells them apart.
    this.scoreLabel.text = String(HefuActivityUtil.rank2Score(activityId, this.value));
    const isShort = pointsOnly.includes(activityId);
    this.descLabel.visible = this.gainLabel.visible = !isShort;
    // A row can be given another activity later, so the other branch puts the label back to its
    // first x; otherwise it would keep the position of a short line.
    if (isShort) followLabel(this.nameLabel, this.scoreLabel);
    else this.scoreLabel.x = this.scoreX;
  }
  private get value(): number {
    return HefuActivityMgr.ins().getHefuDetailRank(this.data.activityId);
  }
  /**
   * Five days read "5/7". A place becomes an ordinal, and place 0 reads as outside the ranking.
   */
  private getDesc(): string {
    const { activityId, isOwn } = this.data;
    const days = ownDays[activityId];
    if (days) return `${isOwn ? days() : this.value}/${DAYS}`;
    return this.value ? ordinal(this.value) : SN.GS('rank_out_of_rank');
  }
}

/** What a player's score after a merge of servers is made of. */
export class HefuActivityRankTipUI extends PanelUILayer<{ roleId: number }> {
  readonly pskinName = 'hefuActivityRankTipUISkin';
  declare rankScroller: Scroller;
  declare totalScoreLabel: Label;
  private readonly lines = new ArrayCollection<Line>();

  protected override initCommon(): void {
    this.closesOnTap(this);
    this.bindList(this.rankScroller, { dp: this.lines, ir: HefuRankTipItem_IR, irsn: 'hefu_ranktip_item' });
    const { roleId } = this.data;
    // The values lie in HefuActivityMgr only after the answer, so nothing is drawn before it. The
    // list is bound first and stays empty until show fills it.
    this.requestMsg(NetMsg_HEFUACTIVITY_ViewScoreDetail, { roleId }, () => this.show());
  }
  private show(): void {
    // An activity that isn't open gets no line and adds nothing to the total, since both are built
    // from these ids.
    const ids = HefuScoreActivityList.filter((id) => ActivityMgr.ins().isActivityOpen(id));
    const score = (id: number): number => HefuActivityUtil.rank2Score(id, HefuActivityMgr.ins().getHefuDetailRank(id));
    // One comparison holds for all lines, as the panel shows a single player.
    const isOwn = sameId(this.data.roleId, RoleMgr.ins().getRoleId());
    this.lines.replaceAll(ids.map((activityId) => ({ activityId, isOwn })));
    // The sum starts at 0, so with no activity open the label reads "0".
    this.totalScoreLabel.text = String(ids.reduce((sum, id) => sum + score(id), 0));
  }
}
