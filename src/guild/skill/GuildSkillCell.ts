import { Component, type Group, type Image, type Label } from '../../platform/ui/controls';

/** One of the guild's skills. */
export class GuildSkillCell extends Component {
  declare iconImg: Image;
  declare selImg: Image;
  declare lvLabel: Label;
}
/** One that opens on a certain day. */
export class GuildAdvanceSkillCell extends GuildSkillCell {
  /** Marks a skill that can be raised now. */
  declare upImg: Image;
  declare closeGrp: Group;
  declare openDayLabel: Label;
}
