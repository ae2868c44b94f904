/*
 * Fills a skill cell with the xian skill of a tianxian for the stage the caller passes, which need
 * not be the stage the player has reached.
 */
import { setGrey } from '../../../common/uiTouch';
import { AuxType_tianxian } from '../../../ids/auxTypes';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { Aux2Mgr } from '../Aux2Mgr';
import { Aux2Util } from '../Aux2Util';

/** A skill of a tianxian. */
export class TianxianSkillCell extends Component {
  declare iconImg: Image;
  declare bgImg: Image;
  declare typeImg: Image;
  declare lvLabel: Label;

  /** The skill that its soul raises, at a stage of that. */
  showXianSkill(typeId: number, stage: number): void {
    const cfg = Aux2Mgr.ins().getCfg(AuxType_tianxian);
    const lv = cfg.getHuahunUpstageSkillLv(typeId, stage);
    this.iconImg.source = cfg.getPassiveSkillIconUrl2(cfg.getPassiveSkillId(typeId));
    // The frame follows the quality of the tianxian, not the level of the skill.
    this.bgImg.source = Aux2Util.getPassiveBg(cfg.getQuality(typeId));
    this.typeImg.source = 'xian';
    this.lvLabel.text = `Lv.${lv}`;
    // Level 0 means that the stage does not give the skill yet, so the icon is grey while the
    // label reads Lv.0.
    setGrey(this.iconImg, lv < 1);
  }
}
