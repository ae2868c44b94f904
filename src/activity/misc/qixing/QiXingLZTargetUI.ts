import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { type ClaimEntry, claimRows } from '../../../common/claim/GoalLine';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_KAIFUACTIVITY_onQiXingLZNty } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import { ArrayCollection, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { act } from '../../base/act';
import { leaveWith } from '../../base/leaveWith';
import { starTargets } from './starTargets';
import { SubQiXingLZCfg } from './SubQiXingLZCfg';
import { SubQiXingLZMgr } from './SubQiXingLZMgr';

/** Colours of the progress, reached or not, and how far it stands behind the words. */
const REACHED = 0x0b7000;
const MISSING = 0xc02010;
const GAP = 10;

export class TargetRewardItem_IR extends ClaimRow_IR {
  declare descLabel: Label;
  declare progressLabel: Label;
  declare noFinishLab: Label;
  declare goBtn?: undefined;
  declare notDrawBtn?: undefined;
  protected override readonly notYetSounds = false;

  protected override get notYet(): SceneNode {
    return this.noFinishLab;
  }
  protected override refresh(): void {
    super.refresh();
    const { id, line } = this.data;
    const drawn = SubQiXingLZMgr.ins().getTotalLotteryCnt();
    const need = SubQiXingLZCfg.ins().getTargetCond(id) ?? 0;
    this.progressLabel.text = `(${Math.min(drawn, need)}/${need})`;
    this.progressLabel.textColor = line.state(id) === 'locked' ? MISSING : REACHED;
    this.progressLabel.x = this.descLabel.x + this.descLabel.textWidth + GAP;
  }
}

/** The rewards for drawing stars often. */
export class QiXingLZTargetUI extends PanelUILayer<{ activityId: number }> {
  readonly pskinName = 'qiXingLZTargetUISkin';
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_ActivityGet, NetMsg_KAIFUACTIVITY_onQiXingLZNty];
  declare bgComp: BgComp;
  declare rewardScroller: Scroller;
  private readonly rows = new ArrayCollection<ClaimEntry>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    leaveWith(this, act(this.data.activityId));
    this.bindList(this.rewardScroller, {
      dp: this.rows,
      ir: TargetRewardItem_IR,
      irsn: 'qixinglz_target_item',
      layout: new VerticalLayout({ gap: 6 }),
    });
    this.rewardScroller.scrollPolicyH = 'off';
  }
  protected override refresh(): void {
    this.rows.replaceAll(claimRows(starTargets(this.data.activityId)));
  }
}
