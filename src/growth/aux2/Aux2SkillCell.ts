import { Component, type Image, type Label } from '../../platform/ui/controls';

interface Look {
  icon: string;
  frame: string;
  /** The picture that marks the skill's kind. */
  type?: string;
  level?: string;
}

/** A skill of a companion. */
export class Aux2SkillCell extends Component {
  declare iconImg: Image;
  declare bgImg: Image;
  declare typeImg: Image;
  declare lvLabel: Label;

  showSkill({ icon, frame, type = '', level = '' }: Look): void {
    this.iconImg.source = icon;
    this.bgImg.source = frame;
    this.typeImg.source = type;
    this.lvLabel.text = level;
  }
}
