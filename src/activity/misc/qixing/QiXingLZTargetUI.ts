/*
 * Lists the drawing rewards of one activity, each row with its text and a coloured progress. The
 * panel turns starTargets into claim rows and replaces the whole list after a claim or a push of
 * the game. Each row then works out its own progress from the total of draws in SubQiXingLZMgr and
 * its condition in SubQiXingLZCfg.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { type ClaimEntry, claimRows } from '../../../common/claim/GoalLine';
import { show } from '../../../common/item/cellParts';
import { fontTag } from '../../../common/uiRichText';
import { NetMsg_ACTIVITY_ActivityGet, NetMsg_KAIFUACTIVITY_onQiXingLZNty } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import { ArrayCollection, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { act } from '../../base/act';
import { BaseRechargeItem_IR } from '../../base/BaseRechargeItem_IR';
import { leaveWith } from '../../base/leaveWith';
import { starTargets } from './starTargets';
import { SubQiXingLZCfg } from './SubQiXingLZCfg';
import { SubQiXingLZMgr } from './SubQiXingLZMgr';

/** Colours of the progress, reached or not. */
const REACHED = '0b7000';
const MISSING = 'c02010';

export class TargetRewardItem_IR extends BaseRechargeItem_IR {
  declare noFinishLab?: Label;
  protected override readonly notYetSounds = false;

  /**
   * Hands the base class the label of this skin, which is undefined where the skin has no such
   * part.
   */
  protected override get notYet(): SceneNode | undefined {
    return this.noFinishLab;
  }
  protected override refresh(): void {
    super.refresh();
    // Comes after the refresh of the base class, so whatever that does with these two buttons,
    // they end up hidden.
    show(false, this.goBtn, this.notDrawBtn);
    const { id, line } = this.data;
    const drawn = SubQiXingLZMgr.ins().getTotalLotteryCnt();
    // A target without a condition counts as needing 0 draws and reads (0/0).
    const need = SubQiXingLZCfg.ins().getTargetCond(id) ?? 0;
    // The count stops at the need, so 12 draws for a target of 10 read (10/10). The colour goes by
    // the claim state and not by these numbers: only a locked row gets MISSING.
    const progress = fontTag(line.state(id) === 'locked' ? MISSING : REACHED, `(${Math.min(drawn, need)}/${need})`);
    this.desLabel.htmlText = `${line.text?.(id)} ${progress}`;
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
      irsn: 'target_act_item',
      layout: new VerticalLayout({ gap: 6 }),
    });
    this.rewardScroller.scrollPolicyH = 'off';
  }
  protected override refresh(): void {
    this.rows.replaceAll(claimRows(starTargets(this.data.activityId)));
  }
}
