/*
 * Draws one skill slot as locked, open but empty, or filled. One call sets the whole cell from the
 * manager and the config, and the cell keeps no state of its own, so its owner must call it again
 * after a change of shenmo, choice or skill.
 */
import { show } from '../../../common/item/cellParts';
import { AuxType_yijieshenmo } from '../../../ids/auxTypes';
import { Component, type Image, type Label } from '../../../platform/ui/controls';
import { Aux2Mgr } from '../Aux2Mgr';
import { Aux2Util } from '../Aux2Util';
import { canRaiseSkill } from './lines';

/** One of the eight slots for skills. */
export class ShenmoSlotCell extends Component {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare lockImg: Image;
  /** The ground under the level. */
  declare lvImg: Image;
  declare lvLabel: Label;
  declare nameLabel: Label;
  declare selImg: Image;
  declare dotImg: Image;

  showSlot(typeId: number, index: number, selected: boolean): void {
    const cfg = Aux2Mgr.ins().getCfg(AuxType_yijieshenmo);
    const mgr = Aux2Mgr.ins().getMgr(AuxType_yijieshenmo);
    const isOpen = mgr.isSkillOpen(typeId, index);
    // A locked slot counts as skill 0, so the tests on the id below also hide its frame and level
    // and blank its texts.
    const skillId = isOpen ? mgr.getSkillId(typeId, index) : 0;
    const lv = cfg.getShenmoPassiveSkillLv(skillId);
    show(isOpen, this.iconImg);
    show(!isOpen, this.lockImg);
    show(skillId > 0, this.bgImg, this.lvImg);
    show(selected && isOpen, this.selImg);
    show(canRaiseSkill(typeId, index), this.dotImg);
    this.iconImg.source = skillId ? cfg.getShenmoPassiveSkillIconUrl(skillId) : '';
    // Set for skill 0 too, which does no harm because the frame is hidden then.
    this.bgImg.source = Aux2Util.getPassiveBg(lv);
    this.nameLabel.htmlText = skillId ? Aux2Util.getPassiveNameTextFlow(cfg.getShenmoPassiveSkillName(skillId), lv) : '';
    this.lvLabel.text = skillId ? `Lv.${lv}` : '';
  }
}
