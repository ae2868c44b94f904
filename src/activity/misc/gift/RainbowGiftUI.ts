/*
 * Fills in what GiftChainUI leaves open for the rainbow: the config and state it works on, the
 * look of a cell and the figure of the chosen gift. The base class passes the chosen and due flags
 * to drawCell, and the item to be modelled to refreshMcGrp.
 */
import type { BgComp } from '../../../boot/ui/BgComp';
import { showcase } from '../../../common/model/showcase';
import { wearing } from '../../../common/model/wearing';
import type { Looks } from '../../../common/roleLooks';
import { Activity_BgRainbowGift, Activity_KaifuRainbowGift } from '../../../ids/activities';
import { NetMsg_RAINBOWGIFT_onBGRainbowGiftNty } from '../../../ids/netMessages';
import { Component, type Image } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import { GiftChainUI } from '../../base/GiftChainUI';
import { PAID_GIFTS } from '../../base/GiftChainMgr';
import { leaveWith } from '../../base/leaveWith';
import { RainbowGiftCfg } from './RainbowGiftCfg';
import { RainbowGiftMgr } from './RainbowGiftMgr';

export class RainbowGiftCell extends Component {
  declare giftImg: Image;
  declare selImg: Image;
  declare dotImg: Image;
}

/** The gifts of the rainbow, each on its own day. */
export class RainbowGiftUI extends GiftChainUI<RainbowGiftCell> {
  readonly pskinName = 'rainbowGiftUISkin';
  declare bgComp?: BgComp;
  protected readonly cfg = RainbowGiftCfg.ins();
  protected readonly mgr = RainbowGiftMgr.ins();
  protected override readonly redrawsOn = [NetMsg_RAINBOWGIFT_onBGRainbowGiftNty];

  protected override initCommon(): void {
    super.initCommon();
    this.bindFrame(this.bgComp);
    leaveWith(this, act(Activity_KaifuRainbowGift, Activity_BgRainbowGift));
  }
  /** The big gift has its picture from the skin. */
  protected initCell(cell: RainbowGiftCell, index: number): void {
    // The index follows the fixed 01, so index 0 gives caihonglibaoicon010.
    if (index < PAID_GIFTS) cell.giftImg.source = `caihonglibaoicon01${index}`;
  }
  protected drawCell(cell: RainbowGiftCell, { isChosen, isDue }: { isChosen: boolean; isDue: boolean }): void {
    cell.selImg.visible = isChosen;
    cell.dotImg.visible = isDue;
  }
  protected refreshMcGrp(itemId: number, also: Looks): void {
    const { cfg, giftId } = this;
    // Item 0 means there is nothing to model; showcase still runs, but with no figure.
    const figure = itemId ? wearing(itemId, { large: this.cfg.getLarge(this.giftId), also }) : undefined;
    // The offset is negated because y grows downwards: an offset of 20 becomes y -20, which is
    // higher.
    showcase(this.mcGrp, { figure }, { y: -cfg.getOffsetY(giftId), scale: cfg.getScale(giftId) });
    // This shift is relative to the x that the figure has after showcase, so it has to follow that
    // call.
    if (figure) figure.x -= cfg.getOffsetX(giftId);
  }
}
