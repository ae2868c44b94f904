/*
 * Draws one gem site from what the managers hold at the moment of the call. show looks up the gem
 * and whether the site is open, then sets the images and the label from these two, so nothing from
 * an earlier site stays in a reused cell. A locked site shows neither gem nor plus sign.
 */
import { SN } from '../../../boot/SN';
import { BROWN_COLOR1 } from '../../../common/uiColors';
import { playScalingEff } from '../../../common/uiMotion';
import { getQualityColorLCBG } from '../../../common/uiQuality';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { auxType2Str } from '../auxTypes';
import { ArmourGemCfg } from './ArmourGemCfg';
import { ArmourMgr } from './ArmourMgr';
import type { GemSite } from './ArmourMsgHdlr';
import { isSiteOpen, isSiteReady } from './gemSites';

const PULSE = { scale: 0.85, ms: 500 };

/** A place for a gem: locked, empty, or with its gem. */
export class GemSiteCell extends Component {
  declare iconImg: Image;
  /** Pulses while the site is empty. */
  declare addImg: Image;
  declare lockBgImg: Image;
  declare nameLabel: Label;
  declare selImg: Image;
  declare dotImg: Image;

  protected override onUIComplete(): void {
    const { addImg } = this;
    // Started once per cell; show only switches the visibility of addImg, so repeated refreshes do
    // not pile up motions.
    playScalingEff(addImg, 0, 0, addImg.width / 2, addImg.height / 2, PULSE.scale, PULSE.ms);
  }
  show(at: GemSite, sel: boolean): void {
    const gem = ArmourMgr.ins().getMgr(at.auxType).getArmourGemItem(at.typeId, at.partType, at.site);
    const open = isSiteOpen(at);
    this.lockBgImg.visible = !open;
    this.addImg.visible = open && !gem;
    this.iconImg.source = open && gem ? ArmourGemCfg.ins().getIconUrl(gem.itemId) : '';
    this.nameLabel.text = open ? this.textOf(gem?.itemId) : openingText(at);
    this.nameLabel.textColor = open && gem ? getQualityColorLCBG(ArmourGemCfg.ins().getQuality(gem.itemId)) : BROWN_COLOR1;
    this.selImg.visible = sel;
    this.dotImg.visible = isSiteReady(at);
  }
  private textOf(itemId: number | undefined): string {
    return itemId ? ArmourGemCfg.ins().getName(itemId) : SN.GS('armour_gem_not_equip');
  }
}

/**
 * Puts the stage that opens the site in place of LV: with an open stage of 3, the LV in the text
 * becomes 3.
 */
function openingText({ auxType, site }: GemSite): string {
  return SN.GS(auxType2Str(auxType)) + SN.GS('armour_gem_open_lv').replace('LV', String(ArmourGemCfg.ins().getOpenStage(site)));
}
