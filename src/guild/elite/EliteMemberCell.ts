import { Component, type Image, type Label } from '../../platform/ui/controls';
import { KingFightUtil } from '../../pvp/arena/kingFight/KingFightUtil';

/** A place in a guild's elite, with the card of who has it. */
export class EliteMemberCell extends Component {
  declare roleImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;

  show(member?: { name: string; career: number }): void {
    this.roleImg.visible = this.bgImg.visible = !!member;
    this.roleImg.source = member ? KingFightUtil.ProfessionId2ImgUrl(member.career) : '';
    this.nameLabel.text = member?.name ?? '';
  }
}
