import { RoleCfg } from '../../../boot/RoleCfg';
import { type Button, Component, type Image, type Label } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';

export type TowerState = 'passed' | 'current' | 'locked';

/** One tower on the way up. */
export class TowerEntryCell extends Component {
  declare nameLabel: Label;
  declare enterBtn: Button;
  declare passImg: Image;
  /** Points at where the role stands. */
  declare arrowImg: Image;
  declare headImg: Image;
  declare lockImg: Image;
  /** Tells what opens the tower. */
  declare lockLabel: Label;

  show(name: string, state: TowerState): void {
    this.nameLabel.text = name;
    this.passImg.visible = state === 'passed';
    this.lockImg.visible = this.lockLabel.visible = state === 'locked';
    this.enterBtn.visible = state !== 'locked';
    this.arrowImg.visible = this.headImg.visible = state === 'current';
    if (state === 'current') this.headImg.source = RoleCfg.ins().getHeadUrlByProfession(RoleMgr.ins().getProfession());
  }
}
