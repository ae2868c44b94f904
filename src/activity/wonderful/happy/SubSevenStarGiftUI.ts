import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import { showcase } from '../../../common/model/showcase';
import { wearing } from '../../../common/model/wearing';
import type { Looks } from '../../../common/roleLooks';
import * as Aux from '../../../ids/auxTypes';
import { NetMsg_SEVENSTARGIFT_onKaifuQixingGiftNty } from '../../../ids/netMessages';
import { type BitmapLabel, Component, type Group, type Image } from '../../../platform/ui/controls';
import type { TabData } from '../../base/activityTabs';
import { GiftChainUI } from '../../base/GiftChainUI';
import { SevenStarGiftCfg } from './SevenStarGiftCfg';
import { SevenStarGiftMgr } from './SevenStarGiftMgr';

/** The stars, as letters of the font that draws them. */
const STARS = 'llllllll';
/** How high the shadow of a gift is, in each of the two rows. */
const SHADOWS = { upper: 23, lower: 42 };
const UPPER_ROW = 4;
const TITLE_SCALE = 1.5;
/** Looks that fill the place by themselves. */
const LARGE: readonly number[] = [Aux.AuxType_pet, Aux.AuxType_partner, Aux.AuxType_wing, Aux.AuxType_shenbing, Aux.AuxType_jingling];

/** A gift with its stars. */
export class SevenStarGiftCell extends Component {
  /** The box of a gift that is taken; the next one is still closed. */
  declare openGrp: Group;
  declare closeGrp: Group;
  declare selImg: Image;
  declare selImg2: Image;
  declare dotImg: Image;
  declare starLabel: BitmapLabel;
  declare shadowImg: Image;
}

/** The gifts of the seven stars. */
export class SubSevenStarGiftUI extends GiftChainUI<SevenStarGiftCell, TabData | void> {
  readonly pskinName = 'subSevenStarGiftUISkin';
  protected readonly cfg = SevenStarGiftCfg.ins();
  protected readonly mgr = SevenStarGiftMgr.ins();
  protected override readonly redrawsOn = [NetMsg_SEVENSTARGIFT_onKaifuQixingGiftNty];

  protected initCell(cell: SevenStarGiftCell, index: number): void {
    cell.starLabel.text = STARS.slice(0, index + 1);
    cell.shadowImg.height = index < UPPER_ROW ? SHADOWS.upper : SHADOWS.lower;
  }
  protected drawCell(cell: SevenStarGiftCell, { isGot, isChosen, isDue }: { isGot: boolean; isChosen: boolean; isDue: boolean }): void {
    cell.openGrp.visible = isGot;
    cell.closeGrp.visible = !isGot;
    show(isChosen, cell.selImg, cell.selImg2);
    cell.dotImg.visible = isDue;
  }
  /** A first item that activates no look leaves the figure as it was. */
  protected refreshMcGrp(itemId: number, also: Looks): void {
    if (!itemId) return;
    const type = BagCfg.ins().getAuxActItemFirstType(itemId);
    const placing = { y: this.cfg.getOffsetY(this.giftId), scale: type === Aux.AuxType_title ? TITLE_SCALE : 1 };
    showcase(this.mcGrp, { figure: wearing(itemId, { large: LARGE.includes(type), also }) }, placing);
  }
}
