/*
 * Shows one rune place either closed, with a placeholder icon and a reason, or open with level,
 * name and icon. The owner calls showClosed first and show later for the places that have an
 * active rune.
 */
import { SN } from '../../boot/SN';
import { Component, type Image, type Label } from '../../platform/ui/controls';
import { FuyinCfg } from './FuyinCfg';
import { FuyinMgr } from './FuyinMgr';

const ICON_INSET = 17;
const ICON_SCALE = 0.9;

/** A place for a rune. */
export class FuyinSlotCell extends Component {
  declare lvBgImg: Image;
  declare lvLabel: Label;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare iconImg: Image;
  declare selImg: Image;

  /** `rune` is 0 for a place that the role's race has no rune for. */
  showClosed(rune: number): void {
    this.lvLabel.text = '';
    // The selection mark is cleared here but left alone by show, since the owning panel decides
    // which place is selected.
    this.lvBgImg.visible = this.bgImg.visible = this.selImg.visible = false;
    this.nameLabel.text = rune ? SN.GS('skill_no_act').replace('LV', String(FuyinCfg.ins().getSkillUnlockLv(rune))) : SN.GS('skill_no_open');
    this.iconImg.source = '67weikaiqijineng';
    this.iconImg.x = this.iconImg.y = ICON_INSET;
    this.iconImg.scaleX = this.iconImg.scaleY = ICON_SCALE;
    // Without touch the icon of a closed place does not react to the tap that the owner binds to
    // it; show turns touch on again.
    this.iconImg.touchEnabled = false;
  }
  show(rune: number): void {
    this.lvLabel.text = String(FuyinMgr.ins().getSkillLv(rune));
    this.lvBgImg.visible = this.bgImg.visible = true;
    this.nameLabel.text = FuyinCfg.ins().getSkillName(rune);
    this.iconImg.source = FuyinCfg.ins().getSkillIconUrl(rune);
    this.iconImg.touchEnabled = true;
  }
}
