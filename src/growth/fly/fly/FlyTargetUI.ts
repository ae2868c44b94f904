/*
 * Lists the goals of a timed activity with their rewards, next to a countdown and a link to the
 * ascension itself. The list, the link and the countdown are bound once in initCommon; each
 * refresh then rebuilds the rows through claimRows and puts them into the same collection.
 */
import { act } from '../../../activity/base/act';
import { leaveWith } from '../../../activity/base/leaveWith';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import type { BgComp } from '../../../boot/ui/BgComp';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { type ClaimEntry, claimRows } from '../../../common/claim/GoalLine';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { Activity_KaifuFlyTarget } from '../../../ids/activities';
import * as Net from '../../../ids/netMessages';
import { Skip_FlyUp } from '../../../ids/skips';
import { ArrayCollection, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { flyTargets } from './flyTargets';

/** A target of the ascension. */
export class FlyTargetItem_IR extends ClaimRow_IR {}

/** Rewards for ascending while the server is new. */
export class FlyTargetUI extends PanelUILayer {
  readonly pskinName = 'flyTargetUISkin';
  /**
   * Goals can count the ascension level or the soul power stage (see
   * FlyUtil.getFinishNumByTaskType), so both level-ups redraw the rows along with the activity and
   * info messages.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_KAIFUACTIVITY_KaifuActivityGet,
    Net.NetMsg_FLY_FeishengLvUp,
    Net.NetMsg_FLY_HunliLvUp,
    Net.NetMsg_FLY_onFeishengInfoNty,
  ];
  declare bgComp?: BgComp;
  declare timeLabel: Label;
  /** A link to the ascension. */
  declare goLabel: Label;
  declare targetScroller: Scroller;
  private readonly targets = new ArrayCollection<ClaimEntry>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    leaveWith(this, act(Activity_KaifuFlyTarget));
    this.bindLink(this.goLabel, () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_FlyUp));
    this.bindList(this.targetScroller, { dp: this.targets, ir: FlyTargetItem_IR, irsn: 'fly_target_item', layout: new VerticalLayout({ gap: 6 }) });
    // Fractions of a second are cut off before the text is made: 59.8 is shown as 59 seconds.
    this.countdown(this.timeLabel, act(Activity_KaifuFlyTarget).endTime, (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)));
  }
  protected override refresh(): void {
    // The contents are swapped, not the collection, because the list was bound to this very
    // object.
    this.targets.replaceAll(claimRows(flyTargets));
  }
}
