import { RoleCfg } from '../../boot/RoleCfg';
import { type Button, type CheckBox, Component, type Image, type Label } from '../../platform/ui/controls';

interface Shown {
  name: string;
  career: number;
  /** The member's level; 0 where it is not told. */
  lv: number;
}

/** One place in a group of sworn brothers, taken or free. */
export class JieBaiSlotCell extends Component {
  declare headImg: Image;
  declare emptyImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  /** The member has confirmed, or is chosen. */
  declare selCheck: CheckBox;
  declare removeBtn?: Button;

  show(member: Shown | undefined): void {
    this.emptyImg.visible = !member;
    this.headImg.visible = !!member;
    if (member) this.headImg.source = RoleCfg.ins().getMainUIHeadUrlByProfession(member.career);
    this.nameLabel.text = member?.name ?? '';
    this.lvLabel.text = member?.lv ? `Lv.${member.lv}` : '';
    this.selCheck.visible = this.selCheck.selected = false;
    if (this.removeBtn) this.removeBtn.visible = false;
  }
}
