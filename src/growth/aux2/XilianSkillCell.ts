/*
 * Paints one cell in one of two states: a skill with its icon, name, text and lock, or an empty
 * place with a line that says why it is empty. Both public methods go through `fill`, which sets
 * the parts they share and picks what is visible, so a cell can go from either state to the other
 * without being reset first.
 */
import { SN } from '../../boot/SN';
import { show } from '../../common/item/cellParts';
import { Component, type Image, type Label } from '../../platform/ui/controls';
import type { Aux2BaseCfg } from './Aux2BaseCfg';
import { Aux2Util } from './Aux2Util';

const LOCKED = '67suoding';
const UNLOCKED = '67weisuoding';

/** One place for a passive skill, as it is or as a reroll would make it. */
export class XilianSkillCell extends Component {
  declare iconImg: Image;
  declare bgImg: Image;
  declare lockImg: Image;
  declare nameLabel: Label;
  declare descLabel: Label;
  declare stateLabel: Label;
  skillId = 0;

  showSkill(cfg: Aux2BaseCfg, skillId: number, isLocked: boolean): void {
    const grade = cfg.getPassiveSkillLv(skillId);
    this.fill(skillId, cfg.getPassiveSkillIconUrl(skillId), Aux2Util.getPassiveBg(grade));
    this.lockImg.source = isLocked ? LOCKED : UNLOCKED;
    this.nameLabel.htmlText = Aux2Util.getPassiveNameTextFlow(cfg.getPassiveSkillName(skillId), grade);
    this.descLabel.text = cfg.getPassiveSkillDesc(skillId);
  }
  /** A place without a skill: open but never rerolled, or not open yet. */
  showEmpty(isOpen: boolean): void {
    this.fill(0, '', isOpen ? '67weixilianjineng' : '67weikaiqijineng');
    this.nameLabel.text = this.descLabel.text = '';
    this.stateLabel.text = SN.GS(isOpen ? 'skill_xilian_unxilian' : 'skill_xilian_unlock');
  }
  /**
   * Id 0 stands for no skill and turns the lock off and the state line on; a positive id does the
   * reverse.
   */
  private fill(skillId: number, icon: string, frame: string): void {
    this.skillId = skillId;
    this.iconImg.source = icon;
    this.bgImg.source = frame;
    show(skillId > 0, this.lockImg);
    show(!skillId, this.stateLabel);
  }
}
