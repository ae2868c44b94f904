/*
 * Draws the rows of the hunt page: stars, log entries, found mingge and those that can be found.
 * Each row is filled in dataChanged from its own data, while looks and names come from MinggeCfg,
 * MinggeUtil or a shared cell helper. Both kinds of mingge rows share a base that opens the tip on
 * a tap.
 */
import { show, write } from '../../../common/item/cellParts';
import type { ItemRow } from '../../../common/item/records';
import { initMinggeItem01 } from '../../../common/item/uiMinggeCell';
import { openPanel } from '../../../common/openPanel';
import { getMinggeQualityBaseImg, getMinggeQualityBgImg } from '../../../common/uiQuality';
import { setGrey } from '../../../common/uiTouch';
import type { Messages } from '../../../ids/messages';
import { Panel_MinggeTipUI } from '../../../ids/panels';
import { type Group, type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { Mingge_Ordinary } from './MinggeBagMgr';
import { MinggeCfg } from './MinggeCfg';
import { MinggeMgr } from './MinggeMgr';
import { MinggeTipUI } from './MinggeTipUI';
import { MinggeUtil } from './MinggeUtil';

/** A star of the hunt; only the present one has its colours. */
export class MinggeStarLvItem_IR extends ItemRenderer<number> {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;

  override dataChanged(): void {
    // The current star is not part of the row's data, so a change of it shows when the list is
    // refreshed.
    const isPresent = this.data === MinggeMgr.ins().getCurHuntStar();
    this.bgImg.source = isPresent ? '65huangkuang' : '65wupinzhidikuang';
    this.baseImg.source = '65wupinzhidi';
    // Star 3 gives 182_mingge_dengji3_01 while it is the current one and 182_mingge_dengji3_02
    // otherwise.
    this.iconImg.source = `182_mingge_dengji${this.data}_0${isPresent ? 1 : 2}`;
    setGrey(this.iconImg, !isPresent);
  }
}

/** Who found what. */
export class MinggeHuntLogItem_IR extends ItemRenderer<Messages['MinggeHuntRecord']> {
  declare logLabel: Label;
  declare logLabel2: Label;

  override dataChanged(): void {
    // Shown as HTML, so a player's name has to go through logNameFormat, which keeps tags in it
    // from taking effect.
    this.logLabel.htmlText = MinggeUtil.logNameFormat(this.data.name);
    this.logLabel2.htmlText = MinggeUtil.logItemFormat(this.data.cfgId);
  }
}

/** A mingge that the hunt can bring; its tip tells what a new one gives. */
abstract class HuntItem_IR<T extends { itemId: number }> extends ItemRenderer<T> implements ItemRow {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare cntLabel?: Label;

  protected override onUIComplete(): void {
    // Bound once, but data is read at the tap, so a row that has been given another mingge opens
    // the right tip. The 1 is passed as it is, even for a find that has been raised since.
    this.iconImg.aett(() => openPanel(Panel_MinggeTipUI, { minggeItem: MinggeTipUI.genTipData(this.data.itemId, 1, Mingge_Ordinary) }));
  }
}
/** One that the player has found. */
export class MinggeItem_IR extends HuntItem_IR<{ itemId: number; lv: number; type: number }> {
  declare mcGrp: Group;

  override dataChanged(): void {
    const { itemId, lv, type } = this.data;
    initMinggeItem01(this, itemId, lv, type);
  }
}
/** One that can be found. */
export class RareMinggeItem_IR extends HuntItem_IR<{ itemId: number }> {
  override dataChanged(): void {
    const cfg = MinggeCfg.ins();
    const { itemId } = this.data;
    this.iconImg.source = cfg.getIconUrl(itemId);
    this.bgImg.source = getMinggeQualityBgImg(cfg.getQuality(itemId));
    this.baseImg.source = getMinggeQualityBaseImg(cfg.getQuality(itemId));
    write(this.nameLabel, cfg.getName(itemId));
    show(false, this.nameLabel, this.cntLabel);
  }
}
