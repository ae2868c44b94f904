/*
 * Paints one skill cell from a small description of its look. The passive and active variants turn
 * config lookups into icon, frame and name, and both hand the result to the same drawing step.
 * That step writes each part anew, so a cell can be drawn again for another skill.
 */
import { show } from '../common/item/cellParts';
import { setGrey } from '../common/uiTouch';
import type { Aux2BaseCfg } from '../growth/aux2/Aux2BaseCfg';
import { Aux2Util } from '../growth/aux2/Aux2Util';
import { Component, type Image, type Label } from '../platform/ui/controls';

interface Look {
  icon?: string;
  frame: string;
  /** The mark of active or passive skills. */
  type?: string;
  /** Markup. */
  name?: string;
  locked?: boolean;
}

/** A skill of a pet with its name, or a place for one. */
export class PetSkillCell extends Component {
  declare iconImg: Image;
  declare bgImg: Image;
  declare typeImg: Image;
  declare lockImg: Image;
  declare nameBgImg: Image;
  declare nameLabel: Label;

  /**
   * Fields left out of the look fall back to empty or unlocked, so nothing of the skill drawn
   * before stays behind.
   */
  draw({ icon = '', frame, type = '', name = '', locked = false }: Look): void {
    this.iconImg.source = icon;
    this.bgImg.source = frame;
    this.typeImg.source = type;
    this.nameLabel.htmlText = name;
    setGrey(this.iconImg, locked);
    show(locked, this.lockImg);
    show(!!name, this.nameBgImg);
  }
  /** Draws a passive skill; 0 empties the place. */
  drawPassive(cfg: Aux2BaseCfg, skillId: number): void {
    if (!skillId) return this.draw({ frame: '67weikaiqijineng' });
    const grade = cfg.getPassiveSkillLv(skillId);
    const name = Aux2Util.getPassiveNameTextFlow(cfg.getPassiveSkillName(skillId), grade);
    this.draw({ icon: cfg.getPassiveSkillIconUrl(skillId), frame: Aux2Util.getPassiveBg(grade), name });
  }
  /**
   * Takes the id of the pet, not of the skill. The pet's quality stands where a passive skill uses
   * its own level, for the frame as well as for the name.
   */
  drawActive(cfg: Aux2BaseCfg, typeId: number): void {
    const skillId = cfg.getActSkillId(typeId);
    const quality = cfg.getQuality(typeId);
    const name = Aux2Util.getPassiveNameTextFlow(cfg.getActSkillName(skillId), quality);
    this.draw({ icon: cfg.getActSkillIconUrl(skillId), frame: Aux2Util.getActiveBg(quality), type: '67zhudong', name });
  }
}
