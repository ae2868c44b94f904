/*
 * Draws one step of the expedition's way and answers taps on its two halves. Each change of data
 * draws the step from ExpeditionMgr and the stage table, with the basic look set by ExpeditionUtil
 * first and the marks of progress after it. What a tap on the reward does depends on the kind of
 * its stage and on how far the role is.
 */
import { PanelRow } from '../../../app/PanelRow';
import { openPanel } from '../../../common/openPanel';
import { SN } from '../../../boot/SN';
import { RewardType_Expedition } from '../../../common/reward/rewardKinds';
import { stageTween } from '../../../common/uiMotion';
import { NetMsg_EXPEDITION_YuanzhengOpenBox, NetMsg_EXPEDITION_YuanzhengViewBuff } from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import { backOut } from '../../../platform/Tween';
import type { Group, Image, Label } from '../../../platform/ui/controls';
import { ExpeditionCfg, Stage_Box, Stage_Buff } from './ExpeditionCfg';
import { ExpeditionMgr } from './ExpeditionMgr';
import { ExpeditionUtil } from './ExpeditionUtil';

/** Milliseconds in which the mark of a fight that was just won comes in. */
const STAMP = 300;

export interface ExpeditionStep {
  fight: number;
  /** The stage behind the fight; the last one may have none. */
  reward?: number;
  /**
   * Holds for one drawing of the way only, so that the mark isn't stamped again at the next
   * update.
   */
  justWon: boolean;
}

/** Two stages of the way: a fight, and what waits behind it. */
export class ExpeditionStageItem_IR extends PanelRow<ExpeditionStep> {
  declare bgImg: Image;
  declare figureImg: Image;
  declare nameLabel: Label;
  declare passImg: Image;
  declare curImg: Image;
  declare playerGrp: Group;
  declare rewardGrp: Group;
  declare boxImg: Image;
  declare shopImg: Image;
  declare mcGrp: Group;
  declare dotImg: Image;
  /** The reward is the role's already. */
  declare gotLabel: Label;

  protected override onUIComplete(): void {
    this.bindTap(this.playerGrp, () => this.onPlayerTab());
    this.bindTap(this.rewardGrp, () => this.data.reward && this.onRewardTab(this.data.reward));
  }
  override dataChanged(): void {
    const { fight, reward, justWon } = this.data;
    const mgr = ExpeditionMgr.ins();
    // This hides passImg, so it has to run before the mark is set.
    ExpeditionUtil.initPlayerItem(this, fight);
    this.passImg.visible = mgr.isPassed(fight);
    // Once all stages are passed the current one is 0, which matches no fight.
    this.curImg.visible = mgr.getCurGuanqiaId() === fight;
    this.rewardGrp.visible = reward !== undefined;
    if (reward !== undefined) this.showReward(reward);
    // A win that the user info doesn't show yet isn't stamped.
    if (justWon && this.passImg.visible) this.stamp();
  }
  private showReward(stage: number): void {
    const mgr = ExpeditionMgr.ins();
    const done = mgr.isProcessedGuanqia(stage);
    // This hides the dot, so the dot's own condition has to follow.
    ExpeditionUtil.initRewardItem(this, stage);
    this.gotLabel.visible = done;
    // Only boxes get a dot; a buff that waits to be chosen gets none.
    this.dotImg.visible = !done && mgr.isReached(stage) && ExpeditionCfg.ins().getGuanqiaType(stage) === Stage_Box;
  }
  private stamp(): void {
    // The mark starts at double size and shrinks, going slightly below its normal size before it
    // settles.
    this.passImg.scaleX = this.passImg.scaleY = 2;
    stageTween(this.passImg).to({ scaleX: 1, scaleY: 1 }, STAMP, backOut);
  }

  private onPlayerTab(): void {
    const { fight } = this.data;
    const mgr = ExpeditionMgr.ins();
    // With stage 5 current, a tap on 3 does nothing, on 5 opens the opponent, and on 7 tells that
    // it is locked.
    if (fight === mgr.getCurGuanqiaId()) openPanel(Panel.Panel_ExpeditionPlayerUI);
    else if (!mgr.isPassed(fight)) SN.AMTK('expedition_guanqia_lock_tip');
  }
  private onRewardTab(stage: number): void {
    // Boxes come before the check for reached stages, because a locked box can still be looked
    // into. The buff panel opens from the callback of its request, as it reads the offers from
    // ExpeditionMgr. Any other kind opens the shop.
    const kind = ExpeditionCfg.ins().getGuanqiaType(stage);
    if (kind === Stage_Box) this.openBox(stage);
    else if (!ExpeditionMgr.ins().isReached(stage)) SN.AMTK('expedition_guanqia_lock_tip');
    else if (kind === Stage_Buff)
      this.requestMsg(NetMsg_EXPEDITION_YuanzhengViewBuff, { guanqiaId: stage }, () => openPanel(Panel.Panel_ExpeditionBuffUI, { guanqiaId: stage }));
    else openPanel(Panel.Panel_ExpeditionMysteryShopUI);
  }
  /** A box that can't be opened shows what is in it. */
  private openBox(stage: number): void {
    const mgr = ExpeditionMgr.ins();
    if (!mgr.isReached(stage) || mgr.isProcessedGuanqia(stage))
      return openPanel(Panel.Panel_CommonRewardUI, { rewardId: stage, rewardType: RewardType_Expedition });
    this.requestOnce(NetMsg_EXPEDITION_YuanzhengOpenBox, { guanqiaId: stage });
  }
}
