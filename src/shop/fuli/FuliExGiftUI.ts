/*
 * Presents the contact and the privileges of the player's recharge tier, one row for each
 * privilege. initCommon reads them from ExGiftCfg and ExGiftMgr once, when the page is set up. On
 * the first showing it also saves that the page was seen and tells the rest of the game shortly
 * after, or at closing if that comes first.
 */
import { DotMgr } from '../../app/dot/DotMgr';
import { PanelRow } from '../../app/PanelRow';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { DotEvent_FuliExGiftShowed } from '../../ids/dotEvents';
import { NetMsg_RECHARGE_RechargeRmbNty } from '../../ids/netMessages';
import { ArrayCollection, type Image, type Label, type Scroller } from '../../platform/ui/controls';
import { HorizontalLayout } from '../../platform/ui/layouts';
import { ExGiftCfg } from './ExGiftCfg';
import { ExGiftMgr } from './ExGiftMgr';

/** Milliseconds until the town drops the way to this page, which is shown once. */
const FORGET_DELAY = 400;

export class ExGiftItem_IR extends PanelRow<{ privilege: number }> {
  declare titleImg: Image;
  declare descLabel: Label;

  override dataChanged(): void {
    // Privileges count from 1; one without a title gets an empty image source.
    this.titleImg.source = ExGiftCfg.ins().getTitle(this.data.privilege);
    this.descLabel.text = ExGiftCfg.ins().getDesc(this.data.privilege);
  }
}

/** Who looks after players that have recharged a lot, and what else they get. */
export class FuliExGiftUI extends PanelUILayer {
  readonly pskinName = 'fuliExGiftUISkin';
  declare bgComp: BgComp;
  declare faceImg: Image;
  declare qqLabel: Label;
  declare itemScroller: Scroller;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.faceImg.source = ExGiftCfg.ins().getFaceImg();
    this.qqLabel.text = ExGiftCfg.ins().getQQ();
    const privileges = ExGiftMgr.ins().getGiftShow();
    const dp = new ArrayCollection(privileges.map((privilege) => ({ privilege })));
    this.bindList(this.itemScroller, {
      dp,
      ir: ExGiftItem_IR,
      irsn: 'exgift_item',
      layout: new HorizontalLayout({ gap: 8, horizontalAlign: 'center' }),
    });
    this.itemScroller.scrollPolicyH = 'off';
    if (!ExGiftMgr.ins().isShowed()) this.noteShown();
  }
  /** Remembers that the page was shown, also to whoever closes it at once. */
  private noteShown(): void {
    ExGiftMgr.ins().setShowed();
    // The timer and the close handler share one duty, and running keeps it from being done twice.
    // Closing after 100 ms tells at once; closing after 1000 ms adds nothing, as the timer has
    // fired at 400.
    const soon = this.after(FORGET_DELAY, tellShown);
    this.onClose(() => soon.running && tellShown());
  }
}

/**
 * Uses nothing of the page, so it can also run while the page closes.
 */
function tellShown(): void {
  DotMgr.ins().triggerDotEvent(DotEvent_FuliExGiftShowed);
  SN.DNM(NetMsg_RECHARGE_RechargeRmbNty, {});
}
