/*
 * Lists the intimacy rewards in a panel with a countdown and a link to the place where intimacy is
 * raised. The rows come from the intimacyTarget line, which combines the table, the partners'
 * total and the claimed ids; ClaimTab does the listing. The messages in redrawsOn cover both
 * inputs that change: the claimed ids and the intimacy itself.
 */
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import type { BgComp } from '../../../boot/ui/BgComp';
import { Activity_KaifuIntimacyTarget } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import { Skip_IntimacyUp } from '../../../ids/skips';
import type { Label } from '../../../platform/ui/controls';
import { ClaimTab } from '../../base/ClaimTab';
import { UpRow_IR } from '../rank/GoalPages';
import { intimacyTarget } from './intimacyTarget';

/**
 * Adds nothing to UpRow_IR, but gives the rows a class by which they can be found in the scroller.
 */
export class IntimacyTargetItem_IR extends UpRow_IR {}

/** Rewards for the intimacy with all partners together; a panel of its own. */
export class IntimacyTargetUI extends ClaimTab<{ activityId: number } | void> {
  declare bgComp: BgComp;
  declare goUpBtn: Label;
  declare leftTimeLabel: Label;
  /**
   * This skin shows its time in leftTimeLabel instead, which is why refreshTimeTick() is
   * overridden below.
   */
  declare timeTickLabel?: undefined;
  /**
   * The line and the activity id belong together: the line is built on the same activity, so a
   * change to one needs the other.
   */
  protected readonly line = intimacyTarget;
  protected readonly activityId = Activity_KaifuIntimacyTarget;
  /** The player comes back from where the intimacy rises. */
  protected override readonly redrawsOn = [
    Net.NetMsg_INTIMACYTARGET_onPartnerIntimacyTargetNty,
    Net.NetMsg_INTIMACY_onIntimacyInfoNty,
    Net.NetMsg_INTIMACY_UpIntimacy,
    Net.NetMsg_INTIMACY_BreakUpIntimacy,
  ];

  protected override getSkinName(): string {
    return 'intimacyTargetUISkin';
  }
  protected override getItemIR(): new () => IntimacyTargetItem_IR {
    return IntimacyTargetItem_IR;
  }
  protected override getItemSkinName(): string {
    return 'common_reward_item';
  }
  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    this.bindLink(this.goUpBtn, () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_IntimacyUp));
  }
  /**
   * Runs the countdown on leftTimeLabel. End time and text are passed as functions, so they are
   * worked out when the countdown asks for them.
   */
  protected override refreshTimeTick(): void {
    this.countdown(
      this.leftTimeLabel,
      () => this.endTime(),
      (seconds) => this.getTimeText(seconds),
    );
  }
}
