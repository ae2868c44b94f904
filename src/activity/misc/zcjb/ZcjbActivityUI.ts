/*
 * Shows how far recharging has come, lets the player draw for each step reached and plays the draw
 * on reels. initCommon first settles which activity and plan are shown, and what follows builds on
 * that choice. Pushes and refreshes go to the playback, whose callback refreshRwData copies the
 * progress from the manager into the fields and redraws from them. A draw runs through the same
 * playback: request, reels, a short pause, then the gold won and a new list of records.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillMarkup } from '../../../common/fillMarkup';
import { bindArrows } from '../../../common/lists/PreAndNextBtn';
import { openPanel } from '../../../common/openPanel';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { confirm } from '../../../common/tip/confirm';
import { Activity_BgZcjbActivity, Activity_KaifuZcjbActivity, Activity_LimitZcjbActivity } from '../../../ids/activities';
import { Item_Gold } from '../../../ids/moneyItems';
import * as Net from '../../../ids/netMessages';
import { Panel_SysDescUI } from '../../../ids/panels';
import { Skip_Recharge } from '../../../ids/skips';
import { ArrayCollection, type Button, ItemRenderer, type Label, type Parts, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout, VerticalLayout } from '../../../platform/ui/layouts';
import { leaveWith } from '../../base/leaveWith';
import { act } from '../../base/act';
import { Playback } from '../../base/draw/Playback';
import { showPrizes } from '../../base/draw/showPrizes';
import { ZcjbActivityCfg } from './ZcjbActivityCfg';
import { type PrizeRecord, ZcjbActivityMgr } from './ZcjbActivityMgr';
import { type ZcjbGroup, ZcjbProgressItem_IR } from './ZcjbProgressItem_IR';
import { ZcjbReels } from './ZcjbReels';
import { ZcjbUtil } from './ZcjbUtil';

/** Steps on one bar. */
const GROUP = 4;
/** Milliseconds between the last reel and the list of what was won. */
const PAUSE = 500;

/** Who got how much back. */
export class ZcjbRecord_IR extends ItemRenderer<PrizeRecord> {
  declare logLabel: Label;

  override dataChanged(): void {
    const { name, rebateRate, count } = this.data;
    this.logLabel.htmlText = fillMarkup(SN.GS('zcjb_record'), [name, rebateRate, count]);
  }
}

/** The steps in groups of four; the last group always holds the last four. Passed groups with nothing to draw are left out. */
export function zcjbGroups(ids: readonly number[], rwIds: readonly number[], recharged: number, rmbOf: (id: number) => number): number[][] {
  // The last start is pulled back so that its group is full: six steps give the starts 0 and 2, so
  // the third and fourth step stand in both groups. With three steps the pulled-back start would
  // be -1, and the outer max makes it 0. No steps give no groups.
  const starts = Array.from({ length: Math.ceil(ids.length / GROUP) }, (_, i) => Math.max(Math.min(i * GROUP, ids.length - GROUP), 0));
  const groups = starts.map((start) => ids.slice(start, start + GROUP));
  // A group counts as passed only above its last step: if that is 100, the group stays at 100
  // recharged and goes at 101, unless one of its steps can still be drawn for.
  return groups.filter((group, i) => i === groups.length - 1 || group.some((id) => rwIds.includes(id)) || recharged <= rmbOf(group.at(-1)!));
}

