import { SN } from '../../boot/SN';
import { tapMeans } from '../../boot/tapMeans';
import { Sound_BtnTap } from '../../ids/sounds';
import type { SceneNode } from '../../platform/SceneNode';
import type { Button, Image, ItemRenderer, Label, Scroller } from '../../platform/ui/controls';
import { show } from '../item/cellParts';
import { RewardAuxItem_IR, type RewardEntry } from '../item/rewardCells';
import { RewardItemUtil } from '../item/RewardItemUtil';
import { rewardStrip, type StripLook } from '../item/rewardStrip';
import { setRewardAuxItem } from '../item/uiAuxCell';
import { ActRewardItem } from '../lists/ActRewardItem';
import type { ClaimEntry, GoalLine } from './GoalLine';
import { showClaim } from './showClaim';

/** A row of a `GoalLine`: what it asks for, its rewards in cells or in a strip, and of taken mark, draw and "not yet" button the one that fits. */
export class ClaimRow_IR<Line extends GoalLine = GoalLine> extends ActRewardItem<ClaimEntry<Line>> {
  declare descLabel?: Label;
  declare hasDrawImg?: Image;
  declare dotImg?: Image;
  /** Without it the draw button stands there, greyed. */
  declare goBtn?: Button;
  /** What rows of days in a row call their `descLabel`. */
  declare rechargeDayLabel?: Label;
  /** In its place where nothing leads to the goal: a button that does nothing. */
  declare notDrawBtn?: Button;
  declare rewardScroller?: Scroller;
  /** A pack of aux equipment shows the piece that it holds. */
  protected readonly opensPacks: boolean = false;
  /** Whether a tap on the "not yet" button is heard. */
  protected readonly notYetSounds: boolean = true;
  /** The cells in `rewardScroller`. */
  protected readonly strip: StripLook & { ir?: new () => ItemRenderer<RewardEntry> } = { irsn: 'reward_auxitem08', gap: 8, ir: RewardAuxItem_IR };

  /** For skins that call these otherwise. */
  protected get notYet(): SceneNode | undefined {
    return this.goBtn ?? this.notDrawBtn;
  }
  protected get goalLabel(): Label | undefined {
    return this.descLabel ?? this.rechargeDayLabel;
  }
  protected override onUIComplete(): void {
    super.onUIComplete();
    this.bindTap(this.notYet, () => this.data.line.below?.(this.data.id), this.notYetSounds);
  }
  protected override refresh(): void {
    const { line, id } = this.data;
    tapMeans(this, line.state(id) === 'ready' || id); // whoever claims one after the other taps as quickly as he likes
    this.rewardDatas = line.reward(id);
    if (this.rewardScroller) rewardStrip(this.rewardScroller, this.rewardDatas, this.strip);
    this.drawCells();
    if (this.goalLabel && line.text) this.goalLabel.htmlText = line.text(id);
    showClaim({ draw: this.drawBtn, taken: this.hasDrawImg, notYet: this.notYet, dot: this.dotImg }, line.state(id), !!line.below);
  }
  private drawCells(): void {
    if (!this.opensPacks) return RewardItemUtil.initRewardItem(this.rewardDatas, this.rewardItemList);
    this.rewardItemList.forEach((cell, i) => {
      show(i < this.rewardDatas.length, cell);
      if (this.rewardDatas[i]) setRewardAuxItem(cell, this.rewardDatas[i]);
    });
  }

  protected override onDrawBtnTab(): void {
    const { line, id } = this.data;
    SN.playEffect(Sound_BtnTap);
    if (line.state(id) === 'locked') line.below?.(id);
    else line.claim(id)();
  }
}
