/*
 * Lists the invitation gifts as claim rows. What a row shows and claims is decided in inviteLine;
 * the panel only turns that line into entries again whenever the invite info or the list of taken
 * gifts is pushed.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import { type ClaimEntry, claimRows } from '../../common/claim/GoalLine';
import { NetMsg_ACTIVITY_onInviteGiftListNty, NetMsg_ACTIVITY_onInviteInfoNty } from '../../ids/netMessages';
import { ArrayCollection, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { inviteLine } from './inviteLine';

/**
 * Adds nothing to ClaimRow_IR, but gives these rows a class of their own to be found by.
 */
export class InviteGiftItem_IR extends ClaimRow_IR {}

/** Gifts for friends who play too. */
export class InviteGiftUI extends PanelUILayer {
  readonly pskinName = 'inviteGiftUISkin';
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_onInviteInfoNty, NetMsg_ACTIVITY_onInviteGiftListNty];
  declare bgComp?: BgComp;
  declare giftScroller: Scroller;
  private readonly gifts = new ArrayCollection<ClaimEntry>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.giftScroller, { dp: this.gifts, ir: InviteGiftItem_IR, irsn: 'invitegift_item', layout: new VerticalLayout({ gap: 6 }) });
  }
  protected override refresh(): void {
    // The scroller stays bound to the one collection, so its contents are replaced, never the
    // collection itself.
    this.gifts.replaceAll(claimRows(inviteLine));
  }
}