/** Recharging brings draws, and each draw some of the gold back. */
export class ZcjbActivityUI extends PanelUILayer<{ activityId?: number } | void> {
  readonly pskinName = 'zhaocaijinbaoUISkin2';
  declare bgComp: BgComp;
  declare detailLabel: Label;
  declare drawBtn: Button;
  declare timeTickLabel: Label;
  /** Gold that the next draw is about. */
  declare rebateLabel: Label;
  declare rechargeLabel: Label;
  declare tipLabel: Label;
  declare luckScrollerList: Parts<Scroller>;
  declare progressScroller: Scroller;
  declare recordScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  activityId = 0;
  planId = 1;
  /**
   * This and rechargeNum are copies from the manager that only refreshRwData writes, so the
   * labels, the bar and the draw button work from the same state.
   */
  private rwIds: readonly number[] = [];
  private rechargeNum = 0;
  private readonly groups = new ArrayCollection<ZcjbGroup>();
  private readonly records = new ArrayCollection<PrizeRecord>();
  private readonly playback = new Playback(this, () => this.refreshRwData());
  private reels!: ZcjbReels;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindLink(this.detailLabel, () => openPanel(Panel_SysDescUI, { key: 'zhaocaijinbao_desc' }));
    this.bindTap(this.drawBtn, () => this.onDrawBtnTab());
    this.addDotImg(this.drawBtn);
    // Must come before the lines that follow: leaveWith, the request for the records and the
    // countdown all use activityId, which is 0 until then.
    this.chooseActivity();
    leaveWith(this, act(this.activityId));
    this.bindList(this.progressScroller, {
      dp: this.groups,
      ir: ZcjbProgressItem_IR,
      irsn: 'zcjbprogress_item',
      layout: new HorizontalLayout({ gap: 0 }),
    });
    // Scrolling by hand is off both ways, which leaves the bar to the arrows.
    this.progressScroller.scrollPolicyH = this.progressScroller.scrollPolicyV = 'off';
    bindArrows(this, this.preBtn, this.nextBtn, this.progressScroller);
    this.bindList(this.recordScroller, { dp: this.records, ir: ZcjbRecord_IR, irsn: 'zcjb_record_item', layout: new VerticalLayout({ gap: 0 }) });
    this.askRecords();
    this.reels = new ZcjbReels(this, this.luckScrollerList);
    this.reels.set(0);
    this.countdown(
      this.timeTickLabel,
      () => act(this.activityId).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
  /** Chooses the activity to show. Whoever opened the panel for the limited activity stays there, and so does who finds no other. */
  private chooseActivity(): void {
    // The limited activity is taken when the panel was opened for it, or when the usual ones are
    // closed and it is open.
    const isLimited = this.data?.activityId === Activity_LimitZcjbActivity || (!ZcjbUtil.checkZcjbOpen() && act(Activity_LimitZcjbActivity).isOpen());
    const running = isLimited ? act(Activity_LimitZcjbActivity) : act(Activity_KaifuZcjbActivity, Activity_BgZcjbActivity);
    this.activityId = running.id;
    // The limited activity has no use for a plan, so it gets 1; for the others a plan of 0 also
    // becomes 1.
    this.planId = isLimited ? 1 : running.plan() || 1;
  }
  private askRecords(): void {
    // The answer is read from the manager and not from the reply, so the manager must have stored
    // the records by the time this callback runs. The list is copied because the manager hands it
    // out as readonly.
    this.requestMsg(Net.NetMsg_ZCJB_PrizeDrawRecords, { activityId: this.activityId }, () =>
      this.records.replaceAll([...ZcjbActivityMgr.ins().getAllPrizeDrawRecords()]),
    );
  }
  protected override regNetMsgHdlrs(): void {
    // Each of these messages can bear on the steps or the sum recharged. They may arrive during a
    // draw, so the playback decides when to redraw.
    for (const id of [Net.NetMsg_ZCJB_onKfZcjbInfoNty, Net.NetMsg_ZCJB_onCommonZhaochaijinbaoNty, Net.NetMsg_RECHARGE_RechargeRmbNty])
      this.addNetMsgHdlr(id, () => this.playback.redraw());
  }
  protected override refresh(): void {
    this.playback.redraw();
  }

  private refreshRwData(): void {
    this.rwIds = ZcjbActivityMgr.ins().getIds(this.activityId);
    this.rechargeNum = ZcjbActivityMgr.ins().getCurrRecharge(this.activityId);
    this.refreshViewData();
    this.refreshProgressScroller();
  }
  private get steps(): number[] {
    return ZcjbActivityCfg.ins().getAllIdsByPlan(this.activityId, this.planId);
  }
  private refreshViewData(): void {
    const cfg = ZcjbActivityCfg.ins();
    const { activityId, rwIds, rechargeNum } = this;
    // The first id in the list is the one shown as the next draw; with none the label reads 0.
    this.rebateLabel.text = rwIds[0] === undefined ? '0' : String(cfg.getRebateById(activityId, rwIds[0]));
    this.rechargeLabel.text = rechargeNum + SN.GS('yuan');
    // Takes the first step above the sum, which is the nearest one only while the ids come in
    // rising order of amount.
    const next = this.steps.find((id) => cfg.getRmbById(activityId, id) > rechargeNum);
    const [rmb, rebate] = next === undefined ? [0, 0] : [cfg.getRmbById(activityId, next), cfg.getRebateById(activityId, next)];
    // Past the last step both values are 0, which hides the tip. With 60 recharged and the next
    // step at 100, the tip names the 40 still to go, the 100 and its rebate.
    this.tipLabel.visible = rmb > rechargeNum && rebate > 0;
    this.tipLabel.htmlText = fillMarkup(SN.GS('zcjb_rech_num_to_treasure'), [rmb - rechargeNum, rmb, rebate]);
    this.switchDotImg(this.drawBtn, rwIds.length > 0);
  }
  private refreshProgressScroller(): void {
    const { activityId, rwIds, rechargeNum } = this;
    const selId = ZcjbUtil.getSelectId(rwIds);
    // The ids that can be drawn for are passed along, so a group stays on the bar until its draws
    // are used, even when the sum is far beyond it.
    const groups = zcjbGroups(this.steps, rwIds, rechargeNum, (id) => ZcjbActivityCfg.ins().getRmbById(activityId, id));
    this.groups.replaceAll(groups.map((ids) => ({ ids, rwIds, selId, rechargeNum, activityId })));
  }

  private onDrawBtnTab(): void {
    const { activityId, planId, rwIds, rechargeNum } = this;
    if (this.playback.busy) return;
    if (!rwIds.length) {
      // At or above the highest step more recharging would bring no draw, so the tap does nothing;
      // below it the player is offered the way to recharge.
      if (rechargeNum >= ZcjbActivityCfg.ins().getMaxRechargeByPlan(activityId, planId)) return;
      return confirm({ msg: SN.GS('zcjb_recharge_not_enough'), confirmFunc: () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_Recharge) });
    }
    this.playback.send(
      Net.NetMsg_ZCJB_DrawPrize,
      { activityId },
      {
        // The pause is there only if gold was won. Both branches must end in done, as the playback
        // waits for it.
        play: ({ rebateRate, count }, done) => this.reels.roll(rebateRate, () => (count > 0 ? void this.after(PAUSE, done) : done())),
        stop: () => this.reels.stop(),
        gains: ({ count }) => {
          // A draw may bring nothing, and then there is no list to show.
          if (count > 0) showPrizes([{ itemId: Item_Gold, count }]);
          // The gains may be shown after the panel has closed; the records are asked for again
          // only while it is open to show them.
          if (!this.closed) this.askRecords();
        },
      },
    );
  }
}
