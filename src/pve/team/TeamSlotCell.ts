import { RoleCfg } from '../../boot/RoleCfg';
import { Component, type Image, type Label } from '../../platform/ui/controls';

/** A place in a listed team: a member, or a plus for who wants to join. */
export class TeamSlotCell extends Component {
  declare headImg: Image;
  declare lvLabel: Label;
  declare nameLabel: Label;
  declare addImg: Image;
  /** Marks a dead member, in teams whose members stay hurt. */
  declare deadImg?: Image;

  show(member?: { id: number; name: string; career: number; lv: number; hp: number }): void {
    if (this.deadImg) this.deadImg.visible = !!member?.id && member.hp <= 0;
    for (const part of [this.headImg, this.lvLabel, this.nameLabel]) part.visible = !!member;
    this.addImg.visible = !member;
    if (!member) return;
    this.headImg.source = RoleCfg.ins().getHeadUrlByProfession(member.career);
    this.lvLabel.text = `Lv.${member.lv}`;
    this.nameLabel.text = member.name;
  }
}
