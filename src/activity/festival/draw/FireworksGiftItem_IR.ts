/*
 * Shows one chest of a list of milestones and lets its state in fireworksGifts decide what a tap
 * does: a ready chest is claimed, and one in another state opens a preview of its reward.
 */
import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { StrUtil } from '../../../boot/StrUtil';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { Panel_FireworksGiftPreViewUI } from '../../../ids/panels';
import type { Image, Label } from '../../../platform/ui/controls';
import { FireworksGiftCfg } from './FireworksGiftCfg';
import { fireworksGifts } from './fireworksGifts';

const PICTURES = 4;

interface Milestone {
  id: number;
  /** Its place in the list, from 0. */
  index: number;
  activityId: number;
}
/** A chest for so many fireworks. */
export class FireworksGiftItem_IR extends PanelRow<Milestone> {
  declare bgImg: Image;
  declare numLabel: Label;
  declare hasDrawImg: Image;
  declare dotImg: Image;

  protected override onUIComplete(): void {
    // With touch off, these parts let a tap through to the chest picture, which has the only
    // handler.
    for (const part of [this.numLabel, this.hasDrawImg, this.dotImg]) part.touchEnabled = false;
    this.bindTap(this.bgImg, () => this.onTap());
  }
  override dataChanged(): void {
    const { id, index } = this.data;
    const state = fireworksGifts.state(id);
    // Index 0 gives picture 1; from index 3 on, each chest uses picture 4.
    this.bgImg.source = `195libao${Math.min(index + 1, PICTURES)}`;
    this.numLabel.text = `${FireworksGiftCfg.ins().getGiftTimes(id) ?? ''}${SN.GS('ci')}`;
    show(state === 'taken', this.hasDrawImg);
    show(state === 'ready', this.dotImg);
  }
  private onTap(): void {
    const { id } = this.data;
    // The state is asked again at the tap, as it may have changed since the row was drawn.
    // claim(id) returns a function, hence the second call.
    if (fireworksGifts.state(id) === 'ready') fireworksGifts.claim(id)();
    else this.preview();
  }
  private preview(): void {
    const { id } = this.data;
    const tipsTxt = StrUtil.ins().getParamStr('fireworks_times_reward_tipstext', FireworksGiftCfg.ins().getGiftTimes(id));
    openPanel(Panel_FireworksGiftPreViewUI, { rewardData: fireworksGifts.reward(id), tipsTxt });
  }
}
