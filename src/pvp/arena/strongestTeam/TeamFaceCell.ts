import { fillRole } from '../../../common/rank/person';
import { Component, type Image, type Label } from '../../../platform/ui/controls';

/** Who belongs to a team: a face and a name. */
export class TeamFaceCell extends Component {
  declare headImg: Image;
  declare nameLabel: Label;

  /** Shows a member; hidden for a place that nobody has. */
  show(person: { name: string; career: number } | undefined): void {
    this.visible = !!person;
    if (person) fillRole({ headImg: this.headImg, nameLabel: this.nameLabel }, { name: person.name, career: person.career });
  }
}
