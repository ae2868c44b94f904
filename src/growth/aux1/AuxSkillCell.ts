/*
 * Draws one skill of a growth line, either lit with its level or grey with the stage that opens
 * it. `show` looks the skill up by line and hands icon and level to `draw`, which can also be
 * called alone.
 */
import * as UIUtil from '../../common/uiTouch';
import { SN } from '../../boot/SN';
import { Component, type Group, type Image, type Label } from '../../platform/ui/controls';
import { AuxMgr } from './AuxMgr';

/** A skill of a growth line: its level, or the stage that unlocks it. */
export class AuxSkillCell extends Component {
  declare iconImg: Image;
  declare actGrp: Group;
  declare actLvLabel: Label;
  declare inactGrp: Group;
  declare lvImg?: Image;
  declare lvLabel: Label;

  protected override onUIComplete(): void {
    // The level parts lie with the icon, whose owner listens for taps; they must not catch them.
    for (const part of [this.lvImg, this.lvLabel]) if (part) part.touchEnabled = false;
  }
  show(auxType: number, skillId: number): void {
    const cfg = AuxMgr.ins().getCfg(auxType);
    const mgr = AuxMgr.ins().getMgr(auxType);
    this.draw(cfg.getSkillIconUrl(skillId), mgr.isSkillUnlock(skillId) ? mgr.getSkillLv(skillId) : undefined);
    this.lvLabel.text = cfg.getSkillUnlockLv(skillId) + SN.GS('aux_skill_active');
  }
  /** Draws the skill as locked when `lv` is missing. */
  draw(icon: string, lv: number | undefined): void {
    // Only a missing level locks the cell; level 0 is drawn lit, with the text "0".
    const locked = lv === undefined;
    this.iconImg.source = icon;
    UIUtil.setGrey(this.iconImg, locked);
    this.actGrp.visible = !locked;
    this.inactGrp.visible = locked;
    this.actLvLabel.text = String(lv ?? '');
  }
}
