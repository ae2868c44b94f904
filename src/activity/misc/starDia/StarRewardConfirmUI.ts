/*
 * Shows the chosen rewards once more and sends their ids to the server when the player confirms.
 * The ids come from StarRewardShowUI as panel data and are passed on unchanged.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import { NetMsg_STARDIA_XtbzGet } from '../../../ids/netMessages';
import type { Button, Scroller } from '../../../platform/ui/controls';
import { StarDiaCfg } from './StarDiaCfg';

/**
 * Equals the number of tiers in StarRewardShowUI, which hands over at most one id for each.
 */
const VISIBLE = 4;
const WIDTH = 92;
const GAP = 8;

/** The rewards that the player has chosen, before they are taken for good. */
export class StarRewardConfirmUI extends PanelUILayer<{ ids: number[] }> {
  readonly pskinName = 'starRewardConfirmUISkin';
  declare bgComp: BgComp;
  declare rewardScroller: Scroller;
  declare cancelBtn: Button;
  declare confirmBtn: Button;

  protected override initCommon(): void {
    const { ids } = this.data;
    this.bindFrame(this.bgComp);
    // Leaves the cancel button as the way back, next to confirming.
    show(false, this.bgComp.returnBtn);
    this.bindTap(this.cancelBtn, () => this.close());
    // The panel closes with the answer and not with the tap, so it stays open while the request is
    // out. A second tap in that time sends nothing more.
    this.bindTap(this.confirmBtn, () => this.requestOnce(NetMsg_STARDIA_XtbzGet, { ids }, () => this.close(), 'stars'));
    const look = { irsn: 'reward_auxitem03', ir: RewardAuxItem_IR, gap: GAP, centre: [VISIBLE, WIDTH, GAP] as const };
    rewardStrip(this.rewardScroller, StarDiaCfg.ins().getRewardByIds(ids), look);
    this.rewardScroller.scrollPolicyV = 'off';
  }
}
