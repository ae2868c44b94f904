/*
 * Cells that show a partner's skill. A star is handed to drawStars together with the cell itself,
 * whose images and label are the parts to draw on. The skill cell adds an icon and a background,
 * then draws its star the same way.
 */
import { Aux2Util } from '../../growth/aux2/Aux2Util';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { drawStars, type StarParts } from '../../growth/aux2/stars';
import { AuxType_partner } from '../../ids/auxTypes';
import { Component, type Image, type Label } from '../../platform/ui/controls';

/** The star of a partner's skill. */
export class PartnerStarCell extends Component implements StarParts {
  declare starImg0: Image;
  declare starImg1: Image;
  declare starImg2: Image;
  declare starImg3: Image;
  declare starLabel: Label;

  showStar(star: number): void {
    drawStars(this, star);
  }
}

/** The active skill of a partner at one of its stars. */
export class PartnerSkillCell extends PartnerStarCell {
  declare iconImg: Image;
  declare bgImg: Image;

  /**
   * The caller chooses the star, so a cell can also show one that the partner has not reached.
   */
  showSkill(typeId: number, star: number): void {
    const cfg = Aux2Mgr.ins().getCfg(AuxType_partner);
    this.iconImg.source = cfg.getActSkillIconUrl(cfg.getActSkillId(typeId));
    this.bgImg.source = Aux2Util.getActiveBg(cfg.getQuality(typeId));
    this.showStar(star);
  }
}
