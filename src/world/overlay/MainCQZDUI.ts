/*
 * Overlay of a free-for-all played for score, with a score task, the time left and a way to the
 * ranking. initCommon creates the task, and both server messages lead through refresh to redrawing
 * it. The time left is independent of them and is written anew at the time tick.
 */
import { requestOnce } from '../../boot/NetMsgHdlr';
import { NetMsg_CQZD_AwardCqzdScore, NetMsg_CQZD_onCqzdInfoNty, NetMsg_CQZD_onCqzdScoreRewardNty } from '../../ids/netMessages';
import { Panel_CQZDRankUI, Panel_SysDescUI } from '../../ids/panels';
import type { Button, Group, Label } from '../../platform/ui/controls';
import { CQZDMgr } from '../../pvp/crossserver/cqzd/CQZDMgr';
import { countdownTo, leaveSpecialMap } from './overlayParts';
import { ScoreTask } from './ScoreTask';
import { type OverlayGroups, SpecialMapOverlay } from './SpecialMapOverlay';

/** Everybody against everybody, for a score. */
export class MainCQZDUI extends SpecialMapOverlay {
  readonly pskinName = 'mainCQZDUISkin';
  declare leftTopSysGrp: Group;
  declare descBtn: Button;
  declare rankBtn: Button;
  declare infoGrp: Group;
  declare remainTimeLabel: Label;
  declare taskGrp: Group;
  declare taskRewardLabel: Label;
  declare taskStateLabel: Label;
  declare rightSysGrp: Group;
  declare returnBtn: Button;
  private task!: ScoreTask;

  /**
   * A group may be in several lists: rightSysGrp keeps to the right and the bottom, whereas
   * infoGrp keeps to the right alone.
   */
  protected groups(): OverlayGroups {
    const { leftTopSysGrp, infoGrp, taskGrp, rightSysGrp } = this;
    return { right: [rightSysGrp, infoGrp], bottom: [taskGrp, rightSysGrp], hidden: [leftTopSysGrp, infoGrp, taskGrp, rightSysGrp] };
  }
  protected override initCommon(): void {
    this.bindPanel(this.descBtn, Panel_SysDescUI, { key: 'cqzd_desc' });
    this.bindPanel(this.rankBtn, Panel_CQZDRankUI, { currentFlag: true });
    this.bindTap(this.returnBtn, leaveSpecialMap);
    // Has to be created before refresh, which uses it without a check.
    this.task = new ScoreTask(this, {
      ladder: CQZDMgr.ins().ladder,
      allTaken: 'cqzd_all_reward_draw',
      reward: 'cqzd_reward',
      // The request carries no reward id, so the id that a ladder might offer is not passed on and
      // the choice of reward is not made here.
      claim: () => requestOnce(NetMsg_CQZD_AwardCqzdScore, undefined),
    });
  }
  protected override regNetMsgHdlrs(): void {
    this.redrawOn([NetMsg_CQZD_onCqzdInfoNty, NetMsg_CQZD_onCqzdScoreRewardNty], () => this.refresh());
  }
  protected override refresh(): void {
    this.task.refreshTaskGrp();
  }
  protected override refreshTimeTick(): void {
    // The closing time is asked for at each tick and not kept, so the countdown follows if the
    // manager's value changes.
    this.remainTimeLabel.text = countdownTo(CQZDMgr.ins().getCloseTime());
  }
}
