/*
 * Fills one list with the small gifts and another with achievements of all kinds that are waiting
 * to be drawn. Both are rebuilt from the current state in refresh, and nothing is carried over
 * from the previous drawing.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import { type ClaimEntry, claimRows } from '../../common/claim/GoalLine';
import * as Net from '../../ids/netMessages';
import { ArrayCollection, type Label, type Scroller } from '../../platform/ui/controls';
import { AchievementCfg } from './AchievementCfg';
import { type AchievementEntry, AchievementItem_IR } from './AchievementItem_IR';
import { stateOf } from './achievementState';
import { collectLine, quickLine } from './smallGifts';

/** Gifts for keeping the game at hand, and the achievements that can be shared for three times their reward. */
export class SubShareUI extends PanelUILayer {
  readonly pskinName = 'subShareUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_ACTIVITY_onAchievementNty,
    Net.NetMsg_ACTIVITY_onSingleAchievementNty,
    Net.NetMsg_ACTIVITY_onColProgramInfoNty,
  ];
  declare giftScroller: Scroller;
  declare shareScroller: Scroller;
  /** While there is nothing to share. */
  declare tipLabel: Label;
  private readonly gifts = new ArrayCollection<ClaimEntry>();
  private readonly entries = new ArrayCollection<AchievementEntry>();

  protected override initCommon(): void {
    this.bindList(this.giftScroller, { dp: this.gifts, ir: ClaimRow_IR, irsn: 'achievement_giftitem' });
    this.bindList(this.shareScroller, { dp: this.entries, ir: AchievementItem_IR, irsn: 'share_item01' });
  }
  protected override refresh(): void {
    const cfg = AchievementCfg.ins();
    // The type travels with each id because both stateOf and the row need the pair.
    const all = cfg.getAchievementTypes().flatMap((type) => cfg.getIdsByType(type).map((id) => ({ type, id })));
    this.gifts.source = [...claimRows(quickLine), ...claimRows(collectLine)];
    // Sharing does not change the state, so a shared achievement stays here with its draw button
    // until it is drawn. Locked and drawn ones are left out.
    this.entries.source = all.filter(({ type, id }) => stateOf(type, id) === 'ready');
    // Read after the new source is set, since the length of the old list would show or hide the
    // tip wrongly.
    this.tipLabel.visible = !this.entries.length;
  }
}
