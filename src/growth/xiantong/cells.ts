/*
 * Draws the small repeated parts of the xiantong panels: skills, the gains of one star, and the
 * slots for books and jades. The caller hands over ids, a star or finished markup; the skill and
 * star cells look up the rest in the config that Aux2Mgr keeps for AuxType_xiantong and write it
 * straight into their controls. They follow no later change by themselves, so whoever owns a cell
 * draws it again when the data changes.
 */
import { show } from '../../common/item/cellParts';
import { ItemCell } from '../../common/item/ItemCell';
import { attrLine } from '../../common/growth/attrLines';
import * as UIUtil from '../../common/UIUtil';
import { AuxType_xiantong } from '../../ids/auxTypes';
import { Tween } from '../../platform/Tween';
import { Component, type Image, type Label } from '../../platform/ui/controls';
import { Aux2Mgr } from '../aux2/Aux2Mgr';
import { Aux2Util } from '../aux2/Aux2Util';
import { drawStars, type StarParts } from '../aux2/stars';

/** The active skill of a xiantong, whose level are its stars. */
export class XiantongSkillCell extends Component implements StarParts {
  /**
   * `declare` gives the type alone; nothing in this class creates the controls, so they must be in
   * place before showSkill is called.
   */
  declare iconImg: Image;
  declare bgImg: Image;
  declare starImg0: Image;
  declare starImg1: Image;
  declare starImg2: Image;
  declare starImg3: Image;
  declare starLabel: Label;

  showSkill(typeId: number, stars: number): void {
    const cfg = Aux2Mgr.ins().getCfg(AuxType_xiantong);
    this.iconImg.source = cfg.getActSkillIconUrl(cfg.getActSkillId(typeId));
    this.bgImg.source = Aux2Util.getXiantongActiveBg(cfg.getQuality(typeId));
    drawStars(this, stars);
  }
}

/** A place for a passive skill. */
export class XiantongPSkillCell extends Component {
  declare iconImg: Image;
  declare bgImg: Image;
  /** Behind the name. */
  declare nameImg: Image;
  declare nameLabel: Label;
  /**
   * Zero marks a place without a skill; fill sets it anew at each drawing, so it matches what is
   * on screen.
   */
  skillId = 0;

  showSkill(skillId: number): void {
    const cfg = Aux2Mgr.ins().getCfg(AuxType_xiantong);
    const grade = cfg.getPassiveSkillLv(skillId);
    // The grade chooses both the frame here and the look of the name below, so the two belong
    // together.
    this.fill(skillId, cfg.getPassiveSkillIconUrl(skillId), Aux2Util.getPassiveBg(grade));
    this.nameLabel.htmlText = Aux2Util.getPassiveNameTextFlow(cfg.getPassiveSkillName(skillId), grade);
  }
  /** `opensAt`: says when it opens; empty for an open place. */
  showEmpty(opensAt: string): void {
    // A text in `opensAt` picks the first frame, an empty one the second. In both cases the id 0
    // hides the picture behind the name, while the label still takes the text.
    this.fill(0, '', opensAt ? '67weikaiqijineng' : '67weixilianjineng');
    this.nameLabel.text = opensAt;
  }
  private fill(skillId: number, icon: string, frame: string): void {
    this.skillId = skillId;
    this.iconImg.source = icon;
    this.bgImg.source = frame;
    show(skillId > 0, this.nameImg);
  }
}

/** What a xiantong has at one star. */
export class XiantongStarCell extends Component {
  declare starLabel: Label;
  declare attrLabel: Label;
  declare skillImg: Image;
  declare skillNameLabel: Label;
  declare skillDescLabel: Label;

  showStar(typeId: number, star: number): void {
    const cfg = Aux2Mgr.ins().getCfg(AuxType_xiantong);
    // The skill depends on the type alone; a star changes the attributes and the description, not
    // the icon or the name.
    const skillId = cfg.getActSkillId(typeId);
    this.starLabel.text = String(star);
    // One line for each attribute; a star without attributes leaves the label empty.
    this.attrLabel.htmlText = cfg
      .getUpStarAttrs(star, typeId)
      .map((attr) => attrLine(attr, { sep: '+', colour: UIUtil.GREEN_COLOR1_STR }))
      .join('\n');
    this.skillImg.source = cfg.getActSkillIconUrl(skillId);
    this.skillNameLabel.text = cfg.getActSkillName(skillId);
    this.skillNameLabel.textColor = UIUtil.getQualityColorLCBG(cfg.getQuality(typeId));
    this.skillDescLabel.text = cfg.getActSkillDescByStarLv(skillId, star);
  }
}

/** A slot for a book, whose plus sign beckons while it is empty. */
export class MijiSlotCell extends ItemCell {
  declare addImg: Image;
  /** Behind the name. */
  declare nameBgImg: Image;

  showName(markup: string): void {
    this.nameLabel.htmlText = markup;
    show(!!markup, this.nameLabel, this.nameBgImg);
    // Measured after the text is set, since the width follows from it: a name 80 wide gets a
    // backdrop of 90.
    this.nameBgImg.width = this.nameLabel.textWidth + 10;
  }
  beckon(isEmpty: boolean): void {
    show(isEmpty, this.addImg);
    // The slot may be drawn many times while it stays empty; without the check each drawing would
    // start another tween on the same image.
    if (isEmpty && !Tween.isTweening(this.addImg)) UIUtil.playScalingEff(this.addImg, 48, 48, 31, 31, 0.85, 500);
    else if (!isEmpty) Tween.removeTweens(this.addImg);
  }
}

/** A slot for a soul jade. */
export class YuhunSlotCell extends ItemCell {
  declare selImg: Image;
}
