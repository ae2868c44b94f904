/*
 * Draws the total recharge page for several activities with one class. The activity id picks an
 * entry of totalRecharges, and that entry supplies the goals, the amount, the row skin, the link,
 * the banner, the exhibit and the way the time is shown. Where an entry leaves out the row skin,
 * the link or the text of the amount, the base page's own behaviour applies. The entry is looked
 * up again at each use, so nothing of it is kept in the page.
 */
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { SN } from '../../../boot/SN';
import type { GoalLine } from '../../../common/claim/GoalLine';
import { getActivityOpenDateStr } from '../../../common/dateTexts';
import { show } from '../../../common/item/cellParts';
import { showcase } from '../../../common/model/showcase';
import { fontTag } from '../../../common/uiRichText';
import { Activity_FestivalRecharge } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import type { Button, Group, Image, Label } from '../../../platform/ui/controls';
import type { TabData } from '../../base/activityTabs';
import { BaseRechargeItem_IR } from '../../base/BaseRechargeItem_IR';
import { AMOUNT_COLOR, SubBaseRechargeUI } from '../../base/SubBaseRechargeUI';
import { totalRecharges } from './totalRecharges';

/** The frame rate of the model on show. */
const FRAME_RATE = 12;

export class FestivalRechargeItem_IR extends BaseRechargeItem_IR {}

/** Rewards for all that is recharged during an activity, in several hubs. */
export class SubFestivalRechargeUI extends SubBaseRechargeUI<TabData | void> {
  /** The ground of the page. */
  declare bannerImg: Image;
  /** Groups before the banner, one of which holds what is on show. */
  declare showGrp: Group;
  declare showImg: Image;
  declare mcGrp: Group;
  declare particleGrp: Group;
  declare goRechargeLabel: Label;
  declare goRechargeBtn: Button;
  /** The caption of the time. */
  declare timeNameLabel: Label;
  declare timeTickLabel: Label;
  /**
   * The list joins the notices of several activities, because one class serves them all.
   */
  protected override readonly redrawsOn: readonly number[] = [
    Net.NetMsg_ACTIVITY_ActivityGet,
    Net.NetMsg_ACTIVITY_onHolidayTotalRechargeNty,
    Net.NetMsg_HEFUACTIVITY_onTotalReChargeNty,
    Net.NetMsg_HEFUACTIVITY_GetHefuTotalChargeAward,
    Net.NetMsg_HEFUACTIVITY_onHefuTotalRechargeNty,
    Net.NetMsg_ANIMALSAWAKE_onHuakunMubiaoNty,
  ];

  /**
   * An id of 0 falls back to the festival's activity just as missing data does.
   */
  protected get activityId(): number {
    return this.data?.activityId || Activity_FestivalRecharge;
  }
  protected get line(): GoalLine {
    // The activity needs an entry in totalRecharges; without one this throws, as do the other
    // lookups here.
    return totalRecharges[this.activityId]!.line;
  }
  protected override getSkinName(): string {
    return 'subFestivalRechargeUISkin';
  }
  protected override getItemIR(): new () => FestivalRechargeItem_IR {
    return FestivalRechargeItem_IR;
  }
  protected override getItemSkinName(): string {
    return totalRecharges[this.activityId]!.row ?? super.getItemSkinName();
  }
  protected override getTargetRMB(): number {
    return totalRecharges[this.activityId]!.rmb();
  }
  protected override initCommon(): void {
    super.initCommon();
    // The link has three cases: a pair sets the label's text and its target, false hides the
    // label, and a missing link leaves it visible with the text it has. The button stays hidden
    // unless the entry asks for it.
    const { ground, link, button = false } = totalRecharges[this.activityId]!;
    if (ground?.()) this.bannerImg.source = ground();
    show(button, this.goRechargeBtn);
    show(link !== false, this.goRechargeLabel);
    if (link) this.goRechargeLabel.text = SN.GS(link[0]);
    this.refreshMcGrp();
    this.onNewDay(() => {
      this.refresh();
      this.refreshMcGrp(); // which has something of its own each day
    });
  }
  protected override onLink(): void {
    const { link } = totalRecharges[this.activityId]!;
    // The second part of the pair is the target, the first the key of the label's text. Without a
    // pair the base page decides where the tap leads.
    if (link) SysFuncSkipUtil.sysFuncSkipToUILayer(link[1]);
    else super.onLink();
  }
  protected override refreshTotalRechargeNum(): void {
    const { amount, rmb } = totalRecharges[this.activityId]!;
    // Only the first PARAM in the text is replaced, so a text should hold it once.
    if (amount) this.totalDesLabel.htmlText = fontTag(AMOUNT_COLOR, SN.GS(amount).replace('PARAM', String(rmb())));
    else super.refreshTotalRechargeNum();
  }
  private refreshMcGrp(): void {
    // An entry without an exhibit gives an empty object here, with y at 0. The offset is split off
    // because showcase takes it with the options and not with the things to show. Its result
    // decides whether the group is visible.
    const { y = 0, ...exhibit } = totalRecharges[this.activityId]!.exhibit?.() ?? {};
    const { showImg: image, mcGrp: model, particleGrp: particle } = this;
    this.showGrp.visible = showcase({ image, model, particle }, exhibit, { y, frameRate: FRAME_RATE });
  }
  protected override refreshTimeTick(): void {
    // With showsDates the label holds the dates of the activity as a fixed text; otherwise the
    // base page fills it.
    const { showsDates } = totalRecharges[this.activityId]!;
    this.timeNameLabel.text = `${SN.GS(showsDates ? 'common_activity_time_tick' : 'common_end_time_tick')}：`;
    if (showsDates) this.timeTickLabel.text = getActivityOpenDateStr(this.activityId);
    else super.refreshTimeTick();
  }
}
