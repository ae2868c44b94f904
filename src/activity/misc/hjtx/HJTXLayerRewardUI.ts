/*
 * Lists the layer rewards, one row each, in a scroller that does not move sideways. `claimRows`
 * builds the rows from `layerRewards`, and `refresh` puts them into the list; `redrawsOn` names
 * the messages about taken rewards and about the player's place, as both change the state of a
 * row. The row class fits the general claim row to the labels of this skin.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { type ClaimEntry, claimRows } from '../../../common/claim/GoalLine';
import { Activity_KaifuHJTX } from '../../../ids/activities';
import { NetMsg_HJTX_onInfosNty, NetMsg_HJTX_onRewardNty } from '../../../ids/netMessages';
import type { SceneNode } from '../../../platform/SceneNode';
import { ArrayCollection, type Label, type Scroller } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import { leaveWith } from '../../base/leaveWith';
import { layerRewards } from './layerRewards';

export class HJTXLayerRewardItem_IR extends ClaimRow_IR {
  declare titleLabel: Label;
  /**
   * Typed as undefined, like the two buttons below, because this row does without these parts of
   * the general one.
   */
  declare descLabel?: undefined;
  declare noFinishLab: Label;
  declare goBtn?: undefined;
  declare notDrawBtn?: undefined;
  protected override readonly notYetSounds = false;

  protected override get notYet(): SceneNode {
    return this.noFinishLab;
  }
  protected override get goalLabel(): Label {
    return this.titleLabel;
  }
}

/** The rewards for the layers of the illusion. */
export class HJTXLayerRewardUI extends PanelUILayer {
  readonly pskinName = 'hjtxLayerAwardUISkin';
  protected override readonly redrawsOn = [NetMsg_HJTX_onRewardNty, NetMsg_HJTX_onInfosNty];
  declare bgComp: BgComp;
  declare rewardScroller: Scroller;
  private readonly rows = new ArrayCollection<ClaimEntry>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    leaveWith(this, act(Activity_KaifuHJTX));
    this.bindList(this.rewardScroller, { dp: this.rows, ir: HJTXLayerRewardItem_IR, irsn: 'hjtx_layerawarditem' });
    this.rewardScroller.scrollPolicyH = 'off';
  }
  protected override refresh(): void {
    // Fills the same collection again, since the list was bound to it in `initCommon`.
    this.rows.replaceAll(claimRows(layerRewards));
  }
}
